import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { ApiModule } from '../../../../api';
import { inBackground, orDone } from '../../../../api/failures';
import { useNewest } from '../../../../components/core/useNewest';
import { useOneAtATime } from '../../../../services/loading/useOneAtATime';
import { navigate } from '../../../../services/navigation/QuorvelNavigationModule';
import { openAddress } from '../../../../services/openAddress';
import { ask } from '../../../../services/overlays/ask';
import { orTell, tell } from '../../../../services/overlays/tell';
import { refreshSections, shownSection, showSection } from '../../../../services/spaces/sections';
import { mayReplace, rebase } from '../../../../services/writing/rebase';
import { useUnsent } from '../../../../services/writing/unsent';
import { createRefused, useGivenBack } from '../../../../services/writing/useGivenBack';
import { StateAtoms, store } from '../../../../state';
import { LectureStatus, LectureType } from '../../../../wire/contents';
import { ContentNotFound, SectionNotFound } from '../../../../wire/errorCodes';
import type { ContentDetailDto } from '../../../../wire/records/contentDetails';
import { contentBody } from './contentBody';
import { creationOf, type Creation } from './creation';
import { draftOf, newDraft, type Draft } from './draft';

const { Content } = ApiModule;
const { SpacesAtom } = StateAtoms;

/** What somebody else may have deleted while this was written. */
const excuses = {
  [ContentNotFound.code]: 'toast_message_warning_deleted_content',
  [SectionNotFound.code]: 'F010_040_text_select_section',
} as const;

export const openSpaceId = () => store.get(SpacesAtom.selectedSpace)?.id ?? 0;

/** A new meeting whose time has come is waiting for its host. */
function startIfDue(content: ContentDetailDto) {
  if (content.contentType !== LectureType.ZoomExternal || content.status !== LectureStatus.Delaying) return;
  const address = content.provider?.startUrl;
  // Another app opens only after the space is back on the screen.
  if (address) setTimeout(() => void openAddress(address), 300);
}

interface Written {
  draft: Draft;
  /** What went out without an answer is still known when it is taken up again. */
  post: Creation;
}
const refusedDrafts = createRefused<Written>();

function begin(kind: LectureType, spaceId: number, content?: ContentDetailDto): Written {
  const [sectionId, now] = [shownSection(store.get(SpacesAtom.sections))?.id ?? 0, new Date()];
  const draft = content ? draftOf(content, sectionId, now) : newDraft(sectionId, now);
  return { draft, post: creationOf(kind, spaceId) };
}

/** What is written of a content, and its way to the service: as a new one where there is none, then as changes of it. */
export function useEditing(kind: LectureType, existing?: ContentDetailDto) {
  const [spaceId] = useState(openSpaceId);
  const [start] = useState(() => begin(kind, spaceId, existing));
  const place = existing ? `content ${existing.id}` : `new ${kind} in ${spaceId}`;
  const { form, setForm, formByNow, giveBack, key } = useGivenBack(refusedDrafts(place), start);
  const { draft: written, post } = form;
  const [contentId, setContentId] = useState(existing?.id);
  const { run, running } = useOneAtATime<'save' | 'delete'>();
  const [saved, setSaved] = useState(start.draft);
  const close = useUnsent(written !== saved && running !== 'save');
  const { isFocused } = useNavigation();
  /** Whoever has gone on to another space meanwhile stays there: it has no such section. */
  const isSpaceOpen = () => openSpaceId() === spaceId;

  const create = async (draft: Draft) => {
    const content = await post(await contentBody(draft, kind));
    setContentId(content.id);
    setSaved(draft);
    tell('F010_010_toast_content_added', 'complete');
    startIfDue(content);
    if (!isSpaceOpen()) return;
    showSection(draft.sectionId);
    // Large files take their time: who has written on meanwhile, or still writes the description, saves that too.
    if (formByNow().draft !== draft || !isFocused()) return;
    // Under the editor lies the choice of a kind.
    close();
    navigate('LocalNavigationBar');
  };
  const update = async (id: number, draft: Draft) => {
    const [next, opened] = await Promise.all([contentBody(draft, kind), contentBody(saved, kind)]);
    const { data: content } = (await Content.GET_content_detail(spaceId, id)).data;
    const latest = await contentBody(draftOf(content, draft.sectionId, new Date()), kind);
    if (!(await mayReplace(next.description, opened.description, latest.description))) return giveBack();
    await Content.PATCH_update_content(id, rebase(next, opened, latest));
    setSaved(draft);
    tell('F010_010_toast_content_edited', 'complete');
    if (isSpaceOpen()) showSection(draft.sectionId);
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
    if (isSpaceOpen()) showSection(sectionId);
    tell('F010_010_toast_content_deleted', 'complete');
  };

  const send = async () => {
    const sent = contentId ? update(contentId, written) : create(written);
    if (await orTell(sent, excuses, 'warning')) return;
    giveBack();
    // Another section can only be chosen from those that are there.
    inBackground(refreshSections(spaceId));
  };
  const save = useNewest(() => run(send, 'save'));
  return {
    draft: written,
    edit: (changed: Partial<Draft>) => setForm((now) => ({ ...now, draft: { ...now.draft, ...changed } })),
    key,
    /** Missing until the content is created. */
    contentId,
    isSaving: running === 'save',
    save,
    remove: () => run(async () => contentId && remove(contentId, written.sectionId), 'delete'),
  };
}
