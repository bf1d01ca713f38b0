import assert from 'node:assert/strict';
import { test } from 'node:test';

import { apiBase } from './bases';
import { ApiModule } from './index';

/** Most functions hand their body on unread; those get this one. */
const body = { handed: 'on' } as never;

type Case = [call: () => Promise<unknown>, line: string, body?: unknown];
const { Category, Chat, Course, General, Institute, Post, Space, User } = ApiModule;

/** What each call sends. */
const requests: { [group in keyof typeof ApiModule]: Case[] } = {
  Auth: [],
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
  Content: [],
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
    [() => Course.DELETE_course(4), 'DELETE /courses/4'],
    [() => Course.DELETE_course_role(2), 'DELETE /roles/2'],
    [() => Course.PATCH_course_visit(4), 'PATCH /courses/4/visit'],
    [() => Course.POST_role(body), 'POST /roles', body],
  ],
  Feedback: [],
  File: [],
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
  Lecture: [],
  Log: [],
  Mail: [],
  Notification: [],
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
  Quiz: [],
  Section: [],
  Space: [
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
    [() => Space.GET_institutes_by_code('AB'), 'GET /institutes?code=AB'],
    [() => Space.POST_courses(body), 'POST /v3/courses', body],
    [() => Space.POST_courses_premium(body), 'POST /v3/courses/premium', body],
  ],
  Statistics: [],
  Survey: [],
  User: [[() => User.GET_current_user(), 'GET /users/current']],
};

for (const [group, calls] of Object.entries(requests))
  test(`requests of ${group}`, async (t) => {
    let sent = new Request(apiBase());
    t.mock.method(globalThis, 'fetch', async (...request: Parameters<typeof fetch>) => {
      sent = new Request(...request);
      return Response.json({});
    });
    for (const [call, line, sentBody] of calls) {
      await call();
      assert.equal(`${sent.method} ${sent.url.replace(apiBase(), '')}`, line);
      assert.deepEqual(sent.body ? await sent.json() : undefined, sentBody, line);
    }
  });
