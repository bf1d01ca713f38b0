import { nameOfTag } from '../../../../services/text/names';
import { createForms, useFields } from '../../../../services/writing/useForm';
import type { CategoryResponseDto } from '../../../../wire/records/categories';
import { addTag, renameTag } from './manageTags';

interface Names {
  added: string | null;
  renamed: { tag: CategoryResponseDto; name: string } | null;
}
const none: Names = { added: null, renamed: null };
const names = createForms<Names>();

/** The names that are being written: of a new tag, of one that is there, or of both. */
export function useTagNames(spaceId: number, reload: () => Promise<void>) {
  const { fields, edit } = useFields(none, names(`space ${spaceId}`));
  const { added, renamed } = fields;

  // A name stays in its field until the service has taken it. It may have been taken though nobody heard of it.
  const add = async () => {
    const name = added?.trim();
    if (!name || (await addTag(spaceId, name))) return edit({ added: null });
    // Who has left meanwhile finds it here.
    edit({ added });
    return reload();
  };
  const rename = async () => {
    if (!renamed) return;
    const { tag } = renamed;
    const name = renamed.name.trim();
    if (name && !(await renameTag(spaceId, tag, name))) return reload();
    // Meanwhile another tag may have been taken up.
    edit((now) => (now.renamed && now.renamed.tag !== tag ? {} : { renamed: null }));
  };
  return {
    added,
    setAdded: (text: string | null) => edit({ added: text }),
    add,
    renamed: renamed?.tag,
    startRenaming: (tag: CategoryResponseDto) => edit({ renamed: { tag, name: nameOfTag(tag) } }),
    setNewName: (name: string) => edit((now) => ({ renamed: now.renamed && { ...now.renamed, name } })),
    rename,
    /** What is typed goes. */
    drop: () => edit(none),
  };
}
