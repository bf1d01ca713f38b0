import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { ring } from '../../core/sides';
import { TextInputA, TextInputTitle } from '../../QuorvelDesign';

interface Props extends Omit<ComponentProps<typeof TextInputA>, 'accessibilityLabel' | 'margin'> {
  title: string;
}

/** A field under its title, which screen readers call it by too. */
export const TitledInput = ({ title, ...input }: Props) => (
  <View>
    <TextInputTitle title={title} isRequired={input.required} margin={{ bottom: 2 }} />
    <TextInputA {...input} accessibilityLabel={title} margin={ring} />
  </View>
);
