import { StyleSheet, Text, View } from 'react-native';

import { picture, type Drawing } from '../../pictures';
import { CImage } from '../core/CImage';
import { ProfileImage } from '../core/ProfileImage';
import { TouchableScale } from '../core/touchables';
import { colorStyles, textStyles } from '../FlatStyles';
import { SubtitleText2 } from './typography';

interface Pictured {
  imgSource: Drawing;
  text: string;
}

const Label = ({ imgSource, text }: Pictured) => (
  <View style={styles.label}>
    <CImage src={imgSource} />
    <SubtitleText2 color="primary" bold="semi-bold" margin={{ left: 12 }}>
      {text}
    </SubtitleText2>
  </View>
);

/** Leads somewhere. Not the row of the same name that the settings show. */
export function ListItemA({ onPress, ...label }: Pictured & { onPress: () => void }) {
  return (
    <TouchableScale onPress={onPress}>
      <View style={[styles.wide, { marginBottom: 4 }]}>
        <Label {...label} />
        <CImage src={picture('IC_ARROWS_RIGHT_INACTIVE')} />
      </View>
    </TouchableScale>
  );
}

interface ButtonRow extends Pictured {
  buttonText: string;
  buttonTextColor: string;
  onPress: () => void;
}

/** Only its button can be pressed. */
export function ListItemB({ buttonText, buttonTextColor, onPress, ...label }: ButtonRow) {
  return (
    <View style={[styles.wide, { marginTop: 4 }]}>
      <Label {...label} />
      <TouchableScale onPress={onPress} activeColor={colorStyles.white}>
        <View style={[styles.button, { borderColor: buttonTextColor }]}>
          <Text style={[textStyles.b_14, { color: buttonTextColor }]}>{buttonText}</Text>
        </View>
      </TouchableScale>
    </View>
  );
}

/** A person: picture, name, address. */
export function ListItemC({
  profileImagePath,
  name,
  email,
}: {
  profileImagePath: string;
  name: string;
  email: string;
}) {
  return (
    <View style={styles.person}>
      <ProfileImage profilePath={profileImagePath} radius={20} />
      <Text style={[textStyles.b_16, styles.faint, styles.name]}>{name}</Text>
      <Text style={[textStyles.r_14, styles.faint, styles.email]}>{email}</Text>
    </View>
  );
}

/** Tells that a list is empty. */
export function ListItemD({ imgSource, text }: Pictured) {
  return (
    <View style={styles.empty}>
      <CImage src={imgSource} size={{ width: 40, height: 40 }} />
      <Text style={[textStyles.r_14, styles.faint, styles.message]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center' },
  wide: {
    flexGrow: 1,
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    marginHorizontal: 12,
  },
  button: { width: 104, height: 40, borderWidth: 2, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  person: { flexGrow: 1, minHeight: 122, paddingHorizontal: 28, paddingVertical: 12 },
  faint: { color: 'rgba(19, 20, 23, 0.7)' },
  name: { marginTop: 8 },
  email: { maxWidth: 193 },
  empty: {
    flexGrow: 1,
    minHeight: 80,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 28,
    marginTop: 4,
  },
  message: { flexShrink: 1, marginLeft: 20 },
});
