import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '../../../i18n';
import { picture } from '../../../pictures';
import { useSpoken } from '../../../platform/reader';
import { settings } from '../../../platform/settings';
import { ring } from '../../core/sides';
import { CaptionText1, CImage, SubtitleText2, TextInputA } from '../../LightDesign';

interface CaptionProps {
  text: string;
  isRequired?: boolean;
}

export const Caption = ({ text, isRequired }: CaptionProps) => (
  <View style={styles.caption}>
    <SubtitleText2 bold="semi-bold" color="secondary">
      {text}
    </SubtitleText2>
    {isRequired && <CImage src={picture('IC_BULLET_MANDATORY_SMALL')} size="small" />}
  </View>
);

interface FieldProps extends ComponentProps<typeof TextInputA> {
  caption: string;
  isRequired?: boolean;
}

export const Field = ({ caption, isRequired, ...props }: FieldProps) => (
  <View>
    <Caption text={caption} isRequired={isRequired} />
    <TextInputA size="large" accessibilityLabel={caption} margin={ring} {...props} />
  </View>
);

export const EmailField = (props: Omit<FieldProps, 'caption'>) => (
  <Field
    caption={t('Word_Email')}
    placeholder={settings.SAMPLE_EMAIL}
    keyboardType="email-address"
    autoCapitalize="none"
    autoComplete="email"
    spellCheck={false}
    {...props}
  />
);

/** For a password of one's own, or for a new one. */
export const PasswordField = ({ isNew, ...props }: FieldProps & { isNew?: boolean }) => (
  <Field
    isRequired={isNew}
    placeholder="••••••••••"
    secureTextEntry
    autoCapitalize="none"
    autoComplete={isNew ? 'new-password' : 'current-password'}
    spellCheck={false}
    {...props}
  />
);

/** What is wrong with the field above, from the first letter on: whoever listens comes upon it after the field. */
export const Fault = ({ text }: { text: string }) => (
  <CaptionText1 color="abnormal" margin={{ top: 4 }}>
    {text}
  </CaptionText1>
);

/** What was found wrong with the field above once all was sent. */
export function Refusal({ text }: { text: string }) {
  useSpoken(text);
  return (
    <View accessibilityRole="alert">
      <Fault text={text} />
    </View>
  );
}

const styles = StyleSheet.create({
  caption: { flexDirection: 'row', alignItems: 'center', marginTop: 12 },
});
