import { StyleSheet, View } from 'react-native';

import type { PictureSource } from '../../../components/core/CImage';
import { CImage, NeutralColor, NewTouchableScale, Spinner, TitleM, BodyM } from '../../../components/QuorvelDesign';

interface Props {
  topLeftIcon: { src: PictureSource };
  /** A button of its own. */
  topRightIcon?: { src: PictureSource; onPress: () => void; accessibilityLabel: string };
  title: string;
  body: string;
  state?: 'enabled' | 'disabled';
  isProgress?: boolean;
  onPress: () => void;
}

/** One of several ways to go on. */
export function CardItem({ topLeftIcon, topRightIcon, title, body, state, isProgress, onPress }: Props) {
  const isDisabled = state === 'disabled';
  return (
    <View>
      <NewTouchableScale
        disable={isDisabled || isProgress}
        onPress={onPress}
        accessibilityLabel={`${title}, ${body}`}
        aria-busy={isProgress}
        normalColor={NeutralColor[isDisabled ? 'neutral-95' : 'neutral-100']}
        activeColor={NeutralColor['neutral-80']}
        containerStyle={styles.card}
      >
        <View style={styles.icon}>
          <CImage src={topLeftIcon.src} size="large" />
        </View>
        <TitleM color={isDisabled ? 'neutral-40' : 'neutral-10'}>{title}</TitleM>
        <BodyM numberOfLines={3} color="neutral-40" margin={{ top: 4 }}>
          {body}
        </BodyM>
      </NewTouchableScale>
      {topRightIcon && (
        <View style={styles.corner}>
          <NewTouchableScale
            onPress={topRightIcon.onPress}
            accessibilityLabel={topRightIcon.accessibilityLabel}
            hitSlop={5}
          >
            <CImage src={topRightIcon.src} size="small" padding={8} />
          </NewTouchableScale>
        </View>
      )}
      {isProgress && (
        <View style={StyleSheet.absoluteFill} pointerEvents="none">
          <Spinner />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 16, borderWidth: 1, borderColor: NeutralColor['neutral-90'] },
  icon: { alignSelf: 'flex-start', marginBottom: 12, borderRadius: 12, overflow: 'hidden' },
  corner: { position: 'absolute', top: 15, right: 12 },
});
