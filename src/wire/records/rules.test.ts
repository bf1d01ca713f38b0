import assert from 'node:assert/strict';
import { test } from 'node:test';

import { AdminConsoleInstituteMembersQueryDto } from './adminConsole';
import { AttachmentDto, AttachmentV2Dto } from './attachments';
import { CategoryCreateDto } from './categories';
import { ChatCreateDto } from './chats';
import { check } from './check';
import { PaginationQueryDto } from './common';
import { ContentCreateDto, ZoomSettingDto } from './contentBodies';
import { ContentQueryDto } from './contentQueries';
import { CourseworkSummaryQueryDto } from './courseworkSummaries';
import { InstituteUpdateDto } from './instituteBodies';
import { InstituteMemberUpdateBySelfDto } from './instituteMembers';
import { InstitutePresetQueryDto } from './instituteQueries';
import { LectureChatCreateDto } from './lectureChats';
import { LectureProgressQueryDto } from './lectureProgress';
import { MailContactDto } from './mails';
import { PostQuerywithRequestHeaderDto } from './olderPosts';
import { IPost } from './posts';
import { MutateDto as PushToken } from './pushTokens';
import { QuizAnswersCreateDto, QuizAnswerSubmitResultQueryDto } from './quizBodies';
import { OptionDto } from './quizEdits';
import { CourseUpdateDto, FreeCourseCreateDto, PremiumCourseCreateDto } from './spaceBodies';
import { CourseToUserUpdateDto, CourseUserQueryDto } from './spaceMembers';
import { SurveyNewAnswerDto, SurveyNewSearchDto, SurveyNewSumbitQueryDto } from './surveyAnswers';
import { SurveyNewQuestionCreateDto, SurveyNewQuestionUpdateDto, SurveyNewUpdateDto } from './surveyBodies';
import { ProfileCreateDto, UserDeleteDto, UserUpdateDto } from './userBodies';
import { VerificationQueryDto } from './users';

/** Rich text of this length: a delta always ends with a line break. */
const textOf = (length: number) => JSON.stringify({ ops: [{ insert: `${'a'.repeat(length - 1)}\n` }] });
const names = (count: number) => Array.from({ length: count }, () => 'tag');

const post = {
  title: '',
  content: textOf(10),
  tagNames: ['tag'],
  isPinned: false,
  isEmergency: false,
  isQuestion: false,
  isFeedback: false,
  isAnonymousFeedback: false,
  permission: null,
};
const chat = { postId: 1, content: '', nicknameId: null, files: [], images: [] };

const question = { title: '', index: 0, description: '', required: true, answerType: 'TEXT' };
const option = { id: null, order: 0, text: '', attachments: [] };

const nameOfSpace = { name: 'Physics', language: 'en', representative: 'Kim' };
const role = { permission: 'ADMIN', translations: [{ language: 'fr', name: 'Professeur' }] };
const newSpace = {
  translations: [nameOfSpace],
  categories: [],
  roles: [role],
  logoUrl: '',
  description: '',
  mainLanguage: 'en',
  establisherRole: role,
  instituteType: 'SCHOOL',
};

