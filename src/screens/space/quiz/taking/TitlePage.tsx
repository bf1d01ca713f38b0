import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import {
  BodyText2,
  ButtonA,
  CategoryColors,
  CImage,
  ContainerColors,
  HeadingText5,
  SubtitleText2,
} from '../../../../components/LightDesign';
import { nameOfLecturer } from '../../../../components/shared/contents/nameOfLecturer';
import { t, type TextKey } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { useFoot } from '../../../../services/overlays/foot';
import type { ContentDetailQuizDto } from '../../../../wire/records/contentDetails';
import { periodOf } from '../periodOf';

interface Props {
  content: ContentDetailQuizDto;
  onStart: () => void;
}

/** What a quiz is about, before it is taken. */
export const TitlePage = ({ content, onStart }: Props) => {
  const { title, quiz, lecturer, expiredAt } = content;
  const count = quiz.questions.length;
  const { width } = useWindowDimensions();
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <CImage src={picture('IMG_THUMBNAIL_VISIBLE_QUIZ_BLANK_LARGE')} size={{ width, height: 200 }} />
        <View style={styles.title}>
          <BodyText2 bold="semi-bold" color={CategoryColors.pitch[400]}>
            Quiz
          </BodyText2>
          <HeadingText5 accessibilityRole="header" bold="semi-bold" color="primary">
            {title || t('Word_Untitled')}
          </HeadingText5>
        </View>
        <View style={styles.facts}>
          <Fact name="Word_Total_Score" value={String(quiz.scorePerQuestion * count)} />
          <Fact name="Word_Questions" value={String(count)} />
          <Fact
            name="Word_Quiz_Period"
            value={(expiredAt && periodOf(content)) || t('F050_040_text_no_dead_line_participant')}
            color={expiredAt ? 'primary' : 'tertiary'}
          />
          <Fact name="Word_Creator" value={nameOfLecturer(lecturer)} />
        </View>
      </ScrollView>
      <View onLayout={useFoot()} style={styles.button}>
        <ButtonA size="large" text={{ value: t('F050_040_button_start_quiz'), bold: 'bold' }} onPress={onStart} />
      </View>
    </>
  );
};

const Fact = ({ name, value, color = 'primary' }: { name: TextKey; value: string; color?: 'primary' | 'tertiary' }) => (
  <View style={styles.fact}>
    <View style={styles.name}>
      <SubtitleText2 color="secondary">{t(name)}</SubtitleText2>
    </View>
    <SubtitleText2 bold="semi-bold" color={color} fillWidth>
      {value}
    </SubtitleText2>
  </View>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  title: { flexGrow: 1, minHeight: 150, gap: 4, padding: 24 },
  facts: { gap: 12, marginHorizontal: 24, padding: 16, borderRadius: 8, backgroundColor: ContainerColors.f2f3f7 },
  fact: { flexDirection: 'row', gap: 8 },
  name: { minWidth: 86 },
  button: { paddingHorizontal: 24, paddingVertical: 12 },
});
