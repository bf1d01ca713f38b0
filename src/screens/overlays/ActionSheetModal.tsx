import { useRoute, type RouteProp } from '@react-navigation/native';

import { ActionSheet, type ActionSheetProps } from '../../components/QuorvelDesign';

type Params = { ActionSheetModal: { actionSheetProps: ActionSheetProps } };

/** An action sheet that is a screen of its own. */
export function ActionSheetModal() {
  const { params } = useRoute<RouteProp<Params, 'ActionSheetModal'>>();
  return <ActionSheet {...params.actionSheetProps} isFromNavigation />;
}
