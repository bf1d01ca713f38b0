import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { picture } from '../../../pictures';
import { calculateFileSize } from '../../../services/files/fileFacts';
import { useFileDownload } from '../../../services/files/useFileDownload';
import { CImage } from '../../core/CImage';
import { ContainerColors } from '../../core/colors';
import { RemoveButton } from '../../core/RemoveButton';
import { BodyText3, CaptionText1 } from '../../LightDesign';
import { documentName } from './documentName';
import { ProgressRing } from './ProgressRing';

export interface StoredDocument {
  /** Where it lies on the file base, or still on the device. */
  url: string;
  size: number;
  name?: string;
}

interface Props {
  dataSource: { file: StoredDocument };
  delegate?: { removeItem?: (url: string) => void };
  isEditing?: boolean;
  isPreview?: boolean;
}

/** A document with its size. A press fetches and opens it, but not while it is edited or previewed. */
export function DocumentListItem({ dataSource: { file }, delegate, isEditing = false, isPreview = false }: Props) {
  const { percent, open } = useFileDownload(file.url);
  const name = documentName(file);
  const size = calculateFileSize(file.size);
  if (isEditing)
    return (
      <View style={[styles.row, styles.edited]}>
        <CImage src={picture('IC_CONTENTS_FILE_SMALL_INACTIVE')} />
        <CaptionText1 fillWidth color="secondary" numberOfLines={1} margin={beside}>
          {name}
        </CaptionText1>
        <RemoveButton name={name} onPress={() => delegate?.removeItem?.(file.url)}>
          <CImage src={picture('IC_CONTENTS_REMOVE_CIRCLE')} size="small" />
        </RemoveButton>
        <View style={styles.line} />
        <View style={styles.editedSize}>
          <CaptionText1 color="secondary">{size}</CaptionText1>
        </View>
      </View>
    );
  return (
    <TouchableOpacity
      style={styles.row}
      disabled={isPreview}
      onPress={() => void open()}
      accessibilityRole={isPreview ? undefined : 'button'}
      accessibilityLabel={`${name}, ${size}`}
    >
      <CImage src={picture('IC_CONTENTS_FILE_SMALL_ACTIVE')} size="small" />
      <BodyText3 fillWidth color="primary" numberOfLines={1} margin={beside}>
        {name}
      </BodyText3>
      <CaptionText1 color="primary" margin={{ right: 8 }}>
        {size}
      </CaptionText1>
      {!isPreview && (
        <View style={styles.state}>
          {percent === undefined ? (
            <CImage src={picture('IC_CONTENTS_DOWNLOAD_SEL')} size="small" />
          ) : (
            <ProgressRing percent={percent} />
          )}
        </View>
      )}
    </TouchableOpacity>
  );
}

const beside = { left: 8, right: 8 };

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    paddingLeft: 12,
    borderRadius: 12,
    backgroundColor: ContainerColors.f2f3f7,
  },
  edited: { backgroundColor: ContainerColors.white },
  state: { width: 32, height: 32, marginRight: 8, alignItems: 'center', justifyContent: 'center' },
  line: { width: 1, height: 20, marginLeft: 8, marginRight: 12, backgroundColor: ContainerColors.f2f3f7 },
  editedSize: { width: 80 },
});
