import { ChoiceRow, SubtitleText2 } from '../../../components/LightDesign';

interface Props {
  text: string;
  isChecked: boolean;
  onToggle: () => void;
}

export const CheckRow = ({ text, isChecked, onToggle }: Props) => (
  <ChoiceRow kind="checkbox" isOn={isChecked} onPress={onToggle}>
    <SubtitleText2 color="primary" shrinkWidth>
      {text}
    </SubtitleText2>
  </ChoiceRow>
);
