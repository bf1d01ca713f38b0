import { StyleSheet, View } from 'react-native';

import {
  CaptionText1,
  CImage,
  ContainerColors,
  HeadingText6,
  SubtitleText1,
  SubtitleText2,
} from '../../../../components/LightDesign';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import type { ContentDetailQuizDto } from '../../../../wire/records/contentDetails';
import type { QuizSubmitResultReadDto } from '../../../../wire/records/quizzes';
import { QuizText } from '../question/QuizText';
import { ResultBar } from './ResultBar';
import { ResultCard } from './ResultCard';
import { ScoreRow } from './ScoreRow';

interface Props {
  content: ContentDetailQuizDto;
  result: QuizSubmitResultReadDto | null;
}

/** Tells members how they did. */
export const OwnHeader = ({ content: { title, description, quiz }, result }: Props) => (
  <>
    <View style={styles.block}>
      <CImage src={picture('ILLUSTRATIONS_GRINNING_WITH_HEART_EYES_MEDIUM_ACTIVE')} size={{ width: 72, height: 72 }} />
      <SubtitleText1 color="primary" bold="semi-bold" margin={{ top: 4 }}>
        {t('F050_040_text_doing_greate')}
      </SubtitleText1>
      <CaptionText1 color="secondary" textAlign="center" margin={{ bottom: 14 }}>
        {t('F050_040_text_golden_time')}
      </CaptionText1>
      <ScoreRow result={result} />
      {result && <ResultBar result={result} />}
    </View>
    <ResultCard>
      <View style={styles.about}>
        <HeadingText6 color="primary" bold="semi-bold">
          {title || t('Word_Untitled')}
        </HeadingText6>
        <QuizText text={description} as={SubtitleText2} pictures={quiz.attachments} />
      </View>
    </ResultCard>
  </>
);

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    marginBottom: 18,
    paddingTop: 18,
    paddingHorizontal: 24,
    backgroundColor: ContainerColors.white,
  },
  about: { gap: 16, paddingTop: 24 },
});
