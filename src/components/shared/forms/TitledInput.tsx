import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { TextInputA, TextInputTitle } from '../../QuorvelDesign';

interface Props extends Omit<ComponentProps<typeof TextInputA>, 'accessibilityLabel'> {
  title: string;
}

/** A field under its title, which screen readers call it by too. */
export const TitledInput = ({ title, ...input }: Props) => (
  <View>
    <TextInputTitle title={title} isRequired={input.required} margin={{ left: 4, bottom: 2 }} />
    <TextInputA {...input} accessibilityLabel={title} />
  </View>
);
