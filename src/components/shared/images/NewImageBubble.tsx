import { StyleSheet, Text, TouchableOpacity, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { t } from '../../../i18n';
import { ContainerColors, NeutralColor } from '../../core/colors';
import { FetchImage } from '../../core/FetchImage';
import { held } from '../../core/hold';
import { storedAddress } from '../../core/pictureAddress';
import { extractMargin, type Sides } from '../../core/sides';
import { colorStyles, textStyles } from '../../FlatStyles';
import { showPictures } from './showPictures';

interface Props {
  /** The addresses are stored paths. */
  dataSource: { attachments: readonly { url: string }[]; type: 'chat' | 'post' };
  attributes?: { size?: Pick<ViewStyle, 'width' | 'height'>; margin?: Sides };
  delegate?: { onLongPress?: () => void };
}

const MOST = 4;

/** Which pictures stand side by side; more than four share four tiles. */
function rowsOf(count: number) {
  if (count >= MOST)
    return [
      [0, 1],
      [2, 3],
    ];
  if (count === 3) return [[0], [1, 2]];
  return [[0], [1]].slice(0, count);
}

/** The pictures of a comment in one rounded square; a tap opens them over the whole screen. */
export function NewImageBubble({ dataSource: { attachments, type }, attributes = {}, delegate = {} }: Props) {
  const { width } = useWindowDimensions();
  const edge = type === 'chat' ? width * 0.75 : width - 48;
  const { size = { width: edge, height: edge }, margin } = attributes;
  const count = attachments.length;
  const rest = count - MOST;
  const tile = (index: number) => (
    <TouchableOpacity
      key={index}
      accessibilityRole="button"
      accessibilityLabel={t('name_picture', { number: index + 1, count })}
      activeOpacity={0.7}
      onPress={() => showPictures(attachments, index)}
      {...held(delegate.onLongPress)}
      style={[styles.tile, count > 1 && styles.bordered]}
    >
      <FetchImage source={storedAddress(attachments[index]?.url ?? '')} style={styles.picture} />
      {rest > 0 && index === MOST - 1 && (
        <View style={styles.more}>
          <Text allowFontScaling={false} style={[textStyles.b_24, styles.moreText]}>
            +{rest}
          </Text>
        </View>
      )}
    </TouchableOpacity>
  );

  return (
    <View style={[styles.block, size, extractMargin(margin)]}>
      {rowsOf(count).map((tiles) => (
        <View key={tiles[0]} style={styles.row}>
          {tiles.map(tile)}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { borderRadius: 12, overflow: 'hidden', backgroundColor: NeutralColor['neutral-90'] },
  row: { flex: 1, flexDirection: 'row' },
  tile: { flex: 1 },
  bordered: { borderWidth: 1, borderColor: ContainerColors.white },
  picture: { flex: 1 },
  more: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(61, 68, 88, 0.8)',
  },
  moreText: { fontSize: 34, color: colorStyles.white },
});
