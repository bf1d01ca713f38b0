import { ApiModule } from '../../../../api';
import { documentsAmong, picturesAmong } from '../../../../services/files/fileFacts';
import { FileHelper } from '../../../../services/files/FileHelper';
import { sendUnderOneName } from '../../../../services/loading/sendOnce';
import { editRichText } from '../../../../services/text/editRichText';
import { getDataFromQuill } from '../../../../services/text/richText';
import { toRichText } from '../../../../services/text/toRichText';
import { rebase } from '../../../../services/writing/rebase';
import type { ComposerForm } from '../../../../state/SpacesAtom';
import type { AnonymousNickname } from '../../../../wire/records/authors';
import type { PostResponseCommon } from '../../../../wire/records/posts';
import { formOf } from './form';

const { Space } = ApiModule;

/** Pictures first, then the other files. */
const upload = ({ attachments, isAnonymous }: ComposerForm) =>
  FileHelper.uploadAttachments([...picturesAmong(attachments), ...documentsAmong(attachments)], { isAnonymous });

/** What this person has written last in a space, the newest first. */
export const loadOwnPosts = async (spaceId: number) =>
  (await Space.GET_space_posts(spaceId, null, { filter: 'my-post', limit: 10 })).data.data.list;

/** Two posts that give the same text here are taken for the same one. */
const said = ({ title, content, tagNames, attachments, ...kind }: ComposerForm) =>
  JSON.stringify([
    // The service takes off the blanks that keyboards put behind a word.
    title.trim(),
    getDataFromQuill(toRichText(content)).plainTexts,
    [...tagNames].sort(),
    [kind.isQuestion, kind.isFeedback, kind.isAnonymous],
    attachments.map(({ url }) => url),
  ]);

export async function createPost(
  spaceId: number,
  form: ComposerForm,
  nickname?: AnonymousNickname,
  ownPosts?: readonly PostResponseCommon[],
) {
  const { isAnonymous, ...fields } = form;
  // An anonymous post needs its nickname: without one it doesn't go out.
  const { id: nicknameId } = isAnonymous ? (nickname ?? (await Space.GET_nickname()).data.data) : { id: null };
  const [attachments, [newest]] = await Promise.all([upload(form), ownPosts ?? loadOwnPosts(spaceId)]);
  const body = { ...fields, content: toRichText(form.content), attachments, videos: [], nicknameId };
  const isIt = (post: PostResponseCommon) =>
    post.index > (newest?.index ?? 0) && said(formOf(post)) === said({ ...form, attachments });
  return sendUnderOneName(
    ['post', spaceId, fields],
    isAnonymous,
    async () => (await Space.POST_spaces_posts(spaceId, body)).data.data,
    async () => (await loadOwnPosts(spaceId)).find(isIt) ?? null,
  );
}

/** An edited post as it is sent: what the form doesn't know of stays as it was. */
const bodyOf = async (post: PostResponseCommon, form = formOf(post)) => ({
  title: form.title.trim(),
  content: form.content === formOf(post).content ? post.content : editRichText(post.content, form.content),
  tagNames: form.tagNames,
  attachments: await upload(form),
  videos: post.videos.map(({ id, videoId }) => ({ videoId: videoId ?? id })),
  isPinned: form.isPinned,
});

export async function rewritePost(
  spaceId: number,
  post: PostResponseCommon,
  form: ComposerForm,
  before: readonly ComposerForm[],
) {
  // New files take their time, in which somebody else may change the post.
  const written = await bodyOf(post, form);
  const latest = (await Space.GET_spaces_posts_detail(spaceId, post.index)).data.data;
  const known = await Promise.all(
    before.filter(({ attachments }) => FileHelper.areStored(attachments)).map((one) => bodyOf(post, one)),
  );
  const body = await rebase(written, known, await bodyOf(latest));
  const { data: answer } = (await Space.PUT_spaces_posts(spaceId, post.id, body)).data;
  // It need not tell the whole post.
  const { title, content, attachments } = body;
  return { ...latest, ...answer, title, content, attachments, tags: answer.tags ?? latest.tags, videos: latest.videos };
}
