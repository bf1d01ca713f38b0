import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { CImage, HeadingText6, ListItemA, SubtitleText1, SubtitleText2 } from '../../../../components/LightDesign';
import { picture } from '../../../../pictures';

export const Heading = ({ children }: { children: string }) => (
  <HeadingText6 accessibilityRole="header" color="primary" bold="bold" margin={{ top: 15, bottom: 15 }}>
    {children}
  </HeadingText6>
);

export const SubHeading = ({ children }: { children: string }) => (
  <SubtitleText1 accessibilityRole="header" color="primary" bold="semi-bold" margin={{ top: 17, bottom: 17 }}>
    {children}
  </SubtitleText1>
);

export const Label = ({ children, isMandatory }: { children: string; isMandatory?: boolean }) => (
  <View style={styles.label}>
    <SubtitleText2 color="secondary" bold="semi-bold">
      {children}
    </SubtitleText2>
    {isMandatory && <CImage src={picture('IC_CONTENTS_MANDATORY')} size={{ width: 12, height: 12 }} />}
  </View>
);

/** The frame around a value that is chosen elsewhere. */
export const ValueFrame = ({ children }: { children: string }) => (
  <View style={styles.frame}>
    <SubtitleText2 color="primary" numberOfLines={1} fillWidth margin={{ right: 8 }}>
      {children}
    </SubtitleText2>
    <CImage src={picture('IC_ARROWS_DOWN_NOR')} size="small" />
  </View>
);

interface ValueProps {
  /** What the value is of, for screen readers. */
  name: string;
  value: string;
  onPress: () => void;
}

export const Value = ({ name, value, onPress }: ValueProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={`${name}, ${value}`}
    onPress={onPress}
    style={styles.fill}
  >
    <ValueFrame>{value}</ValueFrame>
  </TouchableOpacity>
);

/** Values side by side. */
export const Values = ({ children }: { children: ReactNode }) => <View style={styles.values}>{children}</View>;

interface CheckProps extends Pick<ComponentProps<typeof ListItemA>, 'title' | 'subTitle' | 'onPress'> {
  isOn: boolean;
}

export const CheckRow = ({ isOn, ...row }: CheckProps) => (
  <ListItemA {...row} size="medium" state={isOn ? 'selected' : 'normal'} choice={{ kind: 'checkbox', isOn }} />
);

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', gap: 2, marginTop: 12, marginBottom: 4 },
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: '#d7dbe7',
  },
  fill: { flex: 1 },
  values: { flexDirection: 'row', gap: 8 },
});
