import { StyleSheet, View } from 'react-native';

import { Formula } from '../../../platform/formula';
import { getDataFromQuill } from '../../../services/text/richText';
import { withFewBreaks } from '../../../services/text/withFewBreaks';
import { BodyText2 } from '../../LightDesign';
import { CodeBlock, NeutralColor } from '../../QuorvelDesign';

interface Props {
  content: string;
  isMine: boolean;
  /** How many lines of words are shown; all unless given. */
  lines?: number;
}

/** The words of a comment, its formulas and its code. */
export function CommentText({ content, isMine, lines }: Props) {
  const { plainTexts, linkedWords, formulaTexts, codeTexts } = getDataFromQuill(content);
  return (
    <>
      {plainTexts ? (
        <BodyText2
          color="primary"
          theme={isMine ? 'dark' : 'light'}
          numberOfLines={lines}
          turnOnHyperLink
          linkedWords={linkedWords}
        >
          {withFewBreaks(plainTexts)}
        </BodyText2>
      ) : null}
      {formulaTexts.length > 0 && (
        <View style={styles.formulas}>
          {formulaTexts.map((tex, index) => (
            <View key={index} style={styles.formula}>
              <Formula tex={tex} />
            </View>
          ))}
        </View>
      )}
      {codeTexts ? <CodeBlock codeString={codeTexts} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  formulas: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  formula: { maxWidth: '100%', padding: 8, borderRadius: 8, backgroundColor: NeutralColor['neutral-100'] },
});
