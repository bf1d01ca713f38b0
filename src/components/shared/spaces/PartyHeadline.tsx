import { StyleSheet, View } from 'react-native';

import { picture } from '../../../pictures';
import { CImage, HeadlineM } from '../../QuorvelDesign';

const drawing = { width: 64, height: 64 };

/** A welcome under two drawings of a party; higher up, long words would run into them. */
export const PartyHeadline = ({ children }: { children: string }) => (
  <>
    <View style={styles.party}>
      <CImage src={picture('Illustrations_Small_Event_Left')} size={drawing} />
      <CImage src={picture('Illustrations_Small_Event_Right')} size={drawing} />
    </View>
    <HeadlineM textAlign="center" margin={{ top: -6 }}>
      {children}
    </HeadlineM>
  </>
);

const styles = StyleSheet.create({
  party: { flexDirection: 'row', justifyContent: 'space-between' },
});
