import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { NeutralColor, TextInputA, TextInputTitle } from '../../components/QuorvelDesign';

/** The ring around a focused field lies outside the lines of the page. */
const ring = { top: 4, left: -4, right: -4 };

interface Props extends ComponentProps<typeof TextInputA> {
  title: string;
}

/** A field under its name. */
export const Field = ({ title, required, ...field }: Props) => (
  <View>
    <TextInputTitle title={title} isRequired={required} />
    <TextInputA required={required} accessibilityLabel={title} margin={ring} {...field} />
  </View>
);

/** The same for what can't be changed here. */
export const FixedField = ({ title, text }: { title: string; text: string | null | undefined }) => (
  <Field title={title} defaultValue={text ?? ''} editable={false} style={styles.fixed} />
);

const styles = StyleSheet.create({ fixed: { backgroundColor: NeutralColor['neutral-90'], borderRadius: 12 } });
