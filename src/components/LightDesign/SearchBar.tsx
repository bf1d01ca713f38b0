import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '../../i18n';
import { TouchableScale } from '../core/touchables';
import { textStyles } from '../FlatStyles';
import { SearchInput } from './SearchInput';

interface Props {
  attribute: { containerStyle: StyleProp<ViewStyle>; defaultValue?: string };
  delegate: {
    /** Called with the typed text. */
    onPressReturn: (text: string) => void;
    onPressCancel: () => void;
  };
}

/** A search field with a word to leave it. */
export function SearchBar({ attribute, delegate }: Props) {
  return (
    <View style={attribute.containerStyle}>
      <View style={styles.field}>
        <SearchInput
          defaultValue={attribute.defaultValue}
          // Keyboards put a blank behind the names that they suggest, and nobody is called so.
          onSubmitEditing={({ nativeEvent }) => delegate.onPressReturn(nativeEvent.text.trim())}
          accessibilityLabel={t('name_search')}
        />
      </View>
      <View style={styles.rest}>
        <TouchableScale onPress={delegate.onPressCancel} containerStyle={styles.cancel}>
          {/* No larger than what is written beside it. */}
          <Text maxFontSizeMultiplier={2} style={[textStyles.b_14, styles.word]}>
            {t('Word_Cancel')}
          </Text>
        </TouchableScale>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { width: '80%', flexShrink: 1 },
  rest: { flexGrow: 1 },
  cancel: { minHeight: 40, alignItems: 'center', justifyContent: 'center' },
  word: { color: '#6e7a9f' },
});
