import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { picture } from '../../pictures';
import { CImage, type PictureSource } from '../core/CImage';
import { StackedButton, type DialogButton } from './DialogButton';
import { BodyL, BodyM, TitleL } from './typography';

interface Props {
  icon?: PictureSource;
  title?: string;
  subTitle_1?: string;
  subTitle_2?: string;
  buttons?: readonly DialogButton[];
}

/** What a list shows when there is nothing in it. */
export function Blank({ icon, title, subTitle_1, subTitle_2, buttons = [] }: Props) {
  // On small phones the words and buttons need the room.
  const side = useWindowDimensions().height < 700 ? 80 : 120;
  return (
    <View style={styles.column}>
      <CImage
        src={icon ?? picture('ILLUSTRATIONS_LARGE_BLANK_EMOJI_QUORVEL_GRAY')}
        size={{ width: side, height: side }}
      />
      <TitleL textAlign="center" margin={{ top: 12, bottom: 16 }}>
        {title}
      </TitleL>
      <BodyL textAlign="center" color="neutral-40" margin={{ top: title ? 0 : 16, bottom: 28 }}>
        {subTitle_1}
      </BodyL>
      <BodyM textAlign="center" color="neutral-40" margin={{ bottom: buttons.length > 0 ? 16 : 0 }}>
        {subTitle_2}
      </BodyM>
      <View style={styles.buttons}>
        {buttons.map((button, index) => (
          <StackedButton key={index} button={button} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, width: '80%', alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  buttons: { width: '80%', alignItems: 'center', gap: 12 },
});
