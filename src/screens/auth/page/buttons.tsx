// Not through their index, for the sake of the first view.
import { ContainerColors } from '../../../components/core/colors';
import { ButtonA, ButtonB } from '../../../components/LightDesign/buttons';

interface Props {
  text: string;
  isBusy?: boolean;
  onPress: () => void;
}

/** What the page is there for. It is ready when all is filled in. */
export const MainButton = ({ text, isReady = true, isBusy, onPress }: Props & { isReady?: boolean }) => (
  <ButtonA
    size="xlarge"
    state={isBusy ? 'progress' : isReady ? 'normal' : 'disabled'}
    text={{ value: text, bold: 'bold' }}
    textColor={ContainerColors.white}
    onPress={onPress}
  />
);

export const SecondButton = ({ text, isBusy, onPress }: Props) => (
  <ButtonB
    size="xlarge"
    state={isBusy ? 'progress' : 'normal'}
    text={{ value: text, bold: 'bold' }}
    onPress={onPress}
  />
);
