import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { ApiModule } from '../../../../api';
import { isRefusal, refusalOf, reportMistake } from '../../../../api/failures';
import type { TextKey } from '../../../../i18n';
import type { SendOnce } from '../../../../services/loading/sendOnce';
import { useOneAtATime } from '../../../../services/loading/useOneAtATime';
import { useBackgroundSource } from '../../../../services/loading/useSource';
import { setOut } from '../../../../services/navigation/setOut';
import { tell } from '../../../../services/overlays/tell';
import { isDeletedPost } from '../../../../services/posts/isDeletedPost';
import { openPost } from '../../../../services/posts/openPost';
import { useBackgroundSpaceRecord } from '../../../../services/spaces/useSpaceRecord';
import { StateAtoms, store, useAtomValue } from '../../../../state';
import type { ComposerForm } from '../../../../state/SpacesAtom';
import { SpaceExceptionCode } from '../../../../wire/exceptionCodes';
import type { PostResponseCommon } from '../../../../wire/records/posts';
import { learnTags } from '../tags/tags';
import { emptyForm, formOf, hasWords, takenUp } from './form';
import { changePost, createPost, loadOwnPost } from './sendPost';
import { showGoneTags } from './showGoneTags';

const { SpacesAtom } = StateAtoms;

export interface ComposerProps {
  spaceId: number;
  /** Starts from the saved draft. */
  isContinueWriting: boolean;
  /** Outlives the sheet, as drafts do. */
  sendOnce: SendOnce<PostResponseCommon>;
}

type FormChange = Partial<ComposerForm> | ((before: ComposerForm) => Partial<ComposerForm>);

/** What is said when a post was not sent. */
function excuseFor(error: unknown, isEdit: boolean): TextKey {
  if (isRefusal(error, SpaceExceptionCode.CanNotWriteToSpace)) return 'toast_message_inactive_space';
  return isEdit && isDeletedPost(error) ? 'toast_error_deleted_post' : 'toast_error_post_fail';
}

/** What is written: a new post, a draft that is taken up, or a post that is edited. */
export function useComposer({ spaceId, isContinueWriting, sendOnce }: ComposerProps) {
  const isAdmin = useAtomValue(SpacesAtom.selectedSpace)?.isAdmin ?? false;
  // Tags come and go.
  useBackgroundSpaceRecord(spaceId);
  const [edited] = useState(() => (store.get(SpacesAtom.isEditWriting) ? store.get(SpacesAtom.editWriting) : null));
  /** What is kept while this is written. Whatever takes its place later is newer. */
  const kept = useRef(store.get(SpacesAtom.continueWriting));
  const isKeptAsBefore = () => store.get(SpacesAtom.continueWriting) === kept.current;
  const [draft] = useState(() => (isContinueWriting ? store.get(SpacesAtom.continueWriting) : null));
  const [opened] = useState(() => {
    if (edited) return formOf(edited);
    return draft ? takenUp(draft, isAdmin) : emptyForm;
  });
  const [form, setForm] = useState(opened);
  const change = (changes: FormChange) =>
    setForm((before) => ({ ...before, ...(typeof changes === 'function' ? changes(before) : changes) }));

  const [isAnonymous, setAnonymous] = useState(Boolean(edited?.nickname));
  const nickname = useBackgroundSource({
    of: edited || isAdmin ? null : [isAnonymous],
    load: async () => (await ApiModule.Space.GET_nickname()).data.data,
  });
  const ownPost = useBackgroundSource({ of: edited ? null : [spaceId], load: () => loadOwnPost(spaceId) });

  /** Of a sheet that has been closed. What it still sends touches no newer one. */
  const isClosed = useRef(false);
  const close = () => {
    isClosed.current = true;
    store.set(SpacesAtom.writingModalVisible, false);
    store.set(SpacesAtom.editWriting, null);
    store.set(SpacesAtom.isEditWriting, false);
  };
  const saveDraft = () => store.set(SpacesAtom.continueWriting, form);
  const dropDraft = () => {
    if (!draft || !isKeptAsBefore()) return;
    kept.current = null;
    store.set(SpacesAtom.continueWriting, null);
  };

  const { run, isBusy: isSending } = useOneAtATime();
  const deliver = async () => {
    const isLatest = setOut();
    // Whoever writes on before the answer is not offered it again.
    dropDraft();
    const sending = edited
      ? changePost(spaceId, edited, form)
      : createPost(spaceId, form, { isAnonymous, nickname: nickname.data, ownPost: ownPost.data, sendOnce });
    const post = await sending;
    if (!post) return;
    learnTags(spaceId, post.tags);
    if (!isClosed.current) {
      close();
      store.set(SpacesAtom.selectedTagFilter, []);
    }
    // Whoever reads or writes something else by now stays there.
    const isWriting = store.get(SpacesAtom.writingModalVisible);
    if (isLatest() && !isWriting && store.get(SpacesAtom.selectedSpace)?.id === spaceId) openPost(post);
    tell(edited ? 'toast_compete_edit_post_end' : 'toast_complete_write_post', 'complete');
  };
  const fail = (error: unknown) => {
    const goneTags = refusalOf(error)?.data.data;
    if (Array.isArray(goneTags) && !isClosed.current) return showGoneTags(goneTags);
    tell(excuseFor(error, edited !== null), 'error');
    reportMistake(error);
    if (isClosed.current && !edited && isKeptAsBefore()) saveDraft();
  };

  /** Somebody was led away from it. */
  const end = useEffectEvent(() => {
    if (!isClosed.current && !isSending && !edited && hasWords(form)) saveDraft();
    isClosed.current = true;
  });
  useEffect(() => () => end(), []);

  return {
    form,
    change,
    edited,
    isAdmin,
    isAnonymous,
    setAnonymous,
    nickname: edited?.nickname ?? nickname.data,
    isSending,
    // The second tap of a nervous finger may come when the post has gone out already.
    submit: () => void run(async () => isClosed.current || deliver().catch(fail)),
    /** A new post on its way needs the sheet no longer: one that fails becomes the draft. */
    isUnsent: Boolean(edited) || (hasWords(form) && !isSending),
    close,
    saveDraft,
    dropDraft,
  };
}

export type Composer = ReturnType<typeof useComposer>;
