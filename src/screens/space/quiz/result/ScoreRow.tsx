import { StyleSheet, View } from 'react-native';

import { CaptionText1, HeadingText4, Light, SubtitleText2 } from '../../../../components/LightDesign';
import { t, type TextKey } from '../../../../i18n';
import type { QuizSubmitResultReadDto } from '../../../../wire/records/quizzes';

/** The score, and how many answers were right; zeros for somebody who has not submitted. */
export const ScoreRow = ({ result }: { result: QuizSubmitResultReadDto | null }) => (
  <View style={styles.row}>
    <Score name="Word_Score" value={result?.score} total={result?.totalScore} />
    <View style={styles.divider} />
    <Score name="Word_Correct" value={result?.correctAnswerCount} total={result?.totalQuestionCount} />
  </View>
);

const Score = ({ name, value, total }: { name: TextKey; value?: number; total?: number }) => (
  <View style={styles.score}>
    <View style={styles.values}>
      <HeadingText4 color="primary" bold="semi-bold">
        {String(value ?? 0)}
      </HeadingText4>
      <SubtitleText2 color="tertiary" margin={{ bottom: 6 }}>{`/${total ?? 0}`}</SubtitleText2>
    </View>
    <CaptionText1 color="secondary">{t(name)}</CaptionText1>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingTop: 12 },
  score: { width: 146, alignItems: 'center' },
  values: { flexDirection: 'row', alignItems: 'flex-end' },
  divider: { width: 1, backgroundColor: Light[100] },
});
