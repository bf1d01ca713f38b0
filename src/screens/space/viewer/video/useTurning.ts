import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useAtom } from 'jotai';
import { useCallback, useEffect } from 'react';
import { Keyboard } from 'react-native';

import { onBackButton } from '../../../../platform/backButton';
import { orientation } from '../../../../platform/orientation';
import { systemBars } from '../../../../platform/systemBars';
import { StateAtoms } from '../../../../state';

/** The whole screen, turned, for as long as somebody wants it. */
export function useTurning() {
  const navigation = useNavigation();
  const [turned, setTurned] = useAtom(StateAtoms.ScreenAtom.orientation);
  const isTurned = turned !== 'portrait';
  const turn = (toLandscape: boolean) => setTurned(toLandscape ? 'landscape-right' : 'portrait');

  useEffect(() => {
    Keyboard.dismiss();
    if (!isTurned) return;
    orientation.lock('landscape');
    systemBars.setStatusBarHidden(true);
    systemBars.setNavigationBarHidden(true);
    navigation.setOptions({ autoHideHomeIndicator: true });
    const stopListening = onBackButton(() => {
      setTurned('portrait');
      return true;
    });
    return () => {
      stopListening();
      orientation.lock('portrait');
      systemBars.setStatusBarHidden(false);
      systemBars.setNavigationBarHidden(false);
      navigation.setOptions({ autoHideHomeIndicator: false });
    };
  }, [isTurned, setTurned, navigation]);
  // Another screen that opens above it stands upright.
  useFocusEffect(useCallback(() => () => setTurned('portrait'), [setTurned]));
  return { isTurned, turn };
}
