import { CaptionText1 } from '../../../../components/LightDesign';
import { t } from '../../../../i18n';
import { formatDate, getMomentFormat } from '../../../../services/TimeManager';
import type { QuizAnswerSubmitReadDto } from '../../../../wire/records/quizzes';

export const CompletedAt = ({ of: { completedAt } }: { of: Pick<QuizAnswerSubmitReadDto, 'completedAt'> }) => (
  <CaptionText1 color="#1ccb6c" bold="bold">
    {t('F050_040_text_completed_at', { value: formatDate(completedAt, getMomentFormat()) })}
  </CaptionText1>
);
