import { nameOfTag } from '../../../../services/text/names';
import { createForms, createNewForms, useFields } from '../../../../services/writing/useForm';
import type { CategoryResponseDto } from '../../../../wire/records/categories';
import { addTag, renameTag } from './manageTags';

const nothingAdded: { added: string | null } = { added: null };
const nothingRenamed: { renamed: { tag: CategoryResponseDto; name: string } | null } = { renamed: null };
const newNames = createNewForms<typeof nothingAdded>();
const otherNames = createForms<typeof nothingRenamed>();

/** The names that are being written: of a new tag, of one that is there, or of both. */
export function useTagNames(spaceId: number, reload: () => Promise<void>) {
  const place = `space ${spaceId}`;
  const adding = useFields(nothingAdded, newNames(place));
  const renaming = useFields(nothingRenamed, otherNames(place));
  const { added } = adding.fields;
  const { renamed } = renaming.fields;

  /** It may have been done though nobody heard of it, or somebody else may have deleted the tag. */
  const orReload = async (sending: Promise<boolean>) => {
    const isDone = await sending;
    if (!isDone) void reload();
    return isDone;
  };
  return {
    added,
    setAdded: (text: string | null) => adding.edit({ added: text }),
    add: (onDone: () => void) =>
      adding.save(async (written) => {
        const name = written.added?.trim();
        return !name || orReload(addTag(spaceId, name));
      }, onDone),
    renamed,
    startRenaming: (tag: CategoryResponseDto) => renaming.edit({ renamed: { tag, name: nameOfTag(tag) } }),
    setNewName: (name: string) => renaming.edit((now) => ({ renamed: now.renamed && { ...now.renamed, name } })),
    rename: () =>
      renaming.save(async (written) => {
        const name = written.renamed?.name.trim();
        return !written.renamed || !name || orReload(renameTag(spaceId, written.renamed.tag, name));
      }),
    isBusy: adding.isBusy || renaming.isBusy,
    /** What is typed goes. */
    drop: () => {
      adding.edit(nothingAdded);
      renaming.edit(nothingRenamed);
    },
  };
}
