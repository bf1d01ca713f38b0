import { t } from '../../../i18n';
import type { QuizSubmitterDto } from '../../../wire/records/quizzes';

/** The name of a member, or what has become of their account. */
export function memberName({ displayName, isInactiveUser }: QuizSubmitterDto['user']) {
  return isInactiveUser ? t('Word_Inactive_Account') : displayName || `(${t('Word_Unknown')})`;
}
