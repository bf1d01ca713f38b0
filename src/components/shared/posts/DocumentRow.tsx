import { Pressable, StyleSheet, View } from 'react-native';

import { storedFileName } from '../../../services/files/fileFacts';
import { useFileDownload } from '../../../services/files/useFileDownload';
import type { AttachmentDto } from '../../../wire/records/attachments';
import { held } from '../../core/hold';
import { BodyL, BodyM, Icon } from '../../QuorvelDesign';
import { ProgressRing } from '../attachments/ProgressRing';

interface Props {
  document: AttachmentDto;
  onLongPress?: () => void;
}

/** A document of a post or a comment. A tap fetches and opens it. */
export function DocumentRow({ document: { url, size }, onLongPress }: Props) {
  const { percent, open } = useFileDownload(url);
  const name = storedFileName(url);
  const kilobytes = `${Math.round(Number(size) / 1000)}KB`;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${name}, ${kilobytes}`}
      onPress={() => void open()}
      {...held(onLongPress)}
      style={styles.row}
    >
      <Icon name="clip" />
      <View style={styles.texts}>
        <BodyL numberOfLines={1}>{name}</BodyL>
        <BodyM color="neutral-40">{kilobytes}</BodyM>
      </View>
      {percent !== undefined && <ProgressRing percent={percent} />}
      <Icon name="downArrowDash" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  texts: { flex: 1 },
});
