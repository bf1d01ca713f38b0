import { TransitionPresets, type StackNavigationOptions } from '@react-navigation/stack';

/** Every screen draws its own bar. */
export const cardOptions: StackNavigationOptions = {
  ...TransitionPresets.SlideFromRightIOS,
  headerShown: false,
  gestureEnabled: true,
  // In a browser a card would grow with its content, and a page with buttons at its bottom would push them off.
  cardStyle: { flex: 1 },
};

/** Laid over the screen below, which stays drawn. */
export const transparentModalOption: StackNavigationOptions = {
  ...TransitionPresets.ModalSlideFromBottomIOS,
  presentation: 'transparentModal',
};

export const modalOption: StackNavigationOptions = {
  ...TransitionPresets.ScaleFromCenterAndroid,
  presentation: 'modal',
};

export const bottomSheetOption: StackNavigationOptions = {
  ...TransitionPresets.BottomSheetAndroid,
  presentation: 'transparentModal',
};
