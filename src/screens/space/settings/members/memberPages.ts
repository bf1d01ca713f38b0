import { ApiModule } from '../../../../api';
import type { CourseMembersDto, CourseUserQueryDto } from '../../../../wire/records/spaceMembers';

/** Whom to ask for: `take` at once. */
type Query = Omit<CourseUserQueryDto, 'skip'>;

const nobody: CourseMembersDto = { members: [], totalCount: 0 };

/** Asks for those who come next, and gives what adds them. Whoever has moved down meanwhile comes in it again. */
export async function nextMembers(spaceId: number, query: Query, { members: { length: skip } }: CourseMembersDto) {
  const { members, totalCount } = (await ApiModule.Course.GET_courseMembers(spaceId, { ...query, skip })).data;
  return (shown: CourseMembersDto): CourseMembersDto => {
    const known = new Set(shown.members.map(({ email }) => email));
    return { totalCount, members: [...shown.members, ...members.filter(({ email }) => !known.has(email))] };
  };
}

export const hasMore = ({ members, totalCount }: CourseMembersDto) => members.length < totalCount;

/** Loads the first page, and as many more as people have reached. */
export async function loadMembers(spaceId: number, query: Query, reach: number) {
  let all = (await nextMembers(spaceId, query, nobody))(nobody);
  for (let left = reach; left > 0 && hasMore(all); left--) all = (await nextMembers(spaceId, query, all))(all);
  return all;
}
