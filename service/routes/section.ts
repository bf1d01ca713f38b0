import {
  SectionDeleteOthersContentsError,
  SectionDeleteOthersHiddenContentsError,
  SectionNotFound,
} from '../../src/wire/errorCodes';
import { PolicyValue } from '../../src/wire/limits';
import { IsNumber, IsString, MaxLength, ReadAsNumber } from '../../src/wire/records/rules';
import { refuse } from '../refusal';
import { routes } from '../route';
import { findContents, spaceWithSection, writtenSpace } from '../school/contents';
import { isAdmin, memberOf, spaceOf } from '../school/members';
import { type Account, newId, type State } from '../state';
import { contentRecord } from '../views/contents';

class SectionQueryDto {
  @ReadAsNumber() spaceId!: number;
}
class TitleDto {
  @IsString() @MaxLength(PolicyValue.SECTION_NAME_MAX_LENGTH) title!: string;
}
class SectionCreateDto extends TitleDto {
  @IsNumber() spaceId!: number;
}
class IndexDto {
  @IsNumber() index!: number;
}

function sectionOf(state: State, me: Account, id: number) {
  const home = spaceWithSection(state, id);
  if (!home) return refuse(404, SectionNotFound);
  const space = writtenSpace(state, home.id, me);
  return { space, section: space.sections.find((section) => section.id === id)! };
}

/** With the contents of others a section goes only at an administrator's hand. */
function refuseWithContentsOfOthers(state: State, me: Account, id: number) {
  const { space } = sectionOf(state, me, id);
  const others = state.contents.filter(({ sectionId, lecturerId }) => sectionId === id && lecturerId !== me.id);
  if (others.length === 0 || isAdmin(state, space, me)) return;
  const areVisible = others.every(({ isVisibleForParticipants }) => isVisibleForParticipants);
  refuse(403, areVisible ? SectionDeleteOthersContentsError : SectionDeleteOthersHiddenContentsError);
}

/** The parts of a space's coursework. */
export const section = routes({
  'GET /v1/sections': ({ state, me, now, query }) => {
    const space = spaceOf(state, query(SectionQueryDto).spaceId);
    memberOf(space, me);
    return space.sections.map(({ id, title }, sectionIndex) => ({
      id,
      title,
      sectionIndex,
      contents: findContents(state, me, now, { sectionId: id }).map((content) =>
        contentRecord(state, content, me, now),
      ),
    }));
  },
  'POST /v1/sections': ({ state, me, body }) => {
    const { spaceId, title } = body(SectionCreateDto);
    const created = { id: newId(state), title };
    writtenSpace(state, spaceId, me).sections.push(created);
    return created;
  },
  'PATCH /v1/sections/:id': ({ state, me, ids, body }) => {
    sectionOf(state, me, ids.id).section.title = body(TitleDto).title;
  },
  'POST /v1/sections/:id/transition': ({ state, me, ids, body }) => {
    const { space, section: moved } = sectionOf(state, me, ids.id);
    space.sections = space.sections.filter((other) => other !== moved).toSpliced(body(IndexDto).index, 0, moved);
  },
  'GET /v1/sections/:id/deletable': ({ state, me, ids }) => {
    refuseWithContentsOfOthers(state, me, ids.id);
    return { isDeletable: true };
  },
  'DELETE /v1/sections/:id': ({ state, me, ids }) => {
    refuseWithContentsOfOthers(state, me, ids.id);
    const { space, section: gone } = sectionOf(state, me, ids.id);
    space.sections = space.sections.filter((other) => other !== gone);
    state.contents = state.contents.filter(({ sectionId }) => sectionId !== gone.id);
  },
});
