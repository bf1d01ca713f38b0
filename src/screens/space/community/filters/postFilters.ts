import { NeutralColor, SubColor, type IconName } from '../../../../components/QuorvelDesign';
import type { TextKey } from '../../../../i18n';
import type { PostFilter } from '../../../../wire/posts';

interface Look {
  text: TextKey;
  icon: IconName;
  /** Ground and letters of the chip. */
  colors: readonly [string, `#${string}`];
}

const white = NeutralColor['neutral-100'];
const grey = [NeutralColor['neutral-80'], NeutralColor['neutral-0']] as const;

export const postFilters: Record<PostFilter, Look> = {
  all: { text: 'transparentBar_title_all_posts', icon: 'bubbleWithTwoLines', colors: grey },
  pinned: { text: 'chip_text_pinned', icon: 'bubbleWithPin', colors: [SubColor['sub-magenta'], white] },
  question: { text: 'chip_text_question', icon: 'bubbleWithQuestionMark', colors: [SubColor['sub-purple'], white] },
  feedback: { text: 'chip_text_feedback', icon: 'twoBubbles', colors: [SubColor['sub-peach'], white] },
  'my-post': { text: 'chip_text_my_post', icon: 'bubbleWithPencil', colors: grey },
  reaction: { text: 'chip_text_reaction', icon: 'bubbleWithSmile', colors: grey },
  top: { text: 'chip_text_top', icon: 'bubbleWithCrown', colors: grey },
  unresolved: { text: 'chip_text_unsolve', icon: 'bubbleWithQuestionMarkDot', colors: grey },
  unread: { text: 'chip_text_unread', icon: 'chat', colors: grey },
};

/** As the sheet offers them. */
export const filterSections: readonly PostFilter[][] = [
  ['all', 'pinned', 'question', 'feedback'],
  ['my-post', 'reaction', 'top', 'unresolved', 'unread'],
];

/** These narrow the list quietly: its rows stand until the answer. */
export const isQuiet = (filter: PostFilter) => ['reaction', 'top', 'unresolved', 'unread'].includes(filter);
