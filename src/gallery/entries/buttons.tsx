import { useState, type ReactNode } from 'react';

import * as Light from '../../components/LightDesign';
import { ButtonA, ButtonB, ButtonC, FloatingButton, icon, SquircleIconButton } from '../../components/QuorvelDesign';
import { narrow, wide } from '../entry';
import { say } from '../say';

const save = say('Save', '저장');
const press = () => {};
const plus = { src: icon('plus') };
const whitePlus = { src: icon('plus', { color: '#ffffff' }) };

/** Counts what a button does. */
function Counting({ button }: { button: (press: () => void) => ReactNode }) {
  const [presses, setPresses] = useState(0);
  return (
    <>
      {button(() => setPresses((count) => count + 1))}
      <Light.CaptionText1>{`${presses}`}</Light.CaptionText1>
    </>
  );
}

const lightStates = (Button: typeof Light.ButtonB) => ({
  small: <Button size="small" text={save} onPress={press} />,
  medium: <Button size="medium" text={save} onPress={press} />,
  large: <Button size="large" text={save} onPress={press} />,
  xlarge: <Button size="xlarge" text={save} onPress={press} />,
  disabled: <Button size="medium" state="disabled" text={save} onPress={press} />,
  abnormal: <Button size="medium" state="abnormal" text={save} onPress={press} />,
  progress: <Button size="medium" state="progress" text={save} onPress={press} />,
  icon: <Button size="medium" text={save} icon={{ ...plus, position: 'left' }} onPress={press} />,
});

export const buttons = {
  ButtonA: narrow({
    medium: <ButtonA size="medium" text={save} onPress={press} />,
    small: <ButtonA text={save} onPress={press} />,
    pressed: <ButtonA size="medium" state="pressed" text={save} />,
    selected: <ButtonA size="medium" state="selected" text={save} />,
    disabled: <ButtonA size="medium" state="disabled" text={save} />,
    progress: <ButtonA size="medium" isProgress text={save} />,
    icon: <ButtonA size="medium" text={save} icon={whitePlus} />,
    'small icon': <ButtonA text={save} icon={{ ...whitePlus, size: 'small' }} />,
    'icon alone': <ButtonA size="medium" icon={{ ...whitePlus, accessibilityLabel: 'Add' }} />,
    destructive: <ButtonA size="medium" text={say('Delete', '삭제')} backgroundColor="#ff4438" />,
  }),
  'ButtonA wide': wide({ full: <ButtonA size="medium" text={save} isFullWithBtn onPress={press} /> }),
  ButtonB: narrow({
    medium: <ButtonB size="medium" text={save} hasBorder onPress={press} />,
    small: <ButtonB text={save} hasBorder onPress={press} />,
    plain: <ButtonB size="medium" text={save} onPress={press} />,
    selected: <ButtonB size="medium" state="selected" text={save} />,
    disabled: <ButtonB size="medium" state="disabled" text={save} hasBorder />,
    progress: <ButtonB size="medium" isProgress text={save} hasBorder />,
    icon: <ButtonB size="medium" text={save} hasBorder icon={plus} />,
    'icon right': (
      <ButtonB text={save} hasBorder icon={{ ...plus, size: 'small', position: 'right', accessibilityLabel: 'Add' }} />
    ),
    'icon alone': <ButtonB size="medium" icon={{ ...plus, accessibilityLabel: 'Add' }} />,
    red: <ButtonB size="medium" text={say('Leave', '나가기')} hasBorder overwriteColor="#ff4438" />,
  }),
  ButtonC: narrow({
    none: <ButtonC size="medium" text={save} />,
    enabled: <ButtonC size="medium" state="enabled" text={save} />,
    pressed: <ButtonC size="medium" state="pressed" text={save} />,
    selected: <ButtonC size="medium" state="selected" text={save} />,
    disabled: <ButtonC size="medium" state="disabled" text={save} />,
  }),
  SquircleIconButton: narrow({
    enabled: <SquircleIconButton size="medium" icon={{ ...plus, accessibilityLabel: 'Add' }} hasBorder />,
    selected: <SquircleIconButton size="medium" icon={{ ...plus, accessibilityLabel: 'Add' }} state="selected" />,
    disabled: <SquircleIconButton size="medium" text={save} state="disabled" hasBorder />,
  }),
  Presses: narrow({
    current: <Counting button={(press) => <ButtonA text={save} onPress={press} />} />,
    light: <Counting button={(press) => <Light.ButtonA size="small" text={save} onPress={press} />} />,
    'light text': <Counting button={(press) => <Light.ButtonC size="small" text={save} onPress={press} />} />,
  }),
  FloatingButton: wide({ enabled: <FloatingButton text={{ value: save }} icon={whitePlus} /> }),
  'Light ButtonA': wide({
    ...lightStates(Light.ButtonA),
    dark: <Light.ButtonA size="medium" theme="dark" text={save} onPress={press} />,
  }),
  'Light ButtonB': wide(lightStates(Light.ButtonB)),
  'Light ButtonC': wide({
    medium: <Light.ButtonC size="medium" text={save} onPress={press} />,
    disabled: <Light.ButtonC size="medium" state="disabled" text={save} onPress={press} />,
    progress: <Light.ButtonC size="medium" state="progress" text={save} onPress={press} />,
  }),
};
