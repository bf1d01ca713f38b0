import { t } from '../i18n';
import { SurveyStatus, SurveyViewPermission } from '../wire';
import type { AnonymousNickname } from '../wire/records/authors';
import type { SurveyNewAnswerResponseDto, SurveyNewResponseDto } from '../wire/records/surveys';
import { getAnonymousName, getDisplayName } from './text/names';
import { TimeManager } from './TimeManager';

type Survey = Pick<SurveyNewResponseDto, 'status' | 'isAnonymous' | 'permission' | 'openedAt' | 'updatedAt'> & {
  author?: SurveyNewResponseDto['author'] | null;
};

/** Whoever answered, with the account's own names. */
interface Respondent {
  user?: { email?: string | null; profile?: { firstName: string; lastName: string } | null } | null;
}

const isWritingSurvey = ({ status }: Pick<Survey, 'status'>) => status === SurveyStatus.Writing;
const isAuthor = ({ author }: Pick<Survey, 'author'>, userId: number) => author?.id === userId;

export const SurveyManager = {
  getAuthorName: ({ author }: Survey) => author?.displayName,
  getNickname: (nickname?: AnonymousNickname | null) => getAnonymousName(nickname) ?? t('Word_Anonymous'),
  getAuthorEmail: ({ author }: Survey) => (author?.profile ? author.email : t('unknown_email')),
  getAuthorPictureUrl: ({ author }: Survey) => author?.profile?.pictureUrl ?? '',
  getSubmitDate: ({ createdAt }: Pick<SurveyNewAnswerResponseDto, 'createdAt'>) =>
    TimeManager.getSurveySubmitDate(createdAt),
  /** An ended survey, too, is dated by its start. */
  getSurveyStatusDate: (survey: Survey) =>
    TimeManager.getPostDate(isWritingSurvey(survey) ? survey.updatedAt : survey.openedAt),
  isAnonymousSurvey: ({ isAnonymous }: Survey) => isAnonymous,
  isWritingSurvey,
  isClosedSurvey: ({ status }: Survey) => status === SurveyStatus.Closed,
  isAuthor,
  /** Who sees the answers. */
  hasViewPermission: (survey: Survey, userId: number) =>
    isAuthor(survey, userId) || survey.permission !== SurveyViewPermission.Author,
  getAnswererName: ({ user }: Respondent) =>
    user?.profile ? getDisplayName(user.profile.firstName, user.profile.lastName) : t('unknown_name'),
  getAnswererEmail: ({ user }: Respondent) => user?.email || t('unknown_email'),
};
