import type { ReactNode } from 'react';

import { FlowBar } from '../../../components/shared/pages/FlowBar';
import { FormButton } from '../../../components/shared/pages/FormButton';
import { FormPage } from '../../../components/shared/pages/FormPage';
import type { TextKey } from '../../../i18n';

interface Props {
  /** What the button at the foot says. */
  action: TextKey;
  isReady: boolean;
  isBusy?: boolean;
  onPress: () => void;
  children?: ReactNode;
}

/** A step on the way out. */
export const DeletionPage = ({ action, isReady, isBusy, onPress, children }: Props) => (
  <FormPage
    bar={<FlowBar title="Word_Delete_Account" />}
    footer={<FormButton text={action} isReady={isReady} isBusy={isBusy} onPress={onPress} />}
  >
    {children}
  </FormPage>
);
