import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { ApiModule } from '../../../../api';
import { inBackground, orDone } from '../../../../api/failures';
import { FileHelper } from '../../../../services/files/FileHelper';
import { useOneAtATime } from '../../../../services/loading/useOneAtATime';
import { meetingOf } from '../../../../services/meetingOf';
import { navigate } from '../../../../services/navigation/QuorvelNavigationModule';
import { openAddress } from '../../../../services/openAddress';
import { ask } from '../../../../services/overlays/ask';
import { answerOrTell, orTell, tell } from '../../../../services/overlays/tell';
import { amendContent, noteSaved } from '../../../../services/spaces/contentList';
import { refreshSections, shownSection, showSection } from '../../../../services/spaces/sections';
import { rebase } from '../../../../services/writing/rebase';
import { createForms, createNewForms, useForm } from '../../../../services/writing/useForm';
import { StateAtoms, store } from '../../../../state';
import { LectureStatus, LectureType } from '../../../../wire/contents';
import { ContentNotFound, SectionNotFound } from '../../../../wire/errorCodes';
import type { ContentDetailDto } from '../../../../wire/records/contentDetails';
import { contentBody } from './contentBody';
import { createContent } from './creation';
import { draftOf, newDraft, type Draft } from './draft';
import { opensForNobody } from './schedule';

const { Content } = ApiModule;
const { SpacesAtom } = StateAtoms;

/** What somebody else may have deleted while this was written. */
const excuses = {
  [ContentNotFound.code]: 'toast_message_warning_deleted_content',
  [SectionNotFound.code]: 'section_gone',
} as const;

export const openSpaceId = () => store.get(SpacesAtom.selectedSpace)?.id ?? 0;

/** A new meeting whose time has come is waiting for its host. */
function startIfDue(content: ContentDetailDto) {
  const address = meetingOf(content)?.startUrl;
  // Another app opens only after the space is back on the screen.
  if (address && content.status === LectureStatus.Delaying) setTimeout(() => void openAddress(address), 300);
}

function begin(content?: ContentDetailDto): Draft {
  const [sectionId, now] = [shownSection(store.get(SpacesAtom.sections))?.id ?? 0, new Date()];
  return content ? draftOf(content, sectionId, now) : newDraft(sectionId, now);
}

const drafts = createForms<Draft>();
const newDrafts = createNewForms<Draft>();

/** What is written of a content, and its way to the service: as a new one where there is none, then as changes of it. */
export function useEditing(kind: LectureType, existing?: ContentDetailDto) {
  const [spaceId] = useState(openSpaceId);
  const [start] = useState(() => begin(existing));
  const [place] = useState(() => (existing ? drafts(`content ${existing.id}`) : newDrafts(`${kind} in ${spaceId}`)()));
  const { fields, edit, save, isBusy, close } = useForm(start, place);
  const { id: contentId } = fields;
  const { run } = useOneAtATime();
  const { isFocused } = useNavigation();
  /** Whoever has gone on to another space meanwhile stays there: it has no such section. */
  const isSpaceOpen = () => openSpaceId() === spaceId;

  const create = async (draft: Draft) => {
    const content = await createContent(kind, spaceId, draft);
    // What is written on belongs to this one, also when it is refused later.
    drafts(`content ${content.id}`, place);
    noteSaved(content);
    tell('F010_010_toast_content_added', 'complete');
    startIfDue(content);
    return { ...draft, id: content.id };
  };
  const update = async (id: number, draft: Draft, before: readonly Draft[]) => {
    const bodyOf = (one: Draft) => contentBody(one, kind);
    // New files take their time, in which somebody else may change the content.
    const written = await bodyOf(draft);
    const { data: content } = (await Content.GET_content_detail(spaceId, id)).data;
    const latest = await bodyOf(draftOf(content, 0, new Date()));
    const known = before.filter(({ description }) =>
      FileHelper.areStored([description?.images ?? [], description?.documents ?? []].flat()),
    );
    const body = await rebase(written, await Promise.all(known.map(bodyOf)), latest);
    await Content.PATCH_update_content(id, {
      ...body,
      // Where the service doesn't say in which section it is, it stays there unless another one was chosen.
      sectionId: body.sectionId || undefined,
      // What is left out stays: what was taken out is sent as empty.
      attachments: body.attachments ?? (latest.attachments && []),
      reservedAt: body.reservedAt ?? (latest.reservedAt && null),
    });
    noteSaved({ id, title: draft.title });
    tell('F010_010_toast_content_edited', 'complete');
    return draft;
  };
  const remove = async (id: number, sectionId: number) => {
    const isWanted = await ask({
      title: 'F010_alert_title_delete_content',
      text: 'F010_alert_description_delete_content',
      action: 'Word_Delete',
      isDanger: true,
    });
    if (!isWanted || !(await orTell(orDone(Content.DELETE_delete_content(id))))) return;
    close();
    amendContent(id, () => null);
    if (isSpaceOpen()) showSection(sectionId);
    tell('F010_010_toast_content_deleted', 'complete');
  };

  const send = async (draft: Draft, before: readonly Draft[]) => {
    const sending = draft.id ? update(draft.id, draft, before) : create(draft);
    const saved = await answerOrTell(sending, excuses, 'warning');
    if (!isSpaceOpen()) return saved;
    // Whoever reads on meanwhile stays where they are.
    if (saved && isFocused()) showSection(draft.sectionId);
    // Another section can only be chosen from those that are there.
    if (!saved) inBackground(refreshSections(spaceId));
    return saved;
  };
  const goOn = () => {
    // Large files take their time: who still writes the description saves that too.
    if (contentId || !isSpaceOpen() || !isFocused()) return;
    // Under the editor lies the choice of a kind.
    close();
    navigate('LocalNavigationBar');
  };
  return {
    draft: fields,
    edit,
    /** Missing until the content is created. */
    contentId,
    isSaving: isBusy,
    save: () => {
      const isMeeting = kind === LectureType.ZoomExternal;
      if (opensForNobody(fields, isMeeting, new Date())) tell('F030_010_text_set_start_time_sub', 'warning');
      else save(send, goOn);
    },
    remove: () => run(async () => contentId && remove(contentId, fields.sectionId)),
  };
}
