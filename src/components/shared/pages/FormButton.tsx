import { t, type TextKey } from '../../../i18n';
import { ButtonA } from '../../QuorvelDesign';

interface Props {
  text: TextKey;
  /** All is filled in. */
  isReady: boolean;
  isBusy?: boolean;
  onPress: () => void;
}

/** The button at the foot of a form. */
export const FormButton = ({ text, isReady, isBusy, onPress }: Props) => (
  <ButtonA
    size="medium"
    isFullWithBtn
    text={t(text)}
    state={isReady ? 'enabled' : 'disabled'}
    isProgress={isBusy}
    onPress={onPress}
  />
);
