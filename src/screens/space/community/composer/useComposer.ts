import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { ApiModule } from '../../../../api';
import { isRefusal, reportMistake } from '../../../../api/failures';
import type { TextKey } from '../../../../i18n';
import { useBackgroundSource } from '../../../../services/loading/useSource';
import { beginNavigation } from '../../../../services/navigation/beginNavigation';
import { Declined, tell } from '../../../../services/overlays/tell';
import { isDeletedPost } from '../../../../services/posts/isDeletedPost';
import { openPost } from '../../../../services/posts/openPost';
import { afterOthers, amendPost, newestPost } from '../../../../services/posts/shownPosts';
import { useBackgroundSpaceRecord } from '../../../../services/spaces/useSpaceRecord';
import { useFields } from '../../../../services/writing/useForm';
import { StateAtoms, store, useAtomValue } from '../../../../state';
import type { ComposerForm } from '../../../../state/SpacesAtom';
import { SpaceExceptionCode } from '../../../../wire/exceptionCodes';
import { learnTags } from '../tags/tags';
import { edits, keepDraft, returnDraft } from './drafts';
import { asMember, emptyForm, formOf, hasWords, takenUp } from './form';
import { createPost, loadOwnPosts, rewritePost } from './sendPost';
import { showGoneTags } from './showGoneTags';

const { SpacesAtom } = StateAtoms;

export interface ComposerProps {
  spaceId: number;
  /** Starts from the saved draft. */
  isContinueWriting: boolean;
}

/** What is said when a post was not sent. */
function excuseFor(error: unknown, isEdit: boolean): TextKey {
  if (isRefusal(error, SpaceExceptionCode.CanNotWriteToSpace)) return 'toast_message_inactive_space';
  return isEdit && isDeletedPost(error) ? 'toast_error_deleted_post' : 'toast_error_post_fail';
}

/** The state of the composer, for a new post, a saved draft or an edit. */
export function useComposer({ spaceId, isContinueWriting }: ComposerProps) {
  const isAdmin = useAtomValue(SpacesAtom.selectedSpace)?.isAdmin ?? false;
  // Tags come and go.
  useBackgroundSpaceRecord(spaceId);
  const [draft] = useState(() => (isContinueWriting ? store.get(SpacesAtom.continueWriting) : null));
  const [edited] = useState(() => (store.get(SpacesAtom.isEditWriting) ? store.get(SpacesAtom.editWriting) : null));
  const [start] = useState(() => {
    if (edited) return formOf(edited);
    return draft ? takenUp(draft, isAdmin) : emptyForm;
  });
  const place = edited ? edits(`post ${edited.id}`) : undefined;
  const { fields, edit, save, isBusy: isSending } = useFields(start, place);
  /** Its writer may have stopped leading the space meanwhile: with options that no longer show it would be refused for ever. */
  const offered = (written: ComposerForm) => (isAdmin || edited ? written : asMember(written));
  const form = offered(fields);

  const nickname = useBackgroundSource({
    of: edited || isAdmin ? null : [form.isAnonymous],
    load: async () => (await ApiModule.Space.GET_nickname()).data.data,
  });

  // Whoever sends the post need not wait for them.
  const ownPosts = useBackgroundSource({ of: edited ? null : [spaceId], load: () => loadOwnPosts(spaceId) });

  /** This composer has closed. What it still sends must not close or change the next one. */
  const isClosed = useRef(false);
  const close = () => {
    isClosed.current = true;
    store.set(SpacesAtom.writingModalVisible, false);
    store.set(SpacesAtom.editWriting, null);
    store.set(SpacesAtom.isEditWriting, false);
  };
  const saveDraft = () =>
    save(async (written) => {
      keepDraft(written);
      if (!isClosed.current) close();
      return true;
    });
  const dropDraft = () => {
    // Whatever has taken its place is newer.
    if (store.get(SpacesAtom.continueWriting) === draft) store.set(SpacesAtom.continueWriting, null);
  };

  const deliver = async (written: ComposerForm, before: readonly ComposerForm[]) => {
    const isStillWanted = beginNavigation();
    // Whoever writes on before the answer is not offered it again.
    dropDraft();
    const post = await (edited
      ? afterOthers(edited.id, () => rewritePost(spaceId, edited, written, before))
      : createPost(spaceId, offered(written), nickname.data, ownPosts.data));
    learnTags(spaceId, post.tags);
    if (edited) amendPost(edited.id, () => post);
    else store.set(newestPost, post);
    // Whoever has closed it meanwhile reads or writes something else by now.
    if (!isClosed.current) {
      close();
      store.set(SpacesAtom.selectedTagFilter, []);
      if (isStillWanted()) openPost(post);
    }
    tell(edited ? 'toast_compete_edit_post_end' : 'toast_complete_write_post', 'complete');
    return written;
  };
  const explain = (error: unknown) => {
    if (error instanceof Declined || (!isClosed.current && showGoneTags(error))) return;
    tell(excuseFor(error, edited !== null), 'error');
    reportMistake(error);
  };
  const submit = () => {
    // The second tap of a nervous finger may come when the post has gone out already.
    if (isClosed.current) return;
    save(async (written, before) => {
      try {
        return await deliver(written, before);
      } catch (error) {
        explain(error);
        // What was refused behind its author's back comes to them again, as a draft.
        const isDraft = isClosed.current && !edited;
        if (isDraft) returnDraft(written);
        // Nobody can come back to the edit of a post that has gone.
        return isDraft || (isClosed.current && isDeletedPost(error));
      }
    });
  };

  const isNamed = isAdmin && draft?.isAnonymous;
  useEffect(() => {
    if (isNamed) tell('post_not_anonymous', 'warning');
  }, [isNamed]);

  /** Runs as the composer unmounts. A link may have led away from it: then what was written is kept as a draft. */
  const end = useEffectEvent(() => {
    if (!isClosed.current && !isSending && !edited && hasWords(form)) keepDraft(form);
    isClosed.current = true;
  });
  useEffect(() => () => end(), []);

  return {
    form,
    edit,
    edited,
    isAdmin,
    nickname: edited?.nickname ?? nickname.data,
    isSending,
    submit,
    /** False while the post is being sent, since the composer may be closed then. */
    isUnsent: !isSending && (edited !== null || hasWords(form)),
    close,
    saveDraft,
    dropDraft,
  };
}

export type Composer = ReturnType<typeof useComposer>;
