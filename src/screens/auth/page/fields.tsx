import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { CaptionText1, CImage, SubtitleText2, TextInputA } from '../../../components/legacy';
import { t } from '../../../i18n';
import { picture } from '../../../pictures';
import { settings } from '../../../platform/settings';

type FieldProps = ComponentProps<typeof TextInputA>;

export const Caption = ({ text, isRequired }: { text: string; isRequired?: boolean }) => (
  <View style={styles.caption}>
    <SubtitleText2 bold="semi-bold" color="secondary">
      {text}
    </SubtitleText2>
    {isRequired && <CImage src={picture('IC_BULLET_MANDATORY_SMALL')} size="small" />}
  </View>
);

export const EmailField = (props: FieldProps) => (
  <>
    <Caption text={t('Word_Email')} />
    <TextInputA
      size="large"
      accessibilityLabel={t('Word_Email')}
      placeholder={settings.SAMPLE_EMAIL}
      keyboardType="email-address"
      autoCapitalize="none"
      autoComplete="email"
      spellCheck={false}
      {...props}
    />
  </>
);

interface PasswordProps extends FieldProps {
  caption: string;
  /** The person makes it up here. */
  isNew?: boolean;
}

export const PasswordField = ({ caption, isNew, ...props }: PasswordProps) => (
  <>
    <Caption text={caption} isRequired={isNew} />
    <TextInputA
      size="large"
      accessibilityLabel={caption}
      placeholder="••••••••••"
      secureTextEntry
      autoCapitalize="none"
      autoComplete={isNew ? 'new-password' : 'current-password'}
      spellCheck={false}
      {...props}
    />
  </>
);

/** What is wrong with the field above. */
export const Fault = ({ text }: { text: string }) => (
  <View accessibilityRole="alert">
    <CaptionText1 color="abnormal" margin={{ top: 4, left: 4 }}>
      {text}
    </CaptionText1>
  </View>
);

const styles = StyleSheet.create({
  caption: { flexDirection: 'row', alignItems: 'center', marginTop: 12, marginBottom: 4, marginLeft: 4 },
});
