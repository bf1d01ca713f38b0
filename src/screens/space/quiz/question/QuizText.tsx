import { StyleSheet, View } from 'react-native';

import type { SubtitleText2 } from '../../../../components/LightDesign';
import { CodeBlock } from '../../../../components/QuorvelDesign';
import { NewImageBubble } from '../../../../components/shared/images/NewImageBubble';
import { Formula } from '../../../../platform/formula';
import { getDataFromQuill } from '../../../../services/text/richText';
import type { AttachmentDto } from '../../../../wire/records/attachments';
import type { QuillDeltaText } from '../../../../wire/records/richText';

interface Props {
  text: QuillDeltaText;
  /** Stands for a text without words and formulas. */
  instead?: string;
  /** Draws the words. */
  as: typeof SubtitleText2;
  bold?: 'semi-bold';
  pictures?: readonly AttachmentDto[] | null;
  /** How large they are. */
  pictureType?: 'post' | 'chat';
}

/** What somebody wrote for a quiz: words, formulas, code and pictures. */
export function QuizText({ text, instead = '', as: Words, bold, pictures, pictureType = 'chat' }: Props) {
  const { plainTexts, linkedWords, formulaTexts, codeTexts } = getDataFromQuill(text);
  const words = plainTexts.trim() || (formulaTexts.length > 0 ? '' : instead);
  return (
    <View style={styles.column}>
      <Words color="primary" bold={bold} turnOnHyperLink linkedWords={linkedWords}>
        {words}
      </Words>
      {formulaTexts.map((tex, index) => (
        <Formula key={index} tex={tex} />
      ))}
      {codeTexts ? <CodeBlock codeString={codeTexts} /> : null}
      {pictures && pictures.length > 0 ? (
        <NewImageBubble dataSource={{ attachments: pictures, type: pictureType }} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 16 } });
