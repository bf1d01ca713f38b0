import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import * as Flat from '../../components/FlatStyles';
import * as Light from '../../components/LightDesign';
import * as Current from '../../components/QuorvelDesign';
import { wide } from '../entry';
import { say } from '../say';

const { DisplayL, DisplayM, DisplayS, HeadlineL, HeadlineM, HeadlineS, TitleXL, TitleL, TitleM, TitleS } = Current;
const { LabelL, LabelM, BodyL, BodyM } = Current;
const { HeadingText1, HeadingText2, HeadingText3, HeadingText4, HeadingText5, HeadingText6 } = Light;
const { SubtitleText1, SubtitleText2, BodyText1, BodyText2, BodyText3 } = Light;
const { CaptionText1, CaptionText2, ButtonText1, ButtonText2 } = Light;

const words = say('Learning together', '함께 배우는 공간');
const long = say(
  'A space for a class, a course or a whole school: questions, answers, videos and surveys in one place.',
  '수업과 강의, 학교를 위한 공간입니다. 질문과 답변, 영상과 설문을 한곳에서 만나 보세요.',
);

const current = { DisplayL, DisplayM, DisplayS, HeadlineL, HeadlineM, HeadlineS, TitleXL, TitleL, TitleM, TitleS };
const currentSmall = { LabelL, LabelM, BodyL, BodyM };
const headings = { HeadingText1, HeadingText2, HeadingText3, HeadingText4, HeadingText5, HeadingText6 };
const bodies = { SubtitleText1, SubtitleText2, BodyText1, BodyText2, BodyText3, CaptionText1, CaptionText2 };

const scale = (types: Record<string, (props: { children: string }) => ReactNode>) =>
  Object.fromEntries(Object.entries(types).map(([name, Type]) => [name, <Type key={name}>{words}</Type>]));

const swatches = (colors: object) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
    {Object.entries(colors).map(([name, color]) => (
      <View key={name} style={{ width: 72 }}>
        <View style={{ height: 24, backgroundColor: String(color) }} />
        <Text style={{ fontSize: 9 }}>{name}</Text>
      </View>
    ))}
  </View>
);

export const texts = {
  'Current type': wide(scale({ ...current, ...currentSmall })),
  BodyL: wide({
    'two lines': <BodyL numberOfLines={2}>{long + long}</BodyL>,
    'coloured, centred': (
      <BodyL color="neutral-40" textAlign="center">
        {long}
      </BodyL>
    ),
    segments: (
      <BodyL>
        {[
          { value: say('Plain, ', '보통, ') },
          { value: say('red, ', '빨강, '), color: '#ff4438' },
          { value: say('underlined, ', '밑줄, '), textDecorationLine: 'underline' },
          { value: 'code()', isCodeText: true },
        ]}
      </BodyL>
    ),
    pressable: <BodyL onPress={() => {}}>{words}</BodyL>,
  }),
  'Light type': wide(scale({ ...headings, ...bodies, ButtonText1, ButtonText2 })),
  BodyText3: wide({
    weights: (
      <BodyText3 color="secondary">
        {[
          { value: say('Regular ', '보통 ') },
          { value: say('semi-bold ', '조금 굵게 '), bold: 'semi-bold' },
          { value: say('bold', '굵게'), bold: 'bold', color: 'abnormal' },
        ]}
      </BodyText3>
    ),
  }),
  'Flat type': wide(
    Object.fromEntries(
      Object.entries(Flat.textStyles).map(([name, style]) => [
        name,
        <Text key={name} style={style}>
          {words}
        </Text>,
      ]),
    ),
  ),
  Colours: wide({
    NeutralColor: swatches(Current.NeutralColor),
    AlertColor: swatches(Current.AlertColor),
    SubColor: swatches(Current.SubColor),
    Light: swatches(Current.Light),
    TextColors: swatches(Current.TextColors.light),
    BadgeColors: swatches(Current.BadgeColors),
    colorStyles: swatches(Flat.colorStyles),
  }),
};
