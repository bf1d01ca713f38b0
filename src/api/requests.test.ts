import assert from 'node:assert/strict';
import { test } from 'node:test';

import { settings } from '../platform/settings';
import { apiBase, setDynamicConfig } from './bases';
import { ApiModule } from './index';

/** Most functions hand their body on unread; those get this one. */
const body = { handed: 'on' } as never;

type Case = [call: () => Promise<unknown>, line: string, body?: unknown];
const {
  Auth,
  Category,
  Chat,
  Content,
  Course,
  Feedback,
  File,
  General,
  Institute,
  Lecture,
  Log,
  Mail,
  Notification,
  Post,
  Quiz,
  Section,
  Space,
  Survey,
  User,
} = ApiModule;

/** What each call sends. */
const requests: { [group in keyof typeof ApiModule]: Case[] } = {
  Auth: [
    [() => Auth.POST_prelogin(body), 'POST /auth/prelogin', body],
    [() => Auth.POST_register(body), 'POST /auth/register', body],
    [() => Auth.POST_postLogin(), 'POST /auth/postlogin'],
  ],
  Category: [
    [() => Category.POST_categories(body), 'POST /categories/', body],
    [() => Category.PATCH_categories(body, 5), 'PATCH /categories/5', body],
    [() => Category.DELETE_categories(5), 'DELETE /categories/5'],
    [() => Category.POST_categories_transition(5, body), 'POST /categories/5/transition', body],
    [() => Category.POST_categories_replace_and_delete(body), 'POST /categories/replace-and-delete', body],
  ],
  Chat: [
    [() => Chat.GET_chats({ postId: 3, take: 40 }), 'GET /chats?postId=3&take=40'],
    [() => Chat.GET_fetch_post_chats({ postId: 3, skip: 0, take: 40 }), 'GET /chats?postId=3&take=40&skip=0'],
    [() => Chat.GET_chatNickname(3), 'GET /chats/nickname?postId=3'],
    [() => Chat.POST_chat(body), 'POST /chats', body],
    [() => Chat.PATCH_chat(7, body), 'PATCH /chats/7', body],
    [() => Chat.DELETE_chat(7), 'DELETE /chats/7'],
    [() => Chat.POST_chatLike(7), 'POST /chats/7/like'],
    [() => Chat.DELETE_chatLike(7), 'DELETE /chats/7/like'],
    [() => Chat.GET_readChat(3), 'GET /chats/read?postId=3'],
    [() => Chat.POST_readChat(3, 7), 'POST /chats/read', { postId: 3, chatId: 7 }],
    [() => Chat.POST_readChat(3), 'POST /chats/read', { postId: 3 }],
  ],
  Content: [
    [
      () => Content.GET_content_list({ inProgress: true, sectionId: 0, order: 'ASC', take: 100 }),
      'GET /v1/contents?inProgress=true&order=ASC&take=100',
    ],
    [() => Content.POST_create_content(body), 'POST /v2/contents', body],
    [() => Content.PATCH_update_content(6, body), 'PATCH /v2/contents/6', body],
    [() => Content.DELETE_delete_content(6), 'DELETE /v1/contents/6'],
    [() => Content.POST_content_translation(6, body), 'POST /v1/contents/6/transition', body],
    [() => Content.GET_content_detail(4, 6), 'GET /v4/institutes/spaces/4/contents/6'],
    [
      () => Content.GET_content_detail_naviagtions(4, 6, { type: 'VOD' }),
      'GET /v4/institutes/spaces/4/contents/6/navigations?type=VOD',
    ],
    [() => Content.POST_content_renotice(6, body), 'POST /v1/contents/6/renotice', body],
    [
      () => Content.GET_content_chats({ order: 'ASC', skip: 0, take: 100 }, 6),
      'GET /v2/contents/6/chats?order=ASC&take=100',
    ],
  ],
  Course: [
    [() => Course.GET_course_settings(4), 'GET /courses/4/settings'],
    [() => Course.GET_course_integrations(4), 'GET /courses/4/integrations'],
    [() => Course.GET_course_members(4, 0, 80), 'GET /courses/4/members?skip=0&take=80'],
    [() => Course.PATCH_course_member(4, 8, body), 'PATCH /courses/4/member/8', body],
    [() => Course.POST_course_invitation(4, [body]), 'POST /courses/4/invitation', [body]],
    [() => Course.PATCH_course(4, body), 'PATCH /v3/courses/4', body],
    [() => Course.GET_course_code(4), 'GET /courses/4/code'],
    [
      () => Course.GET_courseMembers(4, { skip: 0, take: 60, status: 'BANNED', userLanguage: '' }),
      'GET /v3/courses/4/members?take=60&status=BANNED',
    ],
    [() => Course.PATCH_courseMember({ spaceId: 4, userId: 0 }, body), 'PATCH /courses/4/member/0', body],
    [() => Course.DELETE_courseMember({ spaceId: 4, email: 'a@b.c' }), 'DELETE /courses/4/member/a@b.c'],
    [() => Course.DELETE_invitation({ spaceId: 4, email: 'a+b/?@c.d' }), 'DELETE /courses/4/invitation/a+b%2F%3F@c.d'],
    [() => Course.POST_sendPdfByEmail({ spaceId: 4 }, body), 'POST /courses/4/pdf', body],
    [() => Course.DELETE_integrations(4), 'DELETE /courses/4/integrations'],
    [() => Course.PATCH_course_entry_code(4, body), 'PATCH /courses/4/entry-code', body],
    [() => Course.PATCH_course_entry_code_permission(4, 'ADMIN'), 'PATCH /courses/4/entry-code/ADMIN'],
    [() => Course.GET_course_entry_code('ab/1'), 'GET /courses/v3/entry-code/ab%2F1'],
    [() => Course.POST_course_member(body), 'POST /v3/courses/member', body],
    [() => Course.POST_course(body), 'POST /v3/courses', body],
    [() => Course.POST_course_premium(body), 'POST /v3/courses/premium', body],
    [() => Course.POST_courses_leave(4), 'POST /courses/4/leave'],
    [() => Course.POST_course_invitation_check(4, body), 'POST /courses/4/invitation-check', body],
    [
      () => Course.GET_course_search_by_email({ email: 'a+b@c.d', courseId: 4 }),
      'GET /users/search-by-email?email=a%2Bb%40c.d&courseId=4',
    ],
    [() => Course.DELETE_course(4), 'DELETE /courses/4'],
    [() => Course.DELETE_course_role(2), 'DELETE /roles/2'],
    [() => Course.PATCH_course_visit(4), 'PATCH /courses/4/visit'],
    [() => Course.POST_role(body), 'POST /roles', body],
  ],
  Feedback: [
    [
      () => Feedback.GET_feedbackChat(3, { roomId: 2, isInstituteAdmin: false, take: 1000 }),
      'GET /feedbacks/3/room/chats?roomId=2&take=1000',
    ],
    [() => Feedback.GET_feedbackRooms(3, { roomId: undefined }), 'GET /feedbacks/3/rooms?'],
    [() => Feedback.GET_feedback_members(3, { limit: 50, page: 1 }), 'GET /feedbacks/3/members?limit=50&page=1'],
    [() => Feedback.GET_feedbackChatNickname(3), 'GET /feedbacks/3/room/nickname'],
    [() => Feedback.POST_feedbackChat(3, body), 'POST /feedbacks/3/chats', body],
    [() => Feedback.PATCH_feedbackChat(3, 7, body), 'PATCH /feedbacks/3/chats/7', body],
    [() => Feedback.DELETE_feedbackChat(3, 7), 'DELETE /feedbacks/3/chats/7'],
    [() => Feedback.POST_feedbackChatLike(7, 3), 'POST /feedbacks/3/chats/7/like'],
    [() => Feedback.DELETE_feedbackChatLike(7, 3), 'DELETE /feedbacks/3/chats/7/like'],
    [() => Feedback.POST_feedbackChatRead(body), 'POST /v3/feedbacks/chats/read', body],
    [() => Feedback.POST_markFeedbackRoomAsRead(3, 2), 'POST /feedbacks/3/room/2/mark-as-read'],
    [
      () => Feedback.POST_feedbackAttachmentsByEmail({ postId: 3 }, body),
      'POST /feedbacks/3/download-attachments-by-email',
      body,
    ],
  ],
  File: [[() => File.POST_files('a/b.png', 'image/png'), 'POST /files', { path: 'a/b.png', contentType: 'image/png' }]],
  General: [
    [() => General.GET_og_data({ url: 'a.b/?c=d&e' }), 'GET /og-data?url=a.b%2F%3Fc%3Dd%26e'],
    [() => General.GET_og_data({ url: '' }), 'GET /og-data'],
  ],
  Institute: [
    [() => Institute.GET_institute('a&b'), 'GET /institutes?alias=a%26b'],
    [() => Institute.GET_instituteMember(7), 'GET /v3/institutes/7/members'],
    [() => Institute.GET_instituteMember(7, { skip: 0 }), 'GET /v3/institutes/7/members?'],
    [() => Institute.GET_institutes_spaces(7), 'GET /v4/institutes/7/spaces?isIA=false'],
    [() => Institute.GET_institutes_summary(), 'GET /v4/institutes/summary'],
    [() => Institute.GET_institute_by_id(7), 'GET /institutes/7'],
    [() => Institute.GET_institutes_profile('school'), 'GET /v4/institutes?alias=school'],
    [() => Institute.GET_institutes_activities(7), 'GET /v4/institutes/7/activities'],
    [() => Institute.PATCH_institute(7, body), 'PATCH /institutes/7', body],
    [() => Institute.PATCH_institute_profile(3, body), 'PATCH /institutes/3/members/profile', body],
    [() => Institute.GET_institute_preset_code('AB 1'), 'GET /institutes/preset?code=AB%201'],
    [() => Institute.GET_institute_preset_alias('school'), 'GET /institutes/preset?alias=school'],
    [() => Institute.PATCH_institute_visit(7), 'PATCH /v4/institutes/7/visit'],
    [() => Institute.POST_institute_member(7), 'POST /v4/institutes/7/members'],
  ],
  Lecture: [
    [() => Lecture.POST_START_LECTURE(6), 'POST /v1/lectures/6/start'],
    [() => Lecture.POST_lecture_hit(6), 'POST /v1/lectures/6/hits'],
    [() => Lecture.GET_lecture_nickname(6), 'GET /v1/lectures/6/nickname'],
    [
      () => Lecture.GET_lecture_progress(6, { status: 'ALL', skip: 0, take: 10, search: '' }),
      'GET /v1/lectures/6/progress?status=ALL&take=10',
    ],
    [() => Lecture.GET_lecture_progress_me(6), 'GET /v1/lectures/6/progress/me'],
    [() => Lecture.POST_progress(6, body), 'POST /v1/lectures/6/progress', body],
    [() => Lecture.GET_vimeo(9), 'GET /vimeo/9'],
    [() => Lecture.POST_lecture_chat(6, body), 'POST /v1/lectures/6/chats', body],
    [() => Lecture.PATCH_lecture_chat(6, 7, body), 'PATCH /v1/lectures/6/chats/7', body],
    [() => Lecture.DELETE_lecture_chat(6, 7), 'DELETE /v1/lectures/6/chats/7'],
    [() => Lecture.POST_lecture_chat_pin(6, 7), 'POST /v1/lectures/6/chats/7/pin'],
    [() => Lecture.DELETE_lecture_chat_pin(6, 7), 'DELETE /v1/lectures/6/chats/7/pin'],
    [() => Lecture.POST_lecture_chat_clap(6, 7), 'POST /v1/lectures/6/chats/7/clap'],
    [() => Lecture.DELETE_lecture_chat_clap(6, 7), 'DELETE /v1/lectures/6/chats/7/clap'],
    [() => Lecture.POST_lecture_chat_curious(6, 7), 'POST /v1/lectures/6/chats/7/curious'],
    [() => Lecture.DELETE_lecture_chat_curious(6, 7), 'DELETE /v1/lectures/6/chats/7/curious'],
    [() => Lecture.POST_trans_lecture_index(6, 0), 'POST /v1/lectures/6/transition', { to: 0 }],
  ],
  Log: [[() => Log.POST_video_log({ record: 'ab' }), `POST ${settings.VIDEO_LOG_URL}/video/logs`, { record: 'ab' }]],
  Mail: [[() => Mail.POST_mails(body), 'POST /mails/contact', body]],
  Notification: [
    [() => Notification.GET_notificationRequest({ category: 'ALL' }), 'GET /v3/notifications?'],
    [
      () => Notification.GET_notificationRequest({ lastId: 3, courseId: 2 }),
      'GET /v3/notifications?courseId=2&lastId=3&',
    ],
    [() => Notification.PATCH_notificationReadRequest(5), 'PATCH /v3/notifications/5/read'],
    [
      () => Notification.PATCH_notificationAllReadRequest(undefined, undefined, 7),
      'PATCH /v3/notifications/allRead?instituteId=7',
    ],
    [
      () => Notification.PATCH_notificationAllReadRequest('UPDATES', 2, 7),
      'PATCH /v3/notifications/allRead?category=UPDATES&courseId=2&instituteId=7',
    ],
    [() => Notification.DELETE_notification(5), 'DELETE /v3/notifications/5'],
    [() => Notification.GET_notification_settings(), 'GET /v4/notification-settings'],
    [() => Notification.PATCH_notification_setting(body), 'PATCH /v4/notification-settings', body],
    [() => Notification.PATCH_notification_setting_push(body), 'PATCH /v4/notification-settings/push', body],
    [() => Notification.GET_institute_notifications(7), 'GET /institutes/7/notifications?take=100&'],
    [
      () => Notification.GET_institute_notifications(7, { take: 20, lastId: 3, category: 'ALL', courseId: 2 }),
      'GET /institutes/7/notifications?courseId=2&category=ALL&lastId=3&take=20&',
    ],
  ],
  Nps: [],
  Post: [
    [() => Post.POST_clap(3), 'POST /posts/3/clap'],
    [() => Post.DELETE_clap(3), 'DELETE /posts/3/clap'],
    [() => Post.POST_curious(3), 'POST /posts/3/curious'],
    [() => Post.DELETE_curious(3), 'DELETE /posts/3/curious'],
    [() => Post.POST_interest(3), 'POST /posts/3/interest'],
    [() => Post.DELETE_interest(3), 'DELETE /posts/3/interest'],
    [() => Post.POST_markPostAsRead(3), 'POST /posts/3/mark-as-read'],
    [
      () => Post.PATCH_spaces_posts_notification_setting(1, 3, { enable: false }),
      'PATCH /v4/institutes/spaces/1/posts/3/notification-setting',
      { enable: false },
    ],
    [
      () => Post.GET_postHitUsers(3, 'ANY', 0, 10, 'ko'),
      'GET /v3/posts/3/hitUsers?status=ANY&skip=0&take=10&language=ko',
    ],
    [() => Post.GET_posts(), 'GET /v3/posts'],
    [() => Post.GET_posts({ skip: 0 }), 'GET /v3/posts?'],
  ],
  Quiz: [
    [() => Quiz.POST_quiz_answer(5, body), 'POST /v1/quiz/5/answer', body],
    [() => Quiz.GET_quiz_submit_result(5, { userId: 8 }), 'GET /v1/quiz/5/answer/submit-result?userId=8'],
    [
      () => Quiz.GET_quiz_submit_list(5, { skip: 0, take: 10, search: '김&', showParticipantsOnly: false }),
      'GET /v1/quiz/5/answer/submit?take=10&search=%EA%B9%80%26',
    ],
    [() => Quiz.UPDATE_quiz(5, body), 'PATCH /v1/quiz/5', body],
    [() => Quiz.UPDATE_quiz_setting(5, body), 'PATCH /v1/quiz/5/setting', body],
  ],
  Section: [
    [() => Section.GET_section_list({ spaceId: 4 }), 'GET /v1/sections?spaceId=4'],
    [() => Section.POST_section(body), 'POST /v1/sections', body],
    [() => Section.PATCH_section(6, body), 'PATCH /v1/sections/6', body],
    [() => Section.POST_trans_section_index(6, body), 'POST /v1/sections/6/transition', body],
    [() => Section.POST_trans_contents_index(30, body), 'POST /v1/contents/30/transition', body],
    [() => Section.GET_section_deletable(6), 'GET /v1/sections/6/deletable'],
    [() => Section.DELETE_section(6), 'DELETE /v1/sections/6'],
  ],
  Space: [
    [
      () => Space.GET_space_posts(4, null, { filter: 'all', keyword: 'a b', page: 0, limit: 20, tagIds: [3, 5] }),
      'GET /v4/institutes/spaces/4/posts?filter=all&keyword=a%20b&limit=20&tagIds=3%2C5',
    ],
    [
      () => Space.GET_space_posts_app(4, null, { page: 0, limit: 20, tagIds: [] }),
      'GET /v4/institutes/spaces/4/posts?limit=20&tagIds=',
    ],
    [() => Space.GET_spaces_posts_detail(4, 12), 'GET /v4/institutes/spaces/4/posts/12'],
    [() => Space.POST_spaces_posts(4, body), 'POST /v4/institutes/spaces/4/posts', body],
    [() => Space.PUT_spaces_posts(4, 120, body), 'PUT /v4/institutes/spaces/4/posts/120', body],
    [() => Space.PATCH_spaces_posts(4, 120, body), 'PATCH /v4/institutes/spaces/4/posts/120', body],
    [() => Space.DELETE_spaces_posts(4, 120), 'DELETE /v4/institutes/spaces/4/posts/120'],
    [() => Space.GET_posts_newsfeeds(7, { cursor: null }), 'GET /v4/institutes/7/posts/newsfeeds'],
    [() => Space.GET_posts_newsfeeds(7, { cursor: 'x' }), 'GET /v4/institutes/7/posts/newsfeeds?cursor=x'],
    [() => Space.GET_nickname(), 'GET /nicknames'],
    [() => Space.GET_space_coursework_summary(4, { page: 2 }), 'GET /spaces/4/courseworks/summary?page=2'],
    [
      () => Space.GET_space_coursework_personal_summary(4, 8, { lectureType: 'VOD' }),
      'GET /spaces/4/users/8/courseworks/statistics?lectureType=VOD',
    ],
    [() => Space.GET_space_coursework_dashboard(4), 'GET /spaces/4/courseworks/mini-dashboard'],
    [() => Space.GET_space_invitation(), 'GET /v4/spaces/invitation'],
    [() => Space.PATCH_space_invitation(body), 'PATCH /v4/spaces/invitations/check-time', body],
    [() => Space.POST_invitation_accept(4), 'POST /v4/spaces/4/invitation/accept'],
    [() => Space.POST_invitation_decline(4), 'POST /v4/spaces/4/invitation/decline'],
    [() => Space.GET_space_shortcut(4), 'GET /spaces/4/shortcuts'],
    [() => Space.POST_space_shortcut(4, body), 'POST /spaces/4/shortcuts', body],
    [() => Space.PATCH_space_shortcut(4, 9, body), 'PATCH /spaces/4/shortcuts/9', body],
    [() => Space.DELETE_space_shortcut(4, 9), 'DELETE /spaces/4/shortcuts/9'],
    [() => Space.GET_space_detail_info(4), 'GET /spaces/4'],
    [() => Space.GET_premium_history(), 'GET /users/premium-history'],
    [() => Space.POST_premium_history(body), 'POST /users/premium-history', body],
    [() => Space.GET_institutes_by_code('AB'), 'GET /institutes?code=AB'],
    [() => Space.POST_courses(body), 'POST /v3/courses', body],
    [() => Space.POST_courses_premium(body), 'POST /v3/courses/premium', body],
  ],
  Statistics: [],
  Survey: [
    [
      () => Survey.GET_surveys({ courseId: 4, status: ['PROCEEDING', 'CLOSED'] }),
      'GET /surveys/v3?courseId=4&status=PROCEEDING,CLOSED',
    ],
    [() => Survey.GET_answers(2, { nicknameId: 8 }), 'GET /surveys/v3/2/answer?nicknameId=8'],
    [() => Survey.GET_answer_submit(2), 'GET /surveys/v3/2/answer/submit'],
    [
      () => Survey.GET_answer_submit(2, { skip: 0, take: 10, language: 'ko' }),
      'GET /surveys/v3/2/answer/submit?take=10&language=ko',
    ],
    [() => Survey.POST_surveys_answer(2, body), 'POST /surveys/v3/2/answer', body],
    [() => Survey.PATCH_surveys_open(2), 'PATCH /surveys/v3/2/open'],
    [() => Survey.PATCH_surveys_close(2), 'PATCH /surveys/v3/2/close'],
    [() => Survey.DELETE_surveys(2), 'DELETE /surveys/v3/2'],
    [() => Survey.GET_answerer(2, { userId: 8 }), 'GET /surveys/v3/2/submitter?userId=8'],
    [() => Survey.POST_survey({ queryParams: body }), 'POST /surveys/v3', body],
    [() => Survey.PATCH_surveys({ surveyId: 2, queryParams: body }), 'PATCH /surveys/v3/2', body],
  ],
  User: [
    [() => User.GET_current_user(), 'GET /users/current'],
    [() => User.PATCH_current_user(body), 'PATCH /users/current', body],
    [() => User.POST_user_activate(), 'POST /users/activate'],
    [() => User.POST_user(body), 'POST /users', body],
    [() => User.POST_userProfile(body), 'POST /users/profile', body],
    [() => User.PATCH_userProfile(body), 'PATCH /users/profile', body],
    [() => User.GET_userSalt('a+b@c.d'), 'GET /users/salt/a+b@c.d'],
    [() => User.DELETE_userSalt('a/b?c#d@e.f'), 'DELETE /users/salt/a%2Fb%3Fc%23d@e.f'],
    [() => User.GET_userProviderByEmail('a+b@c.d'), 'GET /users/a+b@c.d/provider'],
    [
      () => User.POST_sendResetPasswordEmail('a@b.c', 'ko'),
      'POST /users/reset-password',
      { email: 'a@b.c', language: 'ko' },
    ],
    [() => User.GET_verification('ko'), 'GET /users/verification?lang=ko'],
    [() => User.GET_verification(), 'GET /users/verification'],
    [() => User.POST_fcm(body), 'POST /users/fcm', body],
    [() => User.DELETE_fcm(body), 'DELETE /users/fcm', body],
    [() => User.GET_userAgreement(), 'GET /users/agreement'],
    [() => User.POST_userAgreement(body), 'POST /users/agreement', body],
    [() => User.DELETE_userAgreement(body), 'DELETE /users/agreement', body],
    [() => User.GET_partners(), 'GET /partners'],
    [() => User.GET_user_courses(5), 'GET /users/v3/5/courses'],
    [() => User.GET_fetch_user_events(), 'GET /users/me/events'],
    [() => User.DELETE_premiumHistory(5), 'DELETE /users/premium-history/5'],
    [() => User.DELETE_user(body), 'DELETE /users/', body],
  ],
};

for (const [group, calls] of Object.entries(requests))
  test(`requests of ${group}`, async (t) => {
    setDynamicConfig({ baseApiUrl: 'http://service' });
    t.after(() => setDynamicConfig({}));
    let sent = new Request(apiBase());
    t.mock.method(globalThis, 'fetch', async (...request: Parameters<typeof fetch>) => {
      sent = new Request(...request);
      return Response.json({});
    });
    for (const [call, line, sentBody] of calls) {
      // What comes back is no matter here, and too little for most.
      await Promise.allSettled([call()]);
      assert.equal(`${sent.method} ${sent.url.replace('http://service', '')}`, line);
      assert.deepEqual(sent.body ? await sent.json() : undefined, sentBody, line);
    }
  });
