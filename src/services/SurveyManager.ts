import { t } from '../i18n';
import type { AnonymousNickname } from '../wire/records/authors';
import type { SurveyNewAnswerResponseDto as Answer, SurveyNewResponseDto as Survey } from '../wire/records/surveys';
import { SurveyStatus, SurveyViewPermission } from '../wire/spaces';
import { getAnonymousName, getDisplayName } from './text/names';
import { TimeManager } from './TimeManager';

type Dated = Pick<Survey, 'status' | 'openedAt' | 'updatedAt'>;
type Authored = { author?: { id: number } | null };

/** Whoever answered, with the account's own names. */
interface Respondent {
  user?: { email?: string | null; profile?: { firstName: string; lastName: string } | null } | null;
}

const isWritingSurvey = ({ status }: Pick<Survey, 'status'>) => status === SurveyStatus.Writing;
const isAuthor = ({ author }: Authored, userId: number) => author?.id === userId;

export const SurveyManager = {
  getAuthorName: ({ author }: Survey) => author?.displayName,
  getNickname: (nickname?: AnonymousNickname | null) => getAnonymousName(nickname) ?? t('Word_Anonymous'),
  getAuthorEmail: ({ author }: Survey) => (author?.profile ? author.email : t('unknown_email')),
  getAuthorPictureUrl: ({ author }: Survey) => author?.profile?.pictureUrl ?? '',
  getSubmitDate: ({ createdAt }: Pick<Answer, 'createdAt'>) => TimeManager.getSurveySubmitDate(createdAt),
  /** An ended survey, too, is dated by its start. */
  getSurveyStatusDate: (survey: Dated, now?: number) =>
    TimeManager.getPostDate(isWritingSurvey(survey) ? survey.updatedAt : survey.openedAt, now),
  isAnonymousSurvey: ({ isAnonymous }: Survey) => isAnonymous,
  isWritingSurvey,
  isClosedSurvey: ({ status }: Survey) => status === SurveyStatus.Closed,
  isAuthor,
  /** Who sees the answers. */
  hasViewPermission: (survey: Authored & Pick<Survey, 'permission'>, userId: number) =>
    isAuthor(survey, userId) || survey.permission !== SurveyViewPermission.Author,
  getAnswererName: ({ user }: Respondent) =>
    user?.profile ? getDisplayName(user.profile.firstName, user.profile.lastName) : t('unknown_name'),
  getAnswererEmail: ({ user }: Respondent) => user?.email || t('unknown_email'),
};
