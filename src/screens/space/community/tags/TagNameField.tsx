import { StyleSheet, View } from 'react-native';

import { Icon, TextInputA } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { PolicyValue } from '../../../../wire/limits';

interface Props {
  name: string;
  onChange: (name: string) => void;
  onSubmit: () => void;
}

/** Takes the name of a tag, in the place of its row. */
export const TagNameField = ({ name, onChange, onSubmit }: Props) => (
  <View style={styles.row}>
    <Icon name="crosshatch" size={18} />
    <View style={styles.field}>
      <TextInputA
        autoFocus
        size="small"
        defaultValue={name}
        onChangeText={onChange}
        onSubmitEditing={onSubmit}
        submitBehavior="submit"
        returnKeyType="done"
        maxCharacter={PolicyValue.TAG_NAME_MAX_LENGTH}
        placeholder={t('text_input_text_write_tag_name')}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingLeft: 12 },
  field: { flex: 1, marginLeft: 8 },
});
