import type { TextKey } from '../../i18n';
import { RootViewManager } from './RootViewManager';

export interface Question {
  /** Missing where `text` is the question, as on the screens in `FlatStyles`. */
  title?: TextKey;
  /** What follows from it. */
  text?: TextKey;
  /** What is filled into the text, such as a person's name. */
  values?: Record<string, string>;
  /** Warnings, in a grey box. */
  bullets?: readonly TextKey[];
  /** The text of the button for yes; some are joined from two texts. */
  action: TextKey | readonly TextKey[];
  isActionInCapitals?: boolean;
  cancel?: TextKey;
  /** Runs when the cancel button is pressed, not when the question is closed in another way. */
  onCancel?: () => void;
  /** The cancel button is the filled one. */
  isCautious?: boolean;
  /** Something is lost by it: the button is red. */
  isDanger?: boolean;
}

/** Shows a question. True for yes, false however else it is closed. */
export const ask = (question: Question) =>
  new Promise<boolean>((answer) => RootViewManager.showRootView({ name: 'question', props: { ...question, answer } }));
