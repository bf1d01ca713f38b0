import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyText2, CImage, HeadingText6 } from '../../../components/LightDesign';
import { picture, type DrawingName } from '../../../pictures';
import { deviceInfo } from '../../../services/deviceInfo';

const [DRAWING, GAP] = deviceInfo.isShort ? [48, 8] : [120, 24];

interface Props {
  illustration: DrawingName;
  email: string;
  text: string;
  children?: ReactNode;
}

/** What became of an address, in the middle of the page. */
export const EmailMessage = ({ illustration, email, text, children }: Props) => (
  <View style={styles.page}>
    <Illustration name={illustration} />
    <HeadingText6 bold="bold" color="primary" textAlign="center" margin={{ top: GAP, bottom: GAP }}>
      {email}
    </HeadingText6>
    <BodyText2 color="primary" textAlign="center">
      {text}
    </BodyText2>
    {children}
  </View>
);

export const Illustration = ({ name }: { name: DrawingName }) => (
  <View style={styles.illustration}>
    <CImage src={picture(name)} size={{ width: DRAWING, height: DRAWING }} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  illustration: { alignItems: 'center' },
});
