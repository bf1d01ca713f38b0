import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BadgeA, ContainerColors, Light, SubtitleText1 } from '../../../../components/LightDesign';
import { t } from '../../../../i18n';
import { QuizQuestionType } from '../../../../wire/contents';
import type { QuizQuestionDto } from '../../../../wire/records/quizzes';
import { Option, type OptionLook } from './Option';
import { QuizText } from './QuizText';

interface Props {
  question: QuizQuestionDto;
  title: string;
  /** Beside the kind of the question. */
  badge?: ReactNode;
  lookOf: (optionId: number) => OptionLook;
}

/** A question above its options. */
export function QuestionItem({ question, title, badge, lookOf }: Props) {
  const isSingle = question.type === QuizQuestionType.SingleSelect;
  return (
    <View>
      <View style={styles.header}>
        <View style={styles.title}>
          <SubtitleText1 color="primary" bold="semi-bold">
            {title}
          </SubtitleText1>
        </View>
        <BadgeA text={t(isSingle ? 'Word_Single_Select' : 'Word_Multi_Select')} />
        {badge}
      </View>
      <QuizText
        text={question.text}
        instead={t('Word_Untitled_Question')}
        as={SubtitleText1}
        bold="semi-bold"
        pictures={question.attachments}
      />
      <View style={styles.options} role={isSingle && !badge ? 'radiogroup' : undefined}>
        {question.options.map((option, index) => (
          <View key={option.id} style={index > 0 && styles.line}>
            <Option option={option} number={index + 1} {...lookOf(option.id)} />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    flexWrap: 'wrap',
    rowGap: 8,
    paddingTop: 25,
    paddingBottom: 26,
    marginBottom: 24,
    borderBottomWidth: 1,
    borderColor: ContainerColors.f2f3f7,
  },
  title: { flexGrow: 1 },
  options: { marginTop: 24, borderWidth: 1, borderColor: Light[100], borderRadius: 8, overflow: 'hidden' },
  line: { borderTopWidth: 1, borderColor: Light[100] },
});
