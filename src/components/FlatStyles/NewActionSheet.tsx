import { FlatList, Pressable, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { t } from '../../i18n';
import { picture } from '../../pictures';
import { deviceInfo } from '../../services/deviceInfo';
import type { ActionSheetOptions } from '../../services/overlays/types';
import { CImage, isDrawing } from '../core/CImage';
import { ModalLayer } from '../core/ModalLayer';
import { UnderBar } from '../core/UnderBar';
import { useClosing } from '../core/useClosing';
import { actionPicture, TRASH } from './actionPicture';
import { colorStyles, textStyles, viewStyles } from './styles';

const backdrop = { color: viewStyles.lightBox.backgroundColor, in: 200, out: 400 };

/** The older menu from the bottom edge: a header, and rows of a picture and a label. */
export function NewActionSheet({ headerText, labelList, actionList }: ActionSheetOptions) {
  const { isOpen, close, finish } = useClosing();
  return (
    <ModalLayer
      isOpen={isOpen}
      motion="rise"
      time={{ in: 300, out: 600 }}
      lasts={300}
      backdrop={backdrop}
      place="bottom"
      onDismiss={close}
      label={headerText}
    >
      <View style={styles.panel}>
        <Pressable accessible={false} focusable={false} onPress={close} style={styles.header}>
          <Text style={[textStyles.b_16, styles.headerText]}>{headerText}</Text>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={t('name_close')}
            hitSlop={12}
            onPress={close}
          >
            <CImage src={picture('closeButton')} resize="contain" />
          </TouchableOpacity>
        </Pressable>
        <FlatList
          data={labelList}
          initialNumToRender={20}
          keyExtractor={(_, index) => String(index)}
          alwaysBounceVertical={false}
          keyboardShouldPersistTaps="handled"
          style={styles.list}
          renderItem={({ item: label, index }) => (
            <Row label={label} onPress={() => finish(index, actionList[index])} />
          )}
        />
      </View>
      <UnderBar color={colorStyles.white} />
    </ModalLayer>
  );
}

function Row({ label, onPress }: { label: string; onPress: () => void }) {
  const name = actionPicture(label);
  const src = picture(name);
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.4} style={styles.row} onPress={onPress}>
      <View style={styles.icon}>
        <CImage src={src} size={isDrawing(src) ? 'medium' : BOX} resize="contain" />
      </View>
      <Text style={[textStyles.r_16, name === TRASH && styles.red]}>{label}</Text>
    </TouchableOpacity>
  );
}

const BOX = { width: 25, height: 25 };

const styles = StyleSheet.create({
  panel: { flexShrink: 1, paddingBottom: deviceInfo.safeAreaBottomSpace, backgroundColor: colorStyles.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: colorStyles.gray_F0F0F0,
  },
  headerText: { flex: 1 },
  list: { flexGrow: 0 },
  row: { flexDirection: 'row', alignItems: 'center', height: 64, paddingHorizontal: 16 },
  icon: { ...BOX, marginRight: 12 },
  red: { color: colorStyles.red_FF5A5A },
});
