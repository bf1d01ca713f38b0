import { icon } from '../../components/core/Icon';
import * as Light from '../../components/legacy';
import { TextInputA, TextInputTitle } from '../../components/QuorvelDesign';
import type { Group } from '../entry';
import { say } from '../say';

const name = say('Space name', '공간 이름');
const author = <Light.CaptionText1 color="secondary">{say('Jane Doe', '김하나')}</Light.CaptionText1>;
const filled = say('Morning class', '아침 수업');

export const fields: Group = {
  name: 'fields',
  entries: [
    {
      name: 'TextInputA',
      states: {
        empty: <TextInputA placeholder={name} maxCharacter={30} />,
        filled: <TextInputA placeholder={name} defaultValue={filled} maxCharacter={30} />,
        required: <TextInputA placeholder={name} required maxCharacter={30} />,
        small: <TextInputA placeholder={name} size="small" />,
        invalid: <TextInputA placeholder={name} defaultValue="0" minRange={1} />,
        icons: <TextInputA placeholder={name} iconGroup={[{ src: icon('magnifier') }]} />,
        password: <TextInputA placeholder={name} defaultValue="0123456789" secureTextEntry />,
        'several lines': (
          <TextInputA placeholder={name} defaultValue={`${filled}\n${filled}`} multiline maxCharacter={100} />
        ),
        centred: <TextInputA defaultValue="1234" textAlignCenter hideClearButton />,
        'read only': <TextInputA defaultValue="name@example.com" editable={false} />,
      },
    },
    {
      name: 'TextInputTitle',
      states: { plain: <TextInputTitle title={name} />, required: <TextInputTitle title={name} isRequired /> },
    },
    {
      name: 'Light TextInputA',
      states: {
        empty: <Light.TextInputA placeholder={name} maxCharacter={30} size="large" />,
        filled: <Light.TextInputA defaultValue={filled} maxCharacter={30} />,
        small: <Light.TextInputA placeholder={name} size="small" />,
        xlarge: <Light.TextInputA placeholder={name} size="xlarge" />,
        password: <Light.TextInputA defaultValue="0123456789" secureTextEntry size="large" />,
      },
    },
    {
      name: 'TextInputB',
      states: {
        empty: <Light.TextInputB placeholder={name} minCharacter={10} maxCharacter={100} />,
        required: <Light.TextInputB placeholder={name} required />,
        filled: <Light.TextInputB defaultValue={filled} maxCharacter={100} />,
      },
    },
    {
      name: 'TextInputE',
      states: {
        empty: <Light.TextInputE placeholder={name} additionalElement={author} />,
        filled: <Light.TextInputE defaultValue={filled} additionalElement={author} />,
      },
    },
  ],
};