/** A type, what arrives, and the fields that are refused. */
const cases: [type: new () => object, arrived: object, refused?: string[]][] = [
  [AttachmentDto, { size: ' 12 ', url: 'a' }],
  [AttachmentDto, { size: '12 kB', url: 'a' }, ['size']],
  [AttachmentV2Dto, { size: 12, url: 'a', type: 'SOUND' }, ['type']],
  [CategoryCreateDto, { courseId: 1, translations: [{ name: ' ', language: 'ko' }] }, ['name']],

  [IPost.CreateDto, post],
  [IPost.CreateDto, { ...post, title: null, nicknameId: null }],
  [IPost.CreateDto, { ...post, title: undefined, permission: undefined }, ['permission', 'title']],
  [IPost.CreateDto, { ...post, content: textOf(5001), tagNames: names(200) }],
  [IPost.CreateDto, { ...post, content: textOf(5002), tagNames: names(201) }, ['content', 'tagNames']],
  [IPost.CreateDto, { ...post, content: 'plain', tagNames: [] }, ['content', 'tagNames']],
  [IPost.PartialUpdateDto, { tagNames: names(201) }],
  [IPost.PartialUpdateDto, { tagNames: [' '] }, ['each']],
  [IPost.GetListQueryDto, { tagIds: '', keyword: 'a'.repeat(100), limit: '20' }],
  [IPost.GetListQueryDto, { keyword: 'a'.repeat(101), limit: 'x' }, ['keyword', 'limit']],
  [ChatCreateDto, chat],
  [ChatCreateDto, { ...chat, nicknameId: undefined }, ['nicknameId']],

  [ContentCreateDto, { lectureType: 'NOTE', sectionId: 1, attachments: null }],
  [ContentCreateDto, { lectureType: 'NOTE', reservedAt: 'soon' }, ['sectionId', 'reservedAt']],
  [LectureChatCreateDto, { isAnonymous: false, content: 'a'.repeat(20_001) }],
  [LectureChatCreateDto, { isAnonymous: false, content: 'a'.repeat(20_002) }, ['content']],
  [LectureProgressQueryDto, { take: '10', search: '' }, ['search']],

  [QuizAnswersCreateDto, { version: 1, answers: [] }],
  [QuizAnswersCreateDto, { version: '1' }, ['answers', 'version']],
  [QuizAnswerSubmitResultQueryDto, { userId: '12' }],
  [QuizAnswerSubmitResultQueryDto, { userId: '12a' }, ['userId']],
  [OptionDto, option],
  [OptionDto, { ...option, id: undefined }, ['id']],

  [SurveyNewSearchDto, { courseId: '4', status: 'PROCEEDING,CLOSED' }],
  [SurveyNewSearchDto, { status: 'PROCEEDING,OPEN' }, ['each']],
  [SurveyNewSumbitQueryDto, { take: '10' }, ['language']],
  [SurveyNewAnswerDto, { questionId: 1, textAnswer: '' }],
  [SurveyNewAnswerDto, { questionId: 1, choiceItemIds: [] }],
  [SurveyNewAnswerDto, { questionId: 1 }, ['choiceItemIds', 'each', 'textAnswer']],
  [SurveyNewAnswerDto, { questionId: 1, textAnswer: null, choiceItemIds: [1] }, ['textAnswer']],
  [SurveyNewQuestionCreateDto, question],
  [SurveyNewQuestionCreateDto, { ...question, answerType: 'SELECT' }, ['choiceItems']],
  [SurveyNewQuestionUpdateDto, { ...question, answerType: 'SELECT', choiceItems: [{ text: '', id: 'x' }] }, ['id']],
  [SurveyNewUpdateDto, { surveyQuestions: [] }],

  [CourseUpdateDto, {}],
  [CourseUpdateDto, { isActive: 'true', tutorialStatus: 'COMPLETE' }, ['isActive', 'tutorialStatus']],
  [FreeCourseCreateDto, { ...newSpace, subLanguage: null, attachments: null }],
  [
    FreeCourseCreateDto,
    { ...newSpace, establisherRole: undefined, logoUrl: undefined },
    ['establisherRole', 'logoUrl'],
  ],
  [FreeCourseCreateDto, { ...newSpace, translations: [{ ...nameOfSpace, name: 'x'.repeat(41) }] }, ['name']],
  [PremiumCourseCreateDto, newSpace, ['instituteId']],
  [CourseUserQueryDto, { take: '60', skip: 'x' }, ['skip']],
  [CourseToUserUpdateDto, { status: 'ADMIN' }, ['status']],
  [CourseworkSummaryQueryDto, { page: '0', perPage: '2.5', search: '' }, ['page']],
  [InstitutePresetQueryDto, {}, ['alias', 'code']],
  [InstitutePresetQueryDto, { code: null }, ['code']],
  [InstituteMemberUpdateBySelfDto, { displayName: 'x'.repeat(31), pictureUrl: 7 }, ['Institute', 'pictureUrl']],
  [InstituteUpdateDto, { semesters: [{}], subLanguage: 7 }],
  [InstituteUpdateDto, { isSemesterActive: true, semesters: [{ id: 1 }] }, ['translations']],
  [AdminConsoleInstituteMembersQueryDto, { status: 'WAITING', statusFilter: 'ACTIVE,INACTIVE', page: '2' }],
  [
    AdminConsoleInstituteMembersQueryDto,
    { status: 'WAITING', statusFilter: 'Active', limit: '101' },
    ['each', 'limit'],
  ],

  [PaginationQueryDto, { take: '20', language: 'fr' }, ['language']],
  [PaginationQueryDto, { take: 'x', skip: '' }, ['take']],
  [PostQuerywithRequestHeaderDto, { isTrustedAPI: 'true' }],
  [PostQuerywithRequestHeaderDto, { isTrustedAPI: true }, ['isTrustedAPI']],
  [VerificationQueryDto, { tzOffset: '-720' }],
  [VerificationQueryDto, { tzOffset: '721' }, ['tzOffset']],
  [ProfileCreateDto, { firstName: 'a'.repeat(15), lastName: 'b', pictureUrl: '3' }],
  [ProfileCreateDto, { firstName: 'a'.repeat(16), lastName: '' }, ['firstName', 'lastName', 'pictureUrl']],
  [UserUpdateDto, { lastPageInfo: { landingStatus: 'InstituteHome', mainInstituteAlias: 'a', spaceId: 'b' } }],
  [UserUpdateDto, { lastPageInfo: { landingStatus: 'SpaceHome', tab: 'Survey', spaceId: 1 } }, ['spaceInstituteAlias']],
  [UserDeleteDto, { requestDeleteUser: [{ category: 'ETC', from: 'SELF', data: { details: 'a' } }] }],
  [UserUpdateDto, { lastSignInTime: 'x', lastNotiCheckTime: '2026-03-02T00:00:00.000Z' }, ['lastSignInTime']],
  [UserDeleteDto, {}, ['requestDeleteUser']],
  [PushToken, { token: 'a', platform: 'MOBILE', deviceUid: ' 0a-F ' }],
  [PushToken, { token: 'a', platform: 'MOBILE', deviceUid: null }],
  [PushToken, { token: '', platform: 'MOBILE', deviceUid: '' }, ['token', 'Unexpected']],
  [MailContactDto, { from: '', name: 'a', phone: '', subject: '[APP]', html: 'a'.repeat(10) }],
  [MailContactDto, { from: 'a', name: 'a', subject: '[APP', html: 'a'.repeat(10) }, ['from', 'subject']],
];

