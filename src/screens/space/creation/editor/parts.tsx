import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import {
  BodyM,
  CImage,
  HeadlineS,
  Icon,
  LabelM,
  NeutralColor,
  NewTouchableScale,
  TitleM,
} from '../../../../components/QuorvelDesign';
import { t, type TextKey } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { StateAtoms, useAtomValue } from '../../../../state';
import { Language } from '../../../../wire/accounts';

export const Section = ({ number, title, children }: { number: number; title: TextKey; children: ReactNode }) => (
  <View style={styles.section}>
    <HeadlineS accessibilityRole="header">{`${number}. ${t(title)}`}</HeadlineS>
    {children}
  </View>
);

export const Subtitle = ({ text }: { text: TextKey }) => <TitleM margin={{ top: 8 }}>{t(text)}</TitleM>;

/** Explains something, in passing. */
export const Nudge = ({ text }: { text: TextKey }) => (
  <View style={styles.nudge}>
    <BodyM color="neutral-40">{t(text)}</BodyM>
  </View>
);

/** How high the drawings are for their width. */
const DRAWING = 504 / 1074;

/** Shows where roles and tags are seen. The picture speaks the language of the account. */
export function Example({ of }: { of: 'Role' | 'Category' }) {
  const width = useWindowDimensions().width - 32;
  const isKorean = useAtomValue(StateAtoms.UserAtom.state)?.language === Language.Korean;
  return (
    <View style={styles.example}>
      <CImage
        src={picture(`Illustrations_Create_Space_${of}_${isKorean ? 'KO' : 'EN'}`)}
        size={{ width, height: width * DRAWING }}
      />
    </View>
  );
}

interface ChoiceProps {
  options: { name: string; isChosen: boolean; choose: () => void }[];
  label: string;
}

/** Buttons of which one is chosen. */
export const Choice = ({ options, label }: ChoiceProps) => (
  <View style={styles.wrap} accessibilityRole="radiogroup" accessibilityLabel={label}>
    {options.map(({ name, isChosen, choose }, index) => (
      <NewTouchableScale
        key={index}
        accessibilityRole="radio"
        aria-checked={isChosen}
        onPress={choose}
        normalColor={NeutralColor[isChosen ? 'neutral-10' : 'neutral-100']}
        activeColor={NeutralColor[isChosen ? 'neutral-30' : 'neutral-80']}
        containerStyle={styles.choice}
      >
        <LabelM textAlign="center" color={isChosen ? 'neutral-100' : 'neutral-10'}>
          {name}
        </LabelM>
      </NewTouchableScale>
    ))}
  </View>
);

/** Something that goes when it is pressed. */
export const Chip = ({ name, onRemove }: { name: string; onRemove: () => void }) => (
  <NewTouchableScale
    accessibilityLabel={t('name_remove', { name })}
    onPress={onRemove}
    activeColor={NeutralColor['neutral-80']}
    containerStyle={styles.chip}
  >
    <LabelM shrinkWidth>{name}</LabelM>
    <Icon name="xInCircle" size={18} />
  </NewTouchableScale>
);

const styles = StyleSheet.create({
  section: { gap: 12, paddingVertical: 24 },
  nudge: { padding: 12, borderRadius: 12, backgroundColor: NeutralColor['neutral-95'] },
  example: { borderRadius: 8, overflow: 'hidden' },
  wrap: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  choice: {
    flexGrow: 1,
    flexBasis: '30%',
    // Room for the longest word.
    minWidth: 97,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 2,
    borderColor: NeutralColor['neutral-10'],
  },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 32,
    maxWidth: '100%',
    paddingLeft: 12,
    paddingRight: 8,
    borderWidth: 2,
    borderColor: NeutralColor['neutral-10'],
  },
});
