import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '../../../i18n';
import { picturesAmong } from '../../../services/files/fileFacts';
import type { AttachmentDto } from '../../../wire/records/attachments';
import { held } from '../../core/hold';
import { storedAddress } from '../../core/pictureAddress';
import { FetchImage, TitleM } from '../../QuorvelDesign';
import { showPictures } from '../images/showPictures';

interface Props {
  /** Only the pictures among them are shown. */
  attachments: readonly Pick<AttachmentDto, 'url'>[];
  /** The room for all tiles. */
  width: number;
  /** The post has been read. */
  isVeiled?: boolean;
  onLongPress?: () => void;
}

const MOST = 3;
const GAP = 4;

/** The first pictures side by side; a tap opens all of them over the whole screen. */
export function PictureTiles({ attachments, width, isVeiled = false, onLongPress }: Props) {
  const pictures = picturesAmong(attachments);
  const count = pictures.length;
  if (count === 0) return null;
  const tiles = Math.min(count, MOST);
  const edge = (width - GAP * (tiles - 1)) / tiles;
  const size = { width: edge, aspectRatio: count === 1 ? 2 : 1 };
  return (
    <View style={styles.row}>
      {pictures.slice(0, MOST).map(({ url }, index) => (
        <Pressable
          key={index}
          accessibilityRole="button"
          accessibilityLabel={t('name_picture', { number: index + 1, count })}
          onPress={() => showPictures(pictures, index)}
          {...held(onLongPress)}
          style={[size, styles.tile]}
        >
          <FetchImage source={storedAddress(url)} style={size} />
          {isVeiled && <View style={[StyleSheet.absoluteFill, styles.veil]} />}
          {count > MOST && index === MOST - 1 && (
            <View style={[StyleSheet.absoluteFill, styles.more]}>
              <TitleM color="neutral-100">{`+${count - MOST}`}</TitleM>
            </View>
          )}
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP },
  tile: { borderRadius: 8, overflow: 'hidden' },
  veil: { backgroundColor: 'rgba(255, 255, 255, 0.2)' },
  more: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(71, 73, 78, 0.5)' },
});
