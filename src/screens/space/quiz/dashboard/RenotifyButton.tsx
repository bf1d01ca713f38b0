import { useRef, useState } from 'react';

import { ApiModule } from '../../../../api';
import { ButtonB } from '../../../../components/LightDesign';
import { useTrailing } from '../../../../components/LightDesign/useTrailing';
import { t } from '../../../../i18n';
import { useOneAtATime } from '../../../../services/loading/useOneAtATime';
import { orTell, tell } from '../../../../services/overlays/tell';
import type { ContentDetailQuizDto } from '../../../../wire/records/contentDetails';
import { RenoticeType } from '../../../../wire/spaces';
import { stageOf } from './stageOf';

const BURST = 300;
const REST = 30_000;

/** Sends reminders, with a rest after each. The button comes and goes with the tabs, so it can't keep the time itself. */
export function useReminder(contentId: number | undefined) {
  const lastAt = useRef(-Infinity);
  const { run } = useOneAtATime();
  const remind = async () => {
    if (contentId === undefined) return;
    if (Date.now() - lastAt.current < REST) return tell('F050_040_toast_warning_renotify', 'warning');
    if (!(await orTell(ApiModule.Content.POST_content_renotice(contentId, { type: RenoticeType.Unread })))) return;
    lastAt.current = Date.now();
    tell('F050_040_toast_success_renotify', 'complete');
  };
  return () => run(remind);
}

/** Reminds those who have not completed the quiz, while they still can. */
export function RenotifyButton({ content, remind }: { content: ContentDetailQuizDto; remind: () => Promise<void> }) {
  const [openedAt] = useState(Date.now);
  const press = useTrailing(() => void remind(), BURST);
  const isOpen = ['notScheduled', 'running'].includes(stageOf(content, openedAt));
  return (
    <ButtonB
      size="medium"
      text={t('F050_040_button_renotify_incomplete')}
      state={content.isVisibleForParticipants && isOpen ? 'normal' : 'disabled'}
      onPress={press}
    />
  );
}
