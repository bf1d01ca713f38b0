import { TransitionPresets, type StackNavigationOptions } from '@react-navigation/stack';

/** Every screen draws its own bar. Screens below the top are not drawn again until they show. */
export const cardOptions: StackNavigationOptions = {
  ...TransitionPresets.SlideFromRightIOS,
  headerShown: false,
  gestureEnabled: true,
  freezeOnBlur: true,
  // In a browser a card would grow with its content, and a page with buttons at its bottom would push them off.
  cardStyle: { flex: 1 },
};

/** For the home tab: it loads what all screens share, and follows links and notifications. */
export const awake = { freezeOnBlur: false };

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
