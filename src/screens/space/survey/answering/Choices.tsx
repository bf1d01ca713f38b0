import { useRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { choiceAccess } from '../../../../components/core/choice';
import { textStyles } from '../../../../components/FlatStyles';
import { CImage, FetchImage } from '../../../../components/QuorvelDesign';
import { showPictures } from '../../../../components/shared/images/showPictures';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { SECOND_TAP } from '../../../../services/overlays/secondTap';
import { SurveyAnswerType } from '../../../../wire/spaces';
import type { QuestionProps } from './SurveyQuestion';

const marks = {
  radio: ['ic_form_radioBtn_off', 'ic_form_radioBtn_on'],
  checkbox: ['ic_form_checkBox_off', 'ic_form_checkBox_on'],
} as const;

const showPicture = (url: string) => showPictures([{ url }]);

/** An answer chosen among those that the question offers. */
export function Choices({ question, entry, isEditable, onChoose }: QuestionProps) {
  const kind = question.answerType === SurveyAnswerType.Select ? 'radio' : 'checkbox';
  const last = useRef({ id: 0, at: 0 });
  const choose = (id: number) => {
    const at = Date.now();
    // The second tap of a nervous finger would take the choice back.
    if (id !== last.current.id || at - last.current.at >= SECOND_TAP) onChoose(question, id);
    last.current = { id, at };
  };
  return (
    <View style={styles.column}>
      {question.choiceItems.map(({ id, text, imageUrl }) => {
        const isOn = entry?.choiceItemIds?.includes(id) ?? false;
        return (
          <View key={id}>
            <TouchableOpacity
              {...choiceAccess({ kind, isOn })}
              activeOpacity={0.5}
              disabled={!isEditable}
              onPress={() => choose(id)}
              style={styles.row}
            >
              <CImage src={picture(marks[kind][isOn ? 1 : 0])} size="small" />
              <Text style={[textStyles.r_16, styles.text]}>{text}</Text>
            </TouchableOpacity>
            {imageUrl ? (
              <TouchableOpacity
                accessibilityRole="button"
                accessibilityLabel={t('name_picture', { number: 1, count: 1 })}
                onPress={() => showPicture(imageUrl)}
                style={styles.picture}
              >
                <FetchImage source={imageUrl} style={styles.image} />
              </TouchableOpacity>
            ) : null}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 10, marginTop: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 40, maxWidth: '93%' },
  text: { flexShrink: 1 },
  picture: { alignSelf: 'flex-start', marginTop: 8, marginBottom: 4, marginLeft: 25 },
  image: { width: 56, height: 56, borderRadius: 4 },
});
