import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { TextInputA, TextInputTitle } from '../../QuorvelDesign';

interface Props extends Omit<ComponentProps<typeof TextInputA>, 'accessibilityLabel' | 'margin'> {
  title: string;
}

/** The ring around a focused field lies outside the lines of the page. */
const ring = { left: -4, right: -4 };

/** A field under its title, which screen readers call it by too. */
export const TitledInput = ({ title, ...input }: Props) => (
  <View>
    <TextInputTitle title={title} isRequired={input.required} margin={{ bottom: 2 }} />
    <TextInputA {...input} accessibilityLabel={title} margin={ring} />
  </View>
);
