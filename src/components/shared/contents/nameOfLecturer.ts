import { t } from '../../../i18n';
import type { LecturerProfileDto } from '../../../wire/records/contents';

/** Who gives a content. For accounts at rest the service has a name that nobody is to read. */
export const nameOfLecturer = ({ displayName, isInactiveUser }: LecturerProfileDto) =>
  isInactiveUser || displayName?.includes('INACTIVE_USER')
    ? t('Word_Inactive_Account')
    : (displayName ?? t('Word_Deleted_Account'));
