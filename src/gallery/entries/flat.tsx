import { useState } from 'react';

import { CourseEnableSwitchRow, LineInput, RectangleButton, TitleBreak } from '../../components/FlatStyles';
import { picture } from '../../pictures';
import { wide } from '../entry';
import { say } from '../say';

const add = say('Add role', '역할 추가하기');
const press = () => {};

function Code() {
  const [isActive, setActive] = useState(true);
  return (
    <CourseEnableSwitchRow
      title={say('Invitation code', '초대 코드')}
      description={isActive ? say('In use', '사용 중이에요') : say('Not in use', '사용하지 않아요')}
      value={isActive}
      onValueChange={setActive}
    />
  );
}

function Role({ start = '' }: { start?: string }) {
  const [name, setName] = useState(start);
  return <LineInput text={name} onChangeText={setName} placeholder={say('Name of the role', '역할 이름')} />;
}

export const flat = {
  CourseEnableSwitchRow: wide({ on: <Code /> }),
  RectangleButton: wide({
    enabled: <RectangleButton label={add} onPress={press} />,
    icon: <RectangleButton label={add} leftIcon={picture('plus')} onPress={press} />,
    disabled: <RectangleButton label={add} disabled onPress={press} />,
    loading: <RectangleButton label={add} loading onPress={press} />,
  }),
  LineInput: wide({ empty: <Role />, filled: <Role start={say('Teacher', '선생님')} /> }),
  TitleBreak: wide({ title: <TitleBreak text={say('Admins', '관리자')} /> }),
};
