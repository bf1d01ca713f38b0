import { Pressable, StyleSheet, View } from 'react-native';

import { held } from '../../../../components/core/hold';
import { CaptionText1, CImage, ContainerColors } from '../../../../components/LightDesign';
import { ProgressRing } from '../../../../components/shared/attachments/ProgressRing';
import { picture } from '../../../../pictures';
import { calculateFileSize, storedFileName } from '../../../../services/files/fileFacts';
import { useFileDownload } from '../../../../services/files/useFileDownload';
import type { AttachmentDto } from '../../../../wire/records/attachments';

interface Props {
  file: Pick<AttachmentDto, 'url' | 'size'>;
  onLongPress?: () => void;
}

/** A file of a comment. A tap fetches and opens it. */
export function NewChatFileBubble({ file: { url, size }, onLongPress }: Props) {
  const { percent, open } = useFileDownload(url);
  const name = storedFileName(url);
  const sizeText = calculateFileSize(Number(size));
  // A long name gives way; of what kind the file is, and how large, is always seen.
  const point = name.lastIndexOf('.');
  const [begin, extension] = point < 0 ? [name, ''] : [name.slice(0, point), name.slice(point)];
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${name}, ${sizeText}`}
      onPress={() => void open()}
      {...held(onLongPress)}
      style={styles.row}
    >
      <CImage src={picture('IC_CONTENTS_ATTACHED_FILE')} />
      <View style={styles.name}>
        <CaptionText1 bold="semi-bold" numberOfLines={1}>
          {begin}
        </CaptionText1>
      </View>
      <View style={styles.fact}>
        <CaptionText1>
          {[
            { value: `${extension} `, bold: 'semi-bold' },
            { value: `(${sizeText})`, color: 'secondary' },
          ]}
        </CaptionText1>
      </View>
      {percent !== undefined && (
        <View style={styles.ring}>
          <ProgressRing percent={percent} />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    minHeight: 48,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: ContainerColors.f2f3f7,
  },
  name: { flexShrink: 1, marginLeft: 8 },
  fact: { flexShrink: 0 },
  ring: { marginLeft: 8 },
});
