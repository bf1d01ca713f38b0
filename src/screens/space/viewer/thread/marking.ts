import type { LectureChatDto } from '../../../../wire/records/lectureChats';

/** How people mark a comment: what tells of it, and the requests. */
export const marking = {
  clap: { has: 'hasMyClap', count: 'clapCount', set: 'POST_lecture_chat_clap', unset: 'DELETE_lecture_chat_clap' },
  curious: {
    has: 'hasMyCurious',
    count: 'curiousCount',
    set: 'POST_lecture_chat_curious',
    unset: 'DELETE_lecture_chat_curious',
  },
} as const;
export type Mark = keyof typeof marking;

/** The comment as it is once this person has marked it, or no longer does. */
export function withMark(comment: LectureChatDto, mark: Mark, isOn: boolean): LectureChatDto {
  const { has, count } = marking[mark];
  if (comment[has] === isOn) return comment;
  return { ...comment, [has]: isOn, [count]: comment[count] + (isOn ? 1 : -1) };
}
