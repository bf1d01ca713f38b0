import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { BodyText2, Light } from '../../../../components/LightDesign';
import { faint } from '../../../../components/LightDesign/colors';
import { AttachmentsRow } from '../../../../components/shared/attachments/AttachmentsRow';
import { t } from '../../../../i18n';
import type { ContentDescriptionInput } from '../../../../services/navigation/routes';
import { StoredText } from './StoredText';

interface Props {
  description?: ContentDescriptionInput;
  onPress: () => void;
}

/** Shows the description, and leads to the page on which it is written. */
export function DescriptionField({ description, onPress }: Props) {
  const { images = [], documents = [] } = description ?? {};
  return (
    <View style={styles.box}>
      <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.text}>
        {description ? (
          <StoredText description={description} />
        ) : (
          <BodyText2 color={faint}>{t('F030_010_text_add_description')}</BodyText2>
        )}
      </TouchableOpacity>
      {images.length + documents.length > 0 && (
        <View style={styles.files}>
          <AttachmentsRow attributes={{ isPreview: true }} dataSource={{ images, documents }} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 120, borderWidth: 1, borderRadius: 8, borderColor: Light[100] },
  text: { flexGrow: 1, padding: 14 },
  files: { paddingHorizontal: 14, paddingBottom: 14 },
});
