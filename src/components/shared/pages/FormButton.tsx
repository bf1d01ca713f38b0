import { t, type TextKey } from '../../../i18n';
import { useNewest } from '../../core/useNewest';
import { ButtonA } from '../../QuorvelDesign';

interface Props {
  text: TextKey;
  /** All is filled in. */
  isReady?: boolean;
  isBusy?: boolean;
  onPress: () => void;
}

/** The button at the foot of a form. */
export function FormButton({ text, isReady = true, isBusy, onPress }: Props) {
  const press = useNewest(() => isReady && onPress());
  return (
    <ButtonA
      size="medium"
      isFullWithBtn
      text={t(text)}
      state={isReady ? 'enabled' : 'disabled'}
      isProgress={isBusy}
      onPress={press}
    />
  );
}
