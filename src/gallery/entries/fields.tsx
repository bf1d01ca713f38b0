import { useState } from 'react';

import * as Light from '../../components/LightDesign';
import { icon, TextInputA, TextInputTitle } from '../../components/QuorvelDesign';
import { wide } from '../entry';
import { say } from '../say';

const name = say('Space name', '공간 이름');
const author = <Light.CaptionText1 color="secondary">{say('Jane Doe', '김하나')}</Light.CaptionText1>;
const filled = say('Morning class', '아침 수업');

const sizes = ['10', '20', '30', '40', '50'];

function PageSize() {
  const [size, setSize] = useState('20');
  return <Light.TextInputD pickerData={sizes} defaultItem={size} onPressDone={setSize} />;
}

const roles: Record<string, string[]> = {
  [say('Admin', '관리자')]: [say('Teacher', '교사'), say('Assistant', '조교')],
  [say('Participant', '참여자')]: [say('Student', '학생'), say('Parent', '학부모'), say('Guest', '손님')],
};
const permissions = Object.keys(roles);

function PermissionAndRole() {
  const [turned, setTurned] = useState(permissions[0] ?? '');
  const [done, setDone] = useState<string[]>([]);
  return (
    <Light.TextInputD
      pickerData={permissions}
      subPickerData={roles[turned]}
      defaultItem={done.join(', ')}
      onChangeItem={setTurned}
      onPressDone={(permission) => setDone([permission])}
      subOnPressDone={(role) => setDone((chosen) => [...chosen, role])}
    />
  );
}

export const fields = {
  TextInputA: wide({
    empty: <TextInputA placeholder={name} maxCharacter={30} />,
    filled: <TextInputA placeholder={name} defaultValue={filled} maxCharacter={30} />,
    required: <TextInputA placeholder={name} required maxCharacter={30} />,
    short: <TextInputA placeholder={name} required maxCharacter={5} />,
    'too long': <TextInputA accessibilityLabel={name} defaultValue="0123456" maxCharacter={5} />,
    small: <TextInputA placeholder={name} size="small" />,
    invalid: <TextInputA placeholder={name} defaultValue="0" minRange={1} />,
    icons: <TextInputA placeholder={name} iconGroup={[{ src: icon('magnifier') }]} />,
    password: <TextInputA placeholder={name} defaultValue="0123456789" secureTextEntry />,
    'several lines': (
      <TextInputA placeholder={name} defaultValue={`${filled}\n${filled}`} multiline maxCharacter={100} />
    ),
    centred: <TextInputA accessibilityLabel={name} defaultValue="1234" textAlignCenter hideClearButton />,
    'read only': <TextInputA accessibilityLabel={name} defaultValue="name@example.com" editable={false} />,
  }),
  TextInputTitle: wide({
    plain: <TextInputTitle title={name} />,
    required: <TextInputTitle title={name} isRequired />,
  }),
  'Light TextInputA': wide({
    empty: <Light.TextInputA placeholder={name} maxCharacter={30} size="large" />,
    filled: <Light.TextInputA accessibilityLabel={name} defaultValue={filled} maxCharacter={30} />,
    short: <Light.TextInputA placeholder={name} required maxCharacter={5} />,
    small: <Light.TextInputA placeholder={name} size="small" />,
    xlarge: <Light.TextInputA placeholder={name} size="xlarge" />,
    password: <Light.TextInputA accessibilityLabel={name} defaultValue="0123456789" secureTextEntry size="large" />,
  }),
  TextInputB: wide({
    empty: <Light.TextInputB placeholder={name} minCharacter={10} maxCharacter={100} />,
    required: <Light.TextInputB placeholder={name} required />,
    filled: <Light.TextInputB placeholder={name} defaultValue={filled} maxCharacter={100} />,
  }),
  TextInputC: wide({
    empty: <Light.TextInputC pickerData={sizes} accessibilityLabel={name} required />,
    chosen: <Light.TextInputC pickerData={sizes} accessibilityLabel={name} setDefault />,
    disabled: <Light.TextInputC pickerData={sizes} accessibilityLabel={name} disabled />,
  }),
  TextInputD: wide({ 'one wheel': <PageSize />, 'two wheels': <PermissionAndRole /> }),
  TextInputE: wide({
    empty: <Light.TextInputE placeholder={name} additionalElement={author} />,
    filled: <Light.TextInputE placeholder={name} defaultValue={filled} additionalElement={author} />,
  }),
};
