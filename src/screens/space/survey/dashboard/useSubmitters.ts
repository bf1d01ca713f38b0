import { useState } from 'react';

import { ApiModule } from '../../../../api';
import { deviceInfo } from '../../../../services/deviceInfo';
import { useBackgroundSource } from '../../../../services/loading/useSource';
import { tell } from '../../../../services/overlays/tell';
import type { SurveyNewResponseDto, SurveySubmitResponseDto } from '../../../../wire/records/surveys';

const SIZE = 10;

interface Submitters extends SurveySubmitResponseDto {
  /** Which page these rows are. */
  page: number;
}

/** Who has answered a survey, ten at a time. The number of a page stands until the next one has come. */
export function useSubmitters({ id, isAnonymous }: SurveyNewResponseDto) {
  const [wanted, setPage] = useState(1);
  const [seen, setSeen] = useState(0);
  const submitters = useBackgroundSource<Submitters>({
    of: [id],
    by: [wanted],
    load: async (signal) => {
      const query = { skip: SIZE * (wanted - 1), take: SIZE, language: deviceInfo.languageCode };
      const { data } = await ApiModule.Survey.GET_answer_submit(id, query, { signal });
      // The service may name people even where they were promised to stay unknown.
      const submitter = isAnonymous ? data.submitter.map((row) => ({ ...row, user: null })) : data.submitter;
      return { ...data, submitter, page: wanted };
    },
    onAnswer: ({ page, submitter }) => {
      setSeen((old) => Math.max(old, SIZE * (page - 1) + submitter.length));
      // Fewer members may have fewer pages.
      if (submitter.length === 0 && page > 1) setPage(page - 1);
    },
    onFailure: () => {
      if (!submitters.data || submitters.data.page === wanted) return;
      tell('total_alert_serverError', 'error');
      setPage(submitters.data.page);
    },
  });
  const { page = 1, totalSubmitters = 0, totalParticipants = 0 } = submitters.data ?? {};
  // Of an anonymous survey the service may count fewer answers than it gives.
  const submitted = isAnonymous ? Math.max(totalSubmitters, seen) : totalSubmitters;
  const pages = Math.ceil((isAnonymous ? submitted : totalParticipants) / SIZE);
  return { submitters, isTurning: page !== wanted, page, pages, setPage, submitted, participants: totalParticipants };
}
