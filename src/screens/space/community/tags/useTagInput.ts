import { useState } from 'react';

import { t } from '../../../../i18n';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';
import { tell } from '../../../../services/overlays/tell';
import { PolicyValue } from '../../../../wire/limits';
import { searchNames } from './searchNames';
import { areKnown, namesOf, useTags } from './tags';

interface Wanted {
  /** The tags of the post. */
  tagNames: readonly string[];
  /** Quick taps come before the next drawing, so each builds on what the one before has left. */
  onChange: (change: (tagNames: string[]) => string[]) => void;
  /** May use names that the space has no tag of. */
  canCreate: boolean;
  /** Waits for the next tag when one has been added. */
  staysOpen?: boolean;
  onOpen?: () => void;
  onClose?: () => void;
}

/** New spaces have tags that begin with one, and nobody types it. */
const withoutEmoji = (name: string) => name.replace(/^[^\p{L}\p{N}]+/u, '');

/** The field in which tags are added to a post. */
export function useTagInput({ tagNames, onChange, canCreate, staysOpen, onOpen, onClose }: Wanted) {
  const [isOpen, setOpen] = useState(false);
  const [text, setText] = useState('');
  const [isMissed, setMissed] = useState(false);
  const tags = useTags();
  const names = namesOf(tags);
  const offered = names.filter((name) => !tagNames.includes(name));

  /** For who goes on in another field. */
  const leave = () => {
    setOpen(false);
    setText('');
  };
  const close = () => {
    leave();
    onClose?.();
  };
  /** Gives whether the post has it now. */
  const add = (name: string) => {
    const isFull = tagNames.length >= PolicyValue.TAG_MAX_SIZE;
    if (isFull || !staysOpen) close();
    else setText('');
    if (isFull) tell('toast_warning_text_tag_200', 'error');
    else onChange((names) => (names.includes(name) ? names : [...names, name]));
    return !isFull;
  };
  /** Takes the name that is typed; false when it can't be a tag of the post. */
  const submit = () => {
    const typed = text.trim();
    if (!typed) {
      close();
      return true;
    }
    // Who types the name of a tag that is there means that one. Phones begin with a capital letter by themselves.
    const isTyped = (name: string) => name.toLowerCase() === typed.toLowerCase();
    const name = names.find(isTyped) ?? names.find((one) => isTyped(withoutEmoji(one))) ?? typed;
    if (offered.includes(name) || (canCreate && !tagNames.includes(name))) return add(name);
    setText('');
    if (!canCreate) tell('toast_error_participant_create_tag', 'error');
    // In every language.
    else RootViewManager.showToastAlert({ type: 'error', message: '이미 추가된 태그입니다.' });
    return false;
  };
  return {
    tagNames,
    remove: (name: string) => onChange((names) => names.filter((other) => other !== name)),
    isOpen,
    open: () => {
      onOpen?.();
      setOpen(true);
    },
    close,
    leave,
    text,
    setText,
    suggestions: searchNames(offered, text),
    /** For when no tag fits. */
    hint: areKnown(tags) && t(canCreate ? 'menu_text_no_tag' : 'empty_text_keyword_search'),
    add,
    submit,
    /** Somebody wants to send without a tag. */
    isMissed,
    miss: () => {
      // The button that shakes may lie under a long post, and nobody hears it.
      tell('toast_error_select_tag_first', 'error');
      setMissed(true);
      setTimeout(() => setMissed(false), 900);
    },
  };
}

export type TagInput = ReturnType<typeof useTagInput>;
