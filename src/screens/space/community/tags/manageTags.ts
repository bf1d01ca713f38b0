import { ApiModule } from '../../../../api';
import { orDone } from '../../../../api/failures';
import { sendOnce } from '../../../../services/loading/sendOnce';
import { beginNavigation } from '../../../../services/navigation/beginNavigation';
import { ask } from '../../../../services/overlays/ask';
import { answerOrTell, orTell, tell } from '../../../../services/overlays/tell';
import { loadSpaceRecord } from '../../../../services/spaces/useSpaceRecord';
import { nameOfTag } from '../../../../services/text/names';
import type { CategoryResponseDto } from '../../../../wire/records/categories';
import { showReplaceDialog } from './showReplaceDialog';
import { changeTags, learnTags } from './tags';

const { Category, Space } = ApiModule;

const duplicate = { 'category/duplicate-name': 'toast_error_duplicate_name' } as const;

/** Each tells what the service refuses, and gives whether it was done. */
export async function addTag(spaceId: number, name: string) {
  const adding = sendOnce(
    ['tag', spaceId, name],
    async () => (await Category.POST_categories({ courseId: spaceId, translations: [{ name, language: 'ko' }] })).data,
    async () => (await loadSpaceRecord(spaceId)).categories?.find((tag) => nameOfTag(tag) === name) ?? null,
  );
  const added = await answerOrTell(adding, duplicate);
  if (added) learnTags(spaceId, [added]);
  return added !== undefined;
}

export async function renameTag(spaceId: number, { id }: CategoryResponseDto, name: string) {
  if (!(await orTell(Category.PATCH_categories({ name }, id), duplicate))) return false;
  changeTags(spaceId, (tags) =>
    tags.map((tag) =>
      tag.id === id ? { ...tag, translations: tag.translations.map(({ language }) => ({ language, name })) } : tag,
    ),
  );
  tell('toast_complete_tag_filter_edit', 'complete');
  return true;
}

/** Whether posts carry the tag; nothing when nobody knows. */
async function isInUse(spaceId: number, { id }: CategoryResponseDto) {
  const answer = await answerOrTell(Space.GET_space_posts_app(spaceId, null, { page: 0, limit: 20, tagIds: [id] }));
  return answer && answer.data.data.list.length > 0;
}

/** Deletes a tag. Posts that carry it get another one, which the person chooses. */
export async function deleteTag(spaceId: number, tag: CategoryResponseDto, others: readonly CategoryResponseDto[]) {
  const isStillWanted = beginNavigation();
  const isUsed = await isInUse(spaceId, tag);
  if (isUsed === undefined || !isStillWanted()) return;
  if (isUsed) {
    const successor = await showReplaceDialog(others);
    if (!successor) return;
    if (!(await orTell(Category.POST_categories_replace_and_delete({ from: tag.id, to: successor.id })))) return;
  } else {
    const isWanted = await ask({
      title: 'dialog_title_delete_tag',
      text: 'dialog_content_delete_tag',
      action: 'actionSheet_data_2_delete',
      isDanger: true,
    });
    if (!isWanted || !(await orTell(orDone(Category.DELETE_categories(tag.id))))) return;
  }
  changeTags(spaceId, (tags) => tags.filter(({ id }) => id !== tag.id));
  tell('toast_complete_delete_tag', 'complete');
}