test('records refuse the fields that break their rules', () => {
  for (const [type, arrived, refused = []] of cases) {
    const fields = check(type, arrived).broken.map((message) => message.split(' ')[0]);
    assert.deepEqual(new Set(fields), new Set(refused), `${type.name} ${JSON.stringify(arrived)}`);
  }
});

test('what is too long is refused with its limit', () => {
  const { broken } = check(InstituteMemberUpdateBySelfDto, { displayName: 'x'.repeat(31) });
  assert.deepEqual(broken, ['Institute member profile names cannot exceed 30 characters.']);
});

/** A type, what arrives, and the record that it is read as. */
const readings: [type: new () => object, arrived: object, record: object][] = [
  [
    IPost.GetListQueryDto,
    { tagIds: '3,x,5', limit: '20', isInstituteAdmin: 'yes' },
    { filter: 'all', tagIds: [3, 5], limit: 20, isInstituteAdmin: false },
  ],
  [ContentQueryDto, { inProgress: 'TRUE', sectionId: '4' }, { inProgress: true, sectionId: 4 }],
  [ZoomSettingDto, { autoRecording: true }, { autoRecording: 'local' }],
];

test('what arrives is read as the types of the fields', () => {
  for (const [type, arrived, record] of readings)
    assert.deepEqual(check(type, arrived).record, Object.assign(new type(), record));
});
