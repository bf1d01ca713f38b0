import { StyleSheet, View } from 'react-native';

import { Appear } from '../../../../components/core/Appear';
import {
  CImage,
  ContainerColors,
  HeadingText2,
  HeadingText5,
  SubtitleText1,
  SubtitleText2,
} from '../../../../components/LightDesign';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { useSpoken } from '../../../../platform/reader';
import type { QuizAnswerSubmitReadDto } from '../../../../wire/records/quizzes';
import { CompletedAt } from '../result/CompletedAt';

const appearance = { in: 500, out: 0 };

interface Props {
  result: QuizAnswerSubmitReadDto;
  showsScore: boolean;
}

/** The answers have arrived. */
export function Completion({ result, showsScore }: Props) {
  useSpoken(t('F050_040_text_all_done'));
  return (
    <>
      <Appear isOpen motion="fade" time={appearance} style={styles.page}>
        <CImage src={picture('ILLUSTRATIONS_EVENT_SMALL_ACTIVE')} size={{ width: 278, height: 100 }} />
        <HeadingText5 bold="semi-bold" color="primary" margin={{ top: 4, bottom: 12 }}>
          {t('F050_040_text_all_done')}
        </HeadingText5>
        {showsScore ? (
          <>
            <View style={styles.score}>
              <HeadingText2 bold="bold" color="primary">
                {String(result.score)}
              </HeadingText2>
              <SubtitleText2 color="tertiary">{`/${result.totalScore}`}</SubtitleText2>
            </View>
            <SubtitleText1 color="secondary">{t('Word_My_Score')}</SubtitleText1>
          </>
        ) : (
          <SubtitleText1 color="secondary">{t('F050_040_text_solved')}</SubtitleText1>
        )}
        <CImage src={picture('ILLUSTRATIONS_BLANK_QUIZ')} size={{ width: 160, height: 160 }} padding={{ top: 40 }} />
      </Appear>
      {!showsScore && (
        <View style={styles.time}>
          <CompletedAt of={result} />
        </View>
      )}
    </>
  );
}

/** Nobody can take the quiz any more. */
export function QuizEnded() {
  useSpoken(t('F050_040_blank_title_ended'));
  return (
    <Appear isOpen motion="fade" time={appearance} style={[styles.page, styles.ended]}>
      <HeadingText5 bold="semi-bold" color="primary">
        {t('F050_040_blank_title_ended')}
      </HeadingText5>
      <SubtitleText1 color="secondary" textAlign="center">
        {t('F050_040_blank_description_ended')}
      </SubtitleText1>
      <CImage
        src={picture('ILLUSTRATIONS_SAD_MEDIUM_ACTIVE')}
        size={{ width: 160, height: 160 }}
        padding={{ top: 40 }}
      />
    </Appear>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  score: { flexDirection: 'row', alignItems: 'flex-end' },
  time: {
    alignItems: 'center',
    marginHorizontal: 24,
    marginVertical: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: ContainerColors.f2f3f7,
  },
  ended: { gap: 8, paddingHorizontal: 48 },
});
