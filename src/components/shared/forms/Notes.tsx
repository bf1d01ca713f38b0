import { StyleSheet, View } from 'react-native';

import { picture, type DrawingName } from '../../../pictures';
import { BodyText3, CImage, ContainerColors } from '../../LightDesign';

interface Props {
  bullet: DrawingName;
  notes: string[];
}

/** What to mind when filling in the fields, on a grey ground. */
export const Notes = ({ bullet, notes }: Props) => (
  <View style={styles.box}>
    {notes.map((note) => (
      <View key={note} style={styles.note}>
        <CImage src={picture(bullet)} size="small" />
        <BodyText3 color="secondary" shrinkWidth>
          {note}
        </BodyText3>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  box: { marginTop: 8, padding: 12, gap: 4, borderRadius: 8, backgroundColor: ContainerColors.f2f3f7 },
  note: { flexDirection: 'row', gap: 4 },
});
