import { StyleSheet, View } from 'react-native';

import { Icon, NeutralColor, NewTouchableScale } from '../../../../components/QuorvelDesign';
import { card } from '../../../../components/shared/posts/cardLook';
import { t } from '../../../../i18n';
import { TextField } from '../../../../platform/textField';
import { PolicyValue } from '../../../../wire/limits';
import { RemovableChip } from '../RemovableChip';
import { TagAddButton } from './TagAddButton';
import type { TagInput } from './useTagInput';

/** The tags of the post, and the way to add another. */
export function TagRow({ tagInput }: { tagInput: TagInput }) {
  const { tagNames, remove } = tagInput;
  return (
    <View style={styles.row}>
      {tagNames.map((name) => (
        <RemovableChip key={name} icon="crosshatch" name={name} onRemove={() => remove(name)} />
      ))}
      {tagInput.isOpen ? (
        <TagField {...tagInput} />
      ) : (
        <TagAddButton hasTags={tagNames.length > 0} isMissed={tagInput.isMissed} onPress={tagInput.open} />
      )}
    </View>
  );
}

function TagField({ text, setText, submit, close }: TagInput) {
  return (
    <View style={card.chip}>
      <Icon name="crosshatch" size={18} />
      <TextField
        autoFocus
        // A piece of a name finds the tags that are there, and no keyboard knows those.
        autoCorrect={false}
        text={text}
        onChangeText={setText}
        maxLength={PolicyValue.TAG_NAME_MAX_LENGTH}
        returnKeyType="done"
        submitBehavior="submit"
        onSubmitEditing={submit}
        accessibilityLabel={t('text_input_text_tag_input')}
        placeholder={t('text_input_text_tag_input')}
        placeholderTextColor={NeutralColor['neutral-40']}
        style={styles.input}
      />
      <NewTouchableScale
        hitSlop={8}
        normalColor={NeutralColor['neutral-90']}
        activeColor={NeutralColor['neutral-80']}
        accessibilityLabel={t('name_close')}
        onPress={close}
      >
        <Icon name="xInCircle" size={18} color="neutral-40" />
      </NewTouchableScale>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingVertical: 12 },
  input: {
    minWidth: 96,
    height: 32,
    padding: 0,
    marginHorizontal: 4,
    color: NeutralColor['neutral-10'],
    fontFamily: 'Pretendard-Bold',
    fontSize: 12,
  },
});
