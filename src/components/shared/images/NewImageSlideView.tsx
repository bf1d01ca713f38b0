import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, TouchableOpacity, useWindowDimensions, View } from 'react-native';

import { t } from '../../../i18n';
import { files } from '../../../platform/files';
import { ImagePager } from '../../../platform/imagePager';
import { orientation } from '../../../platform/orientation';
import { systemBars } from '../../../platform/systemBars';
import { deviceInfo } from '../../../services/deviceInfo';
import { ImagePickerHelper } from '../../../services/files/ImagePickerHelper';
import { useOneAtATime } from '../../../services/loading/useOneAtATime';
import { tell } from '../../../services/overlays/tell';
import type { ImageSlideOptions } from '../../../services/overlays/types';
import { Icon } from '../../core/Icon';
import { ModalLayer } from '../../core/ModalLayer';
import { useClosing } from '../../core/useClosing';
import { colorStyles, textStyles } from '../../FlatStyles';
import { BodyL } from '../../QuorvelDesign';
import { photoName } from './photoName';

/** For as long as pictures fill the screen, it turns with the phone and shows none of the system's bars. */
function useWholeScreen() {
  const { width, height } = useWindowDimensions();
  useEffect(() => {
    systemBars.setStatusBarHidden(true);
    systemBars.paintNavigationBar('black');
    orientation.unlock();
    return () => {
      orientation.lock('portrait');
      systemBars.paintNavigationBar('white');
      systemBars.setStatusBarHidden(false);
    };
  }, []);
  return width > height;
}

async function save(address: string) {
  try {
    await files.savePhoto(address, photoName(address, Date.now()));
    tell('postView_toast_photoSaved');
  } catch {
    tell('total_alert_serverError', 'error');
  }
}

const FADE = { in: 300, out: 300 };
const backdrop = { ...FADE, color: colorStyles.black };

/** Shows pictures one at a time over the whole screen, to be zoomed, swiped through and saved. */
export function NewImageSlideView({ index: firstIndex, imageUrlList }: ImageSlideOptions) {
  const isTurned = useWholeScreen();
  const { isOpen, close } = useClosing(() => orientation.lock('portrait'));
  const [index, setIndex] = useState(firstIndex);
  const { isBusy: isSaving, run } = useOneAtATime();
  const [uris] = useState(() => imageUrlList.map(({ url }) => url));
  const current = uris[index];
  const name = t('name_picture', { number: index + 1, count: uris.length });

  const saveCurrent = async () => {
    if (current !== undefined && (await ImagePickerHelper.checkPhotoLibraryPermission())) await save(current);
  };
  const top = deviceInfo.isIphoneX && !isTurned ? 60 : 20;
  return (
    <ModalLayer
      isOpen={isOpen}
      motion="fade"
      time={FADE}
      backdrop={backdrop}
      onDismiss={() => !isSaving && close()}
      label={name}
    >
      <View style={styles.room}>
        <ImagePager
          uris={uris}
          firstIndex={firstIndex}
          name={name}
          broken={
            <BodyL color="neutral-100" textAlign="center">
              {t('total_alert_serverError')}
            </BodyL>
          }
          onIndexChange={setIndex}
          onPullDown={close}
        />
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={t('name_back')}
          hitSlop={12}
          onPress={close}
          style={[styles.corner, { top, left: isTurned ? 40 : 0 }]}
        >
          <Icon name="arrowLeft" color="neutral-100" />
        </TouchableOpacity>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={t('name_save_picture')}
          activeOpacity={0.8}
          hitSlop={12}
          onPress={() => void run(saveCurrent)}
          style={[styles.corner, { top, right: isTurned ? 50 : 10 }]}
        >
          <Icon name="downArrowDash" color="neutral-100" />
        </TouchableOpacity>
        <View style={[styles.position, { bottom: isTurned ? 24 : spaceBelow }]} pointerEvents="none">
          <Text style={textStyles.r_12}>{`${Math.max(0, index) + 1}/${uris.length}`}</Text>
        </View>
        {isSaving && (
          <View style={styles.saving}>
            <ActivityIndicator size="large" color={colorStyles.white} />
          </View>
        )}
      </View>
    </ModalLayer>
  );
}

const spaceBelow = deviceInfo.isAndroid ? deviceInfo.navigationBarHeight + 24 : deviceInfo.safeAreaBottomSpace + 32;

const styles = StyleSheet.create({
  room: { flex: 1 },
  corner: { position: 'absolute', paddingHorizontal: 5 },
  position: {
    position: 'absolute',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 40,
    minHeight: 25,
    paddingHorizontal: 8,
    borderRadius: 20,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  saving: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
});
