import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { choiceAccess, type Choice } from '../../../../components/core/choice';
import type { HexColor } from '../../../../components/core/colors';
import { MainPart } from '../../../../components/core/touchables';
import { BodyText3, ContainerColors, Light } from '../../../../components/LightDesign';
import { NewImageBubble } from '../../../../components/shared/images/NewImageBubble';
import { t } from '../../../../i18n';
import type { QuizQuestionOptionDto } from '../../../../wire/records/quizzes';
import { QuizText } from './QuizText';

const pictures = { width: 104, height: 104 };

interface Props {
  /** Counted from 1. */
  number: number;
  /** Of the whole row; without one only the number stands on grey. */
  ground?: HexColor;
  /** Of the number. */
  ink?: HexColor;
  children: ReactNode;
}

/** An option behind its number. */
export const OptionRow = ({ number, ground, ink, children }: Props) => (
  <View style={[styles.row, { backgroundColor: ground ?? ContainerColors.white }]}>
    <View style={[styles.number, { backgroundColor: ground ?? ContainerColors.f2f3f7 }]}>
      <BodyText3 color={ink ?? 'secondary'} bold="semi-bold">
        {String(number)}
      </BodyText3>
    </View>
    {children}
  </View>
);

interface TextProps {
  option: QuizQuestionOptionDto;
  number: number;
  /** Where the option can be chosen: its words stand for the choice. */
  choice?: Choice;
}

/** What an option says and shows. */
export const OptionText = ({ option: { text, attachments }, number, choice }: TextProps) => (
  <View style={styles.text}>
    <MainPart {...(choice && choiceAccess(choice))}>
      <QuizText text={text} instead={`${t('Word_Option')} ${number}`} as={BodyText3} />
    </MainPart>
    {attachments.length > 0 && (
      <NewImageBubble dataSource={{ attachments, type: 'chat' }} attributes={{ size: pictures }} />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  number: {
    width: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: 1,
    borderColor: Light[100],
  },
  text: { flex: 1, gap: 16, paddingHorizontal: 16, paddingVertical: 12 },
});
