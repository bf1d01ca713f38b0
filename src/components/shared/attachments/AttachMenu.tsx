import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { t, type TextKey } from '../../../i18n';
import { useReadFromStart } from '../../../platform/reader';
import { openNewDocumentPicker } from '../../../services/files/documentPicker';
import { ImagePickerHelper } from '../../../services/files/ImagePickerHelper';
import type { PickedFile } from '../../../services/files/PickedFile';
import { useOneAtATime } from '../../../services/loading/useOneAtATime';
import { BodyL, Icon, NeutralColor, NewTouchableScale, type IconName } from '../../QuorvelDesign';

const pickDocument = async () => {
  const file = await openNewDocumentPicker();
  return file && [file];
};

/** The choice between pictures and a file, to be hung on what somebody writes. */
export function AttachMenu({ onPick }: { onPick: (files: PickedFile[]) => void }) {
  const { running, run } = useOneAtATime<IconName>();
  const row = (icon: IconName, text: TextKey, pick: () => Promise<PickedFile[] | undefined>) => (
    <NewTouchableScale
      onPress={() => void run(() => pick().then((files) => files && onPick(files)), icon)}
      containerStyle={styles.row}
    >
      {/* The phone's picker closes long before many photos are ready, and whoever sees nothing picks them again. */}
      {running === icon ? (
        <ActivityIndicator
          accessibilityLabel={t('name_loading')}
          color={NeutralColor['neutral-40']}
          style={styles.sign}
        />
      ) : (
        <Icon name={icon} />
      )}
      <BodyL>{t(text)}</BodyL>
    </NewTouchableScale>
  );
  const names = [t('menu_selector_text_image'), t('menu_selector_text_file')].join(', ');
  return (
    // It comes before the button that has opened it: whoever only hears goes on behind that, and would never meet it.
    <View ref={useReadFromStart(true, 0, names)} collapsable={false}>
      {row('picture', 'menu_selector_text_image', ImagePickerHelper.openMultipleImagePicker)}
      {row('clip', 'menu_selector_text_file', pickDocument)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 48, paddingHorizontal: 16 },
  sign: { width: 24, height: 24 },
});
