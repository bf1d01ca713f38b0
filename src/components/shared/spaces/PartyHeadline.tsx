import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { picture } from '../../../pictures';
import { CImage, HeadlineM } from '../../QuorvelDesign';

const drawing = { width: 64, height: 64 };

/** A welcome between two drawings of a party. */
export function PartyHeadline({ children }: { children: string }) {
  // On the narrowest phones the words would run into the drawings.
  const isNarrow = useWindowDimensions().width < 375;
  return (
    <>
      <View style={styles.party}>
        <CImage src={picture('Illustrations_Small_Event_Left')} size={drawing} />
        <CImage src={picture('Illustrations_Small_Event_Right')} size={drawing} />
      </View>
      <HeadlineM bold="bold" textAlign="center" margin={{ top: isNarrow ? -6 : -24 }}>
        {children}
      </HeadlineM>
    </>
  );
}

const styles = StyleSheet.create({
  party: { flexDirection: 'row', justifyContent: 'space-between' },
});
