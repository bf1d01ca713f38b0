import { ButtonA, ButtonB, ContainerColors } from '../../../components/LightDesign';

interface Props {
  text: string;
  state?: 'normal' | 'progress' | 'disabled';
  onPress: () => void;
}

/** What the page is there for. */
export const MainButton = ({ text, state, onPress }: Props) => (
  <ButtonA
    size="xlarge"
    state={state}
    text={{ value: text, bold: 'bold' }}
    textColor={ContainerColors.white}
    onPress={onPress}
  />
);

export const SecondButton = ({ text, state, onPress }: Props) => (
  <ButtonB size="xlarge" state={state} text={{ value: text, bold: 'bold' }} textColor="secondary" onPress={onPress} />
);
