import type { ReactNode } from 'react';

import { ButtonA } from '../../../components/QuorvelDesign';
import { FormPage } from '../../../components/shared/pages/FormPage';
import { t, type TextKey } from '../../../i18n';
import { SettingsBar } from '../settings/SettingsPage';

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
    bar={<SettingsBar title="Word_Delete_Account" />}
    footer={
      <ButtonA
        size="medium"
        isFullWithBtn
        text={t(action)}
        state={isReady ? 'enabled' : 'disabled'}
        isProgress={isBusy}
        onPress={onPress}
      />
    }
  >
    {children}
  </FormPage>
);
