import { StyleSheet, View } from 'react-native';

import { CaptionText1, CImage } from '../../../../components/LightDesign';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import type { QuizSubmitResultReadDto } from '../../../../wire/records/quizzes';
import { CompletedAt } from './CompletedAt';

const sides = {
  right: { word: 'Word_Correct', icon: 'IC_STATE_SUCCESS_GREY', ground: '#1ccb6c', label: '#17aa5a', ink: '#e7fffa' },
  wrong: { word: 'Word_Incorrect', icon: 'IC_STATE_REMOVE_GREY', ground: '#f13d62', label: '#c93452', ink: '#fdebeb' },
} as const;
type Side = keyof typeof sides;

/** How many answers were right and how many wrong, as the two parts of a bar. */
export function ResultBar({ result }: { result: QuizSubmitResultReadDto }) {
  const { correctAnswerCount: right, totalQuestionCount: total } = result;
  const share = total > 0 ? Math.ceil((100 * right) / total) : 0;
  return (
    <View style={styles.block}>
      <View style={styles.legend}>
        <Legend of="right" />
        <Legend of="wrong" />
      </View>
      <View style={styles.bar}>
        {right > 0 && <Segment of="right" share={share} count={right} />}
        {share < 100 && <Segment of="wrong" share={100 - share} count={total - right} />}
      </View>
      <CompletedAt of={result} />
    </View>
  );
}

const Legend = ({ of }: { of: Side }) => (
  <View style={styles.entry}>
    <View style={[styles.square, { backgroundColor: sides[of].ground }]} />
    <CaptionText1 color="secondary" bold="semi-bold">
      {t(sides[of].word)}
    </CaptionText1>
  </View>
);

function Segment({ of, share, count }: { of: Side; share: number; count: number }) {
  const { icon, ground, label, ink } = sides[of];
  return (
    <View style={[styles.segment, { flexGrow: share, backgroundColor: ground }]}>
      <View style={[styles.count, { backgroundColor: label }]}>
        <CImage src={picture(icon)} size="small" />
        <CaptionText1 bold="semi-bold" color={ink}>
          {String(count)}
        </CaptionText1>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignSelf: 'stretch', gap: 10, paddingVertical: 12 },
  legend: { flexDirection: 'row', gap: 16 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  square: { width: 12, height: 12, borderRadius: 2 },
  bar: { flexDirection: 'row', height: 28, borderRadius: 2, overflow: 'hidden' },
  segment: { justifyContent: 'center', alignItems: 'flex-start', paddingHorizontal: 4 },
  count: { flexDirection: 'row', alignItems: 'center', height: 22, paddingHorizontal: 4, borderRadius: 2 },
});
