import { StyleSheet, View } from 'react-native';

import { TextInputA } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { PolicyValue } from '../../../../wire/limits';

interface Props {
  defaultValue?: string;
  onChangeText: (text: string) => void;
  onSubmitEditing: () => void;
  onBlur: () => void;
  hideClearButton?: boolean;
}

/** Where the title of a section is written. */
export const TitleField = (props: Props) => (
  <View style={styles.field}>
    <TextInputA
      {...props}
      autoFocus
      size="small"
      returnKeyType="done"
      maxCharacter={PolicyValue.SECTION_NAME_MAX_LENGTH}
      accessibilityLabel={t('Word_Section')}
    />
  </View>
);

const styles = StyleSheet.create({ field: { flex: 1 } });
