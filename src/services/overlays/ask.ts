import type { TextKey } from '../../i18n';
import { RootViewManager } from './RootViewManager';

export interface Question {
  /** Without one the text alone is the question, as on the flat screens. */
  title?: TextKey;
  /** What follows from it. */
  text?: TextKey;
  /** What the text speaks of, such as a person's name. */
  values?: Record<string, string>;
  /** What to think of before, in a grey box. */
  bullets?: readonly TextKey[];
  /** What the button says that does it; some words are made of two texts. */
  action: TextKey | readonly TextKey[];
  isActionInCapitals?: boolean;
  cancel?: TextKey;
  /** What the cancel button does; nothing when the question is closed in another way. */
  onCancel?: () => void;
  /** The filled button is the one that leaves all as it is. */
  isCautious?: boolean;
  /** Something is lost by it: the button is red. */
  isDanger?: boolean;
}

/** Asks before something is done: true when the person wants it, false however else the question is closed. */
export const ask = (question: Question) =>
  new Promise<boolean>((answer) => RootViewManager.showRootView({ name: 'question', props: { ...question, answer } }));
