import { IsNumber, ReadAsNumber } from '../../src/wire/records/rules';
import { routes } from '../route';
import { memberOf, spaceOf } from '../school/members';

class SectionQueryDto {
  @ReadAsNumber() @IsNumber() spaceId!: number;
}

/** The parts of a space's coursework. */
export const section = routes({
  'GET /v1/sections': ({ state, me, query }) => {
    const space = spaceOf(state, query(SectionQueryDto).spaceId);
    memberOf(space, me);
    return space.sections.map((one) => ({ ...one, contents: [] }));
  },
});
