import { ApiModule } from '../../../../api';
import { FileHelper } from '../../../../services/FileHelper';
import { editRichText } from '../../../../services/text/editRichText';
import { toRichText } from '../../../../services/text/toRichText';
import type { ComposerForm } from '../../../../state/SpacesAtom';
import type { AnonymousNickname } from '../../../../wire/records/authors';
import type { PostResponseCommon } from '../../../../wire/records/posts';

const { Space } = ApiModule;

const isPicture = ({ url }: { url: string }) => FileHelper.imageAttachmentValidator(url);

/** Pictures first, then the other files. */
const upload = (attachments: ComposerForm['attachments']) =>
  FileHelper.uploadAttachments([...attachments].sort((a, b) => Number(isPicture(b)) - Number(isPicture(a))));

/** An anonymous post needs its nickname: without one it doesn't go out. */
const nicknameFor = async (known: AnonymousNickname | undefined) => known ?? (await Space.GET_nickname()).data.data;

interface Anonymity {
  isAnonymous: boolean;
  nickname: AnonymousNickname | undefined;
}

export async function createPost(spaceId: number, form: ComposerForm, { isAnonymous, nickname }: Anonymity) {
  const nicknameId = isAnonymous ? (await nicknameFor(nickname)).id : null;
  const attachments = await upload(form.attachments);
  const content = toRichText(form.content);
  const body = { ...form, content, attachments, videos: [], nicknameId };
  return (await Space.POST_spaces_posts(spaceId, body)).data.data;
}

/** Only the words, tags and files can be edited; all else goes back as it came. */
export async function changePost(spaceId: number, post: PostResponseCommon, form: ComposerForm) {
  const { title, tagNames, isPinned } = form;
  const attachments = await upload(form.attachments);
  const content = editRichText(post.content, form.content);
  const body = { title, content, tagNames, attachments, videos: post.videos, isPinned };
  return (await Space.PUT_spaces_posts(spaceId, post.id, body)).data.data;
}
