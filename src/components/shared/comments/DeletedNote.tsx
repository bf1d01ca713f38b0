import { StyleSheet, View } from 'react-native';

import { t } from '../../../i18n';
import { picture } from '../../../pictures';
import { BodyText2, BodyText3 } from '../../LightDesign';
import { CImage } from '../../QuorvelDesign';

interface Props {
  /** It stands in one's own, dark bubble. */
  isMine: boolean;
  isByAdmin?: boolean;
  /** It stands where another comment quotes the deleted one. */
  isQuoted?: boolean;
}

/** Stands in the place of a comment that is gone. */
export function DeletedNote({ isMine, isByAdmin = false, isQuoted = false }: Props) {
  const Text = isQuoted ? BodyText3 : BodyText2;
  return (
    <View style={styles.row}>
      <CImage src={picture(isMine ? 'IC_CONTENTS_DELETE_MYCHAT' : 'IC_CONTENTS_DELETE_GREY')} />
      <Text color={isQuoted ? 'secondary' : isMine ? 'white' : 'primary'} shrinkWidth>
        {t(isByAdmin ? 'F040_010_text_deleted_by_admin' : 'F040_010_text_deleted_message')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
