import { getDataFromQuill } from '../../../../services/text/richText';
import type { ComposerForm } from '../../../../state/SpacesAtom';
import { PostType } from '../../../../wire/posts';
import type { PostResponseCommon } from '../../../../wire/records/posts';
import { namesOf } from '../tags/tags';

const forAdmins = {
  isPinned: false,
  isEmergency: false,
  isFeedback: false,
  isAnonymousFeedback: false,
  permission: null,
} satisfies Partial<ComposerForm>;

export const emptyForm: ComposerForm = {
  ...forAdmins,
  title: '',
  content: '',
  tagNames: [],
  attachments: [],
  isAnonymous: false,
  isQuestion: false,
};

/** Without the options that only administrators have. */
export const asMember = (form: ComposerForm): ComposerForm => ({ ...form, ...forAdmins });

/** Without the options that its writer doesn't have in this space: the draft may come from another one. */
export const takenUp = (draft: ComposerForm, isAdmin: boolean): ComposerForm =>
  isAdmin ? { ...draft, isAnonymous: false } : asMember(draft);

export const formOf = (post: PostResponseCommon): ComposerForm => ({
  title: post.title ?? '',
  content: getDataFromQuill(post.content).plainTexts,
  tagNames: namesOf(post.tags),
  attachments: post.attachments,
  isAnonymous: Boolean(post.nickname),
  isPinned: Boolean(post.pinnedAt),
  isEmergency: post.isEmergency,
  isQuestion: post.type === PostType.Question,
  isFeedback: post.type === PostType.Feedback,
  isAnonymousFeedback: post.isAnonymousFeedback,
  permission: post.permission,
});

export const hasWords = ({ title, content }: ComposerForm) => title !== '' || content !== '';
