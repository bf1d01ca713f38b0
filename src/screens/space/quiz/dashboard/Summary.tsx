import { StyleSheet, View } from 'react-native';

import { Appear } from '../../../../components/core/Appear';
import {
  BodyText3,
  CaptionText1,
  CategoryColors,
  CImage,
  ContainerColors,
  Light,
  ProgressBarA,
  SubtitleText1,
  SubtitleText2,
} from '../../../../components/LightDesign';
import { CourseworkBadgeList } from '../../../../components/shared/contents/CourseworkBadgeList';
import { t, type TextKey } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { useNow } from '../../../../services/now';
import { StateAtoms, useAtomValue } from '../../../../state';
import { LectureType } from '../../../../wire/contents';
import type { ContentDetailQuizDto } from '../../../../wire/records/contentDetails';
import type { QuizAnswerSubmittersReadDto } from '../../../../wire/records/quizzes';
import { periodOf } from '../periodOf';
import { stageOf } from './stageOf';

interface Props {
  content: ContentDetailQuizDto;
  answer: QuizAnswerSubmittersReadDto;
}

/** How a quiz stands, and how many have completed it. */
export function Summary({ content, answer }: Props) {
  const isInactiveSpace = !useAtomValue(StateAtoms.SpacesAtom.selectedSpace)?.isActive;
  const { isVisibleForParticipants, quiz } = content;
  const stage = stageOf(content, useNow());
  const isNotScheduled = stage === 'notScheduled';
  const count = quiz.questions.length;
  return (
    <View style={styles.summary}>
      <SubtitleText1 color="primary" bold="semi-bold" margin={{ top: 17, bottom: 17 }}>
        {t('Word_Summary')}
      </SubtitleText1>
      <View style={styles.row}>
        <Thumbnail isVisible={isVisibleForParticipants} />
        {(!isNotScheduled || isVisibleForParticipants) && (
          <Appear isOpen motion="fade" time={{ in: 500, out: 0 }} style={styles.state}>
            <SubtitleText2
              color={isNotScheduled ? 'secondary' : 'primary'}
              bold={isNotScheduled ? 'regular' : 'semi-bold'}
            >
              {periodOf(content) ?? t('F050_040_text_no_dead_line_admin')}
            </SubtitleText2>
            <CourseworkBadgeList
              dataSource={content}
              attribute={{
                lectureType: LectureType.Quiz,
                isNotScheduled,
                isEnded: stage === 'ended',
                isInactiveSpace,
                isVisibleForParticipants,
              }}
            />
          </Appear>
        )}
      </View>
      <ProgressBarA
        type="read"
        percentage={answer.participantSubmitPercentage}
        displayText={{ begin: 0, end: 100 }}
        subtext={t('F050_040_text_participating_percent', {
          current: answer.participantSubmitCount,
          total: answer.participantCount,
        })}
      />
      <View style={styles.facts}>
        <Fact name="Word_Total_Score" value={quiz.scorePerQuestion * count || 0} />
        <View style={styles.divider} />
        <Fact name="Word_Questions" value={count} />
      </View>
    </View>
  );
}

const Thumbnail = ({ isVisible }: { isVisible: boolean }) => (
  <View style={styles.thumbnail}>
    <CImage
      src={picture(isVisible ? 'IMG_THUMBNAIL_VISIBLE_QUIZ_BLANK' : 'IMG_THUMBNAIL_HIDDEN_QUIZ_BLANK')}
      size={{ width: 108, height: 72 }}
    />
    <View style={styles.caption}>
      <CaptionText1 bold="bold" color={isVisible ? 'white' : CategoryColors.pitch[500]}>
        {t(isVisible ? 'Word_Visible' : 'Word_Hidden').toUpperCase()}
      </CaptionText1>
    </View>
  </View>
);

const Fact = ({ name, value }: { name: TextKey; value: number }) => (
  <View style={styles.fact}>
    <BodyText3 color="secondary">{t(name)}</BodyText3>
    <BodyText3 color="primary" bold="bold">
      {String(value)}
    </BodyText3>
  </View>
);

const styles = StyleSheet.create({
  summary: { paddingHorizontal: 16, paddingBottom: 16, borderBottomWidth: 8, borderColor: ContainerColors.f2f3f7 },
  row: { flexDirection: 'row', gap: 12, minHeight: 72 },
  thumbnail: { alignSelf: 'flex-start' },
  caption: { position: 'absolute', right: 4, bottom: 0 },
  state: { flex: 1 },
  facts: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 42,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ContainerColors.f2f3f7,
  },
  fact: { flex: 1, flexDirection: 'row', gap: 8, paddingLeft: 12 },
  divider: { width: 1, height: 22, backgroundColor: Light[50] },
});
