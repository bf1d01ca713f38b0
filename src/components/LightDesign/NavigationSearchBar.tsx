import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '../../i18n';
import { picture } from '../../pictures';
import { TextField } from '../../platform/textField';
import { CImage, type IconSpec } from '../core/CImage';
import { colorStyles } from '../FlatStyles';
import { ButtonC } from './buttons';
import { faint } from './colors';
import { BarIcon } from './NavigationTitleBarA';

interface Props {
  attributes: {
    /** The search field may be shown. */
    isInputVisible?: boolean;
    /** Opens the search; also stands in its field. */
    rightIconA?: IconSpec['src'];
    rightIconB?: IconSpec['src'];
  };
  delegate: {
    onBackPress?: () => void;
    onSubmitInput?: (text: string) => void;
    onPressSearchCancel?: () => void;
    onPressRightIconA?: () => void;
    onPressRightIconB?: () => void;
  };
  ref?: Ref<{ clearSearchText: () => void }>;
}

/** A bar whose first icon opens a search field in its place. */
export function NavigationSearchBar({ attributes, delegate, ref }: Props) {
  const { isInputVisible, rightIconA, rightIconB } = attributes;
  const [text, setText] = useState('');
  const [isSearching, setIsSearching] = useState(false);
  const isOpen = isSearching && isInputVisible;

  useImperativeHandle(ref, () => ({
    clearSearchText: () => {
      setText('');
      setIsSearching(false);
    },
  }));
  const toggle = () => {
    delegate.onPressRightIconA?.();
    setIsSearching(!isSearching);
    if (!text) return;
    setText('');
    delegate.onSubmitInput?.('');
  };
  const cancel = () => {
    setIsSearching(false);
    delegate.onPressSearchCancel?.();
  };

  return (
    <View style={styles.bar}>
      {!isOpen && (
        <BarIcon
          src={picture('IC_NAVIGATION_LEFT_NOR')}
          onPress={delegate.onBackPress}
          accessibilityLabel={t('name_back')}
        />
      )}
      {isOpen && (
        <View style={styles.search}>
          <View style={styles.field}>
            {rightIconA !== undefined && <CImage src={rightIconA} />}
            <TextField
              autoFocus
              autoCapitalize="none"
              returnKeyType="search"
              placeholder={t('name_search')}
              placeholderTextColor={faint}
              text={text}
              onChangeText={setText}
              onSubmitEditing={() => delegate.onSubmitInput?.(text)}
              style={styles.input}
            />
          </View>
          <View style={styles.cancel}>
            <ButtonC size="medium" text={{ value: t('Word_Cancel'), bold: 'bold' }} onPress={cancel} />
          </View>
        </View>
      )}
      <View style={styles.icons}>
        {!isSearching && rightIconA !== undefined && (
          <BarIcon src={rightIconA} onPress={toggle} accessibilityLabel={t('name_search')} />
        )}
        {!isOpen && rightIconB !== undefined && <BarIcon src={rightIconB} onPress={delegate.onPressRightIconB} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 4,
    paddingRight: 8,
    backgroundColor: colorStyles.white,
  },
  search: { flex: 1, flexDirection: 'row', alignItems: 'center', marginRight: 4 },
  field: {
    flex: 1,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 4,
    paddingLeft: 8,
    borderRadius: 8,
    backgroundColor: colorStyles.gray_F9F9FC,
  },
  input: {
    flex: 1,
    height: 40,
    marginLeft: 11,
    fontFamily: 'Pretendard-Regular',
    fontSize: 16,
    color: colorStyles.black_131417,
  },
  cancel: { paddingHorizontal: 8 },
  icons: { flexDirection: 'row', gap: 8 },
});
