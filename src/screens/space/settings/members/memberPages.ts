import { ApiModule } from '../../../../api';
import type { CourseMembersDto, CourseUserQueryDto, MemberResponseDto } from '../../../../wire/records/spaceMembers';
import { keyOf, withPage } from './memberLists';

/** Whom to ask for: `take` at once. */
type Query = Omit<CourseUserQueryDto, 'skip'>;

const nobody: CourseMembersDto = { members: [], totalCount: 0 };

/** A page begins with the last ones of the page before: when somebody is removed meanwhile, the others move up. */
const OVERLAP = 10;

/** Asks for those who come next, and gives what adds them. */
export async function nextMembers(spaceId: number, query: Query, { members }: CourseMembersDto) {
  const skip = Math.max(0, members.length - OVERLAP);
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

/** Somebody as they stand among them by now, on whatever page; nothing where they don't. */
export async function findMember(
  spaceId: number,
  query: Query,
  who: MemberResponseDto,
  before = nobody,
): Promise<MemberResponseDto | undefined> {
  const all = (await nextMembers(spaceId, query, before))(before);
  const member = all.members.find((one) => keyOf(one) === keyOf(who));
  const isEnd = all.members.length === before.members.length || !hasMore(all);
  return member || isEnd ? member : findMember(spaceId, query, who, all);
}

export const isAmong = async (spaceId: number, query: Query, who: MemberResponseDto) =>
  (await findMember(spaceId, query, who)) !== undefined;
