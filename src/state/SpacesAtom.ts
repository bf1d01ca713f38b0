import { ApiModule } from '../api';
import { inBackground, reportMistake } from '../api/failures';
import type { PostFilter } from '../wire/posts';
import type { AttachmentDto } from '../wire/records/attachments';
import type { PostResponseCommon } from '../wire/records/posts';
import type { SectionDto } from '../wire/records/sections';
import type { ShortcutDto } from '../wire/records/shortcuts';
import type { CourseUpdateDto } from '../wire/records/spaceBodies';
import type { SpaceDetailDto, SpaceSummaryDto } from '../wire/records/spaces';
import type { FeedbackPermission } from '../wire/spaces';
import { InstitutesAtom, someOrNone, sortInvitations } from './InstitutesAtom';
import { keyedAtom } from './keyedAtom';
import { amend, upToDate } from './loaded';
import { reuse } from './reuse';
import { store } from './store';

export interface SpaceSections {
  selectedSectionId: number | null;
  sections: SectionDto[] | null;
}

/** A file that was picked on the phone, or one that is stored with the post that is edited. */
export interface ComposerAttachment extends AttachmentDto {
  name?: string;
  content_type?: string;
}

/** What the fields and options of the composer say; also the draft that it keeps. */
export interface ComposerForm {
  title: string;
  /** Plain text. */
  content: string;
  tagNames: string[];
  attachments: ComposerAttachment[];
  /** It stands under a nickname. */
  isAnonymous: boolean;
  isPinned: boolean;
  isEmergency: boolean;
  isQuestion: boolean;
  isFeedback: boolean;
  isAnonymousFeedback: boolean;
  /** Who sees the rooms of a feedback post. */
  permission: FeedbackPermission | null;
}

export const SpacesAtom = {
  /** The spaces of the chosen organisation. */
  state: keyedAtom<SpaceSummaryDto[] | null>('spacesAtom', null),
  /** The open space; its tabs show it. */
  selectedSpace: keyedAtom<SpaceSummaryDto | null>('selectedSpace', null),
  selectedSpaceInfo: keyedAtom<SpaceDetailDto | null>('selectedSpaceInfo', null),
  shortcuts: keyedAtom<ShortcutDto[] | null>('shortcuts', null),
  /** Writing 0 and then an id into `selectedSectionId` makes the coursework tab load its list again. */
  sections: keyedAtom<SpaceSections>('sections', { selectedSectionId: null, sections: null }),
  /** The post composer's saved draft. */
  continueWriting: keyedAtom<ComposerForm | null>('continueWriting', null),
  editWriting: keyedAtom<PostResponseCommon | null>('editWriting', null),
  isEditWriting: keyedAtom('isEditWriting', false),
  /** Ids of the tags that filter the community list. */
  selectedTagFilter: keyedAtom<number[]>('selectedTagFilter', []),
  writingModalVisible: keyedAtom('writingModalVisible', false),
  selectedPostFilter: keyedAtom<PostFilter>('selectedPostFilter', 'all'),

  async patchSpaceInfo(spaceId: number, body: CourseUpdateDto) {
    const { data } = await ApiModule.Course.PATCH_course(spaceId, body);
    // By now another space or organisation may be open.
    amend(SpacesAtom.selectedSpaceInfo, (open) => (open.id === spaceId ? data : open));
    if (InstitutesAtom.chosenId() === data.institute.id) inBackground(SpacesAtom.refreshSpaceList(data.institute.id));
    return data;
  },

  load: (instituteId: number) =>
    upToDate(SpacesAtom.state, async () => (await ApiModule.Institute.GET_institutes_spaces(instituteId)).data),

  async refreshSpaceList(instituteId: number) {
    const next = await SpacesAtom.load(instituteId);
    if ((InstitutesAtom.chosenId() ?? instituteId) !== instituteId) return;
    store.set(SpacesAtom.state, (spaces) => reuse(spaces, next));
  },

  /** Loads the invitations of the user, split by the organisation that is chosen then; a failure leaves the old ones. */
  async getSpacesInvitation() {
    if (!InstitutesAtom.chosenId()) return;
    const load = async () =>
      sortInvitations((await ApiModule.Space.GET_space_invitation()).data ?? [], InstitutesAtom.chosenId());
    const invited = await upToDate(InstitutesAtom.invitedSpacesAtom, load).catch(reportMistake);
    if (invited) store.set(InstitutesAtom.invitedSpacesAtom, someOrNone(invited));
  },
};
