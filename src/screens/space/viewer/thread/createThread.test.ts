import assert from 'node:assert/strict';
import { test } from 'node:test';

import { store } from '../../../../state';
import type { LectureChatDto, LectureThreadDto } from '../../../../wire/records/lectureChats';
import { createThread, inComment } from './createThread';

test('what changes while the thread loads outlasts an answer that does not know it yet', async () => {
  const said = (id: number, content: string) => ({ id, content }) as LectureChatDto;
  const thread = createThread();
  const old = { chats: [said(1, 'tomorow')], pinnedChat: null };
  store.set(thread.held, old);
  let answer: (thread: LectureThreadDto) => void = () => {};
  const loading = thread.load(() => new Promise((resolve) => (answer = resolve)));
  thread.add(said(2, 'today'));
  thread.change(inComment(1, (comment) => ({ ...comment, content: 'tomorrow' })));
  answer(old);
  assert.deepEqual((await loading).chats, [said(1, 'tomorrow'), said(2, 'today')]);
  const fresh = { chats: [said(1, 'never')], pinnedChat: null };
  assert.deepEqual(await thread.load(() => Promise.resolve(fresh)), fresh);
});
