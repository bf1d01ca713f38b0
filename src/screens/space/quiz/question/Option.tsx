import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { choiceAccess, type Choice } from '../../../../components/core/choice';
import type { HexColor } from '../../../../components/core/colors';
import { MainPart } from '../../../../components/core/touchables';
import { BodyText3, ContainerColors, Light, TouchableScale } from '../../../../components/LightDesign';
import { NewImageBubble } from '../../../../components/shared/images/NewImageBubble';
import { t } from '../../../../i18n';
import type { QuizQuestionOptionDto } from '../../../../wire/records/quizzes';
import { QuizText } from './QuizText';

const pictures = { width: 104, height: 104 };

export interface OptionLook {
  /** Of the whole row; without one only the number stands on grey. */
  ground?: HexColor;
  /** Of the number. */
  ink?: HexColor;
  /** Stands at the end of the row. */
  mark: ReactNode;
  /** Where the option can be chosen: its words stand for the choice. */
  choice?: Choice;
  onPress?: () => void;
}

interface Props extends OptionLook {
  option: QuizQuestionOptionDto;
  /** Counted from 1. */
  number: number;
}

/** An option behind its number: what it says and shows. */
export function Option({ option: { text, attachments }, number, ground, ink, mark, choice, onPress }: Props) {
  return (
    <View style={[styles.row, { backgroundColor: ground }]}>
      <View style={[styles.number, { backgroundColor: ground ?? ContainerColors.f2f3f7 }]}>
        <BodyText3 color={ink ?? 'secondary'} bold="semi-bold">
          {String(number)}
        </BodyText3>
      </View>
      <TouchableScale holdsControls onPress={onPress} normalColor={ground} containerStyle={styles.content}>
        <View style={styles.text}>
          <MainPart {...(choice && choiceAccess(choice))}>
            <QuizText text={text} instead={`${t('Word_Option')} ${number}`} as={BodyText3} />
          </MainPart>
          {attachments && attachments.length > 0 && (
            <NewImageBubble dataSource={{ attachments, type: 'chat' }} attributes={{ size: pictures }} />
          )}
        </View>
        {mark}
      </TouchableScale>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  number: {
    width: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: 1,
    borderColor: Light[100],
  },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1, gap: 16, paddingHorizontal: 16, paddingVertical: 12 },
});
