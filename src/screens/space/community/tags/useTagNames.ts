import { useState } from 'react';

import { nameOfTag } from '../../../../services/text/names';
import type { CategoryResponseDto } from '../../../../wire/records/categories';
import { addTag, renameTag } from './manageTags';

/** The names that are being written: of a new tag, of one that is there, or of both. */
export function useTagNames(spaceId: number, reload: () => Promise<void>) {
  const [added, setAdded] = useState<string | null>(null);
  const [renamed, setRenamed] = useState<{ tag: CategoryResponseDto; name: string } | null>(null);

  // A name stays in its field until the service has taken it. It may have been taken though nobody heard of it.
  const add = async () => {
    const name = added?.trim();
    if (name && !(await addTag(spaceId, name))) return reload();
    return setAdded(null);
  };
  const rename = async () => {
    if (!renamed) return;
    const { tag } = renamed;
    const name = renamed.name.trim();
    if (name && !(await renameTag(spaceId, tag, name))) return reload();
    // Meanwhile another tag may have been taken up.
    setRenamed((now) => (now && now.tag !== tag ? now : null));
  };
  return {
    added,
    setAdded,
    add,
    renamed: renamed?.tag,
    startRenaming: (tag: CategoryResponseDto) => setRenamed({ tag, name: nameOfTag(tag) }),
    setNewName: (name: string) => setRenamed((current) => current && { ...current, name }),
    rename,
    /** What is typed goes. */
    drop: () => {
      setAdded(null);
      setRenamed(null);
    },
  };
}
