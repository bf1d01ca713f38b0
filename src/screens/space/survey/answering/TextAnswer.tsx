import { StyleSheet, Text, View } from 'react-native';

import { LinkedText } from '../../../../components/core/LinkedText';
import { colorStyles, textStyles } from '../../../../components/FlatStyles';
import { t } from '../../../../i18n';
import { TextField } from '../../../../platform/textField';
import type { QuestionProps } from './SurveyQuestion';

/** An answer in one's own words. */
export function TextAnswer({ question, entry, isEditable, skipped, onWrite }: QuestionProps) {
  if (isEditable)
    return (
      <TextField
        multiline
        accessibilityLabel={question.title}
        text={entry?.textAnswer ?? ''}
        onChangeText={(text) => onWrite(question, text)}
        placeholder={t('F010_020_input_placeholder_enter')}
        placeholderTextColor={colorStyles.gray_C7C7C7}
        style={[textStyles.r_16, styles.box, styles.field, entry && styles.answered]}
      />
    );
  const text = entry?.textAnswer?.trim();
  return (
    <View style={styles.box}>
      <Text style={[textStyles.r_16, !text && styles.pale]}>
        <LinkedText theme="light">{text || t(skipped)}</LinkedText>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginTop: 4,
    paddingTop: 16,
    paddingHorizontal: 12,
    paddingBottom: 12,
    borderRadius: 4,
    backgroundColor: colorStyles.gray_F8F8F8,
  },
  field: {
    height: 104,
    textAlignVertical: 'top',
    borderBottomWidth: 1,
    borderBottomColor: colorStyles.gray_F8F8F8,
  },
  answered: { borderBottomColor: colorStyles.gray_4B4B4B },
  pale: { color: colorStyles.gray_C7C7C7 },
});
