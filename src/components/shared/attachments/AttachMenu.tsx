import { StyleSheet, View } from 'react-native';

import { t, type TextKey } from '../../../i18n';
import { openNewDocumentPicker } from '../../../services/files/documentPicker';
import { ImagePickerHelper } from '../../../services/files/ImagePickerHelper';
import type { PickedFile } from '../../../services/files/PickedFile';
import { BodyL, Icon, NewTouchableScale, type IconName } from '../../QuorvelDesign';

const pickDocument = async () => {
  const file = await openNewDocumentPicker();
  return file && [file];
};

/** The choice between pictures and a file, to be hung on what somebody writes. */
export function AttachMenu({ onPick }: { onPick: (files: PickedFile[]) => void }) {
  const row = (icon: IconName, text: TextKey, pick: () => Promise<PickedFile[] | undefined>) => (
    <NewTouchableScale onPress={() => void pick().then((files) => files && onPick(files))} containerStyle={styles.row}>
      <Icon name={icon} />
      <BodyL>{t(text)}</BodyL>
    </NewTouchableScale>
  );
  return (
    <View>
      {row('picture', 'menu_selector_text_image', ImagePickerHelper.openMultipleImagePicker)}
      {row('clip', 'menu_selector_text_file', pickDocument)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 48, paddingHorizontal: 16 },
});
