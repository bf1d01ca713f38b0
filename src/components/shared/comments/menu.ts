import { t, type TextKey } from '../../../i18n';
import { picture, type DrawingName } from '../../../pictures';
import { copyText } from '../../../platform/clipboard';
import { orTell, tell } from '../../../services/overlays/tell';
import { getDataFromQuill } from '../../../services/text/richText';
import type { MenuProps } from '../../QuorvelDesign';

/** Something that can be done with a comment. */
export const commentAction = (title: TextKey, src: DrawingName, onPress: () => void): MenuProps => ({
  title: { value: t(title) },
  icon: { src: picture(src) },
  onPress,
});

/** The words of a comment that holds nothing else. Copied or edited as plain text, others would lose formulas and code. */
export function plainWordsOf(content: string) {
  const { plainTexts, codeTexts, formulaTexts } = getDataFromQuill(content);
  return codeTexts || formulaTexts.length > 0 ? '' : plainTexts;
}

export async function copyComment(text: string, word: TextKey) {
  if (await orTell(copyText(text))) tell(word, 'complete');
}
