import { useRoute, type RouteProp } from '@react-navigation/native';

import { Dialog, type DialogProps } from '../../components/QuorvelDesign';

type Params = { DialogModal: { dialogProps: DialogProps } };

/** A dialog that is a screen of its own. */
export function DialogModal() {
  const { params } = useRoute<RouteProp<Params, 'DialogModal'>>();
  return <Dialog {...params.dialogProps} isFromNavigation />;
}
