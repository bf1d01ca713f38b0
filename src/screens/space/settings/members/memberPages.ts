import { ApiModule } from '../../../../api';
import type { CourseMembersDto, CourseUserQueryDto } from '../../../../wire/records/spaceMembers';
import { withPage } from './memberLists';

/** Whom to ask for: `take` at once. */
type Query = Omit<CourseUserQueryDto, 'skip'>;

const nobody: CourseMembersDto = { members: [], totalCount: 0 };

/** Asks for those who come next, and gives what adds them. Whoever has moved down meanwhile comes in it again. */
export async function nextMembers(spaceId: number, query: Query, { members: { length: skip } }: CourseMembersDto) {
  const { data: page } = await ApiModule.Course.GET_courseMembers(spaceId, { ...query, skip });
  return (shown: CourseMembersDto) => withPage(shown, page);
}

export const hasMore = ({ members, totalCount }: CourseMembersDto) => members.length < totalCount;

/** Loads the first page, and as many more as people have reached. */
export async function loadMembers(spaceId: number, query: Query, reach: number) {
  let all = (await nextMembers(spaceId, query, nobody))(nobody);
  for (let left = reach; left > 0 && hasMore(all); left--) all = (await nextMembers(spaceId, query, all))(all);
  return all;
}

/** Whether somebody is one of them, on whatever page. */
export async function isAmong(spaceId: number, query: Query, userId: number, before = nobody): Promise<boolean> {
  const all = (await nextMembers(spaceId, query, before))(before);
  if (all.members.some((one) => one.userId === userId)) return true;
  return all.members.length > before.members.length && hasMore(all) && isAmong(spaceId, query, userId, all);
}
