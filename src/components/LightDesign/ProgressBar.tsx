import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

import { t } from '../../i18n';
import { CategoryColors, ContainerColors, Light } from '../core/colors';
import { levelColor } from './levelColor';
import { CaptionText1, HeadingText5, SubtitleText2 } from './typography';

interface Props {
  percentage?: number;
  subtext?: string;
  /** Stand under the two ends. */
  displayText: { begin: string | number; end: string | number };
}

const watched = (progress: number) => t('F040_010_modal_information_watched', { progress });

interface TrackProps {
  percentage: number;
  color: string;
  style: { height: number; borderRadius: number; backgroundColor: string };
}

/** The bar grows to its value a moment after it was drawn. */
function Track({ percentage, color, style }: TrackProps) {
  const extent = useSharedValue(0);
  useEffect(() => {
    extent.set(withDelay(250, withTiming(Math.min(percentage, 100), { duration: 600 })));
  }, [extent, percentage]);
  const grown = useAnimatedStyle(() => ({ width: `${extent.get()}%` }));
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityLabel={watched(percentage)}
      aria-valuenow={percentage}
      style={[styles.track, style]}
    >
      <Animated.View style={[{ height: '100%', borderRadius: style.borderRadius, backgroundColor: color }, grown]} />
    </View>
  );
}

/** How many have done something; of the type "read" its colour tells how many. */
export function ProgressBarA({ percentage = 0, subtext, displayText, type }: Props & { type?: 'read' }) {
  const isRead = type === 'read';
  const track = {
    height: isRead ? 12 : 16,
    borderRadius: 3,
    backgroundColor: isRead ? ContainerColors.f2f3f7 : Light[100],
  };
  return (
    <View style={[styles.block, { paddingVertical: 16 }]}>
      <View style={styles.label}>
        <SubtitleText2 color="primary" bold="semi-bold">
          {watched(percentage)}
        </SubtitleText2>
        <CaptionText1 color="secondary" margin={{ left: 4 }}>
          {subtext}
        </CaptionText1>
      </View>
      <Track percentage={percentage} color={isRead ? levelColor(percentage) : CategoryColors.sea[400]} style={track} />
      <View style={styles.ends}>
        <CaptionText1 color="secondary">{String(displayText.begin)}</CaptionText1>
        <CaptionText1 color="secondary">{String(displayText.end)}</CaptionText1>
      </View>
    </View>
  );
}

/** How far the person is. */
export function ProgressBarB({ percentage = 0, subtext, displayText }: Props) {
  return (
    <View style={[styles.block, { paddingVertical: 32 }]}>
      <View style={styles.label}>
        <HeadingText5 bold="bold" color={percentage >= 100 ? 'tertiary' : 'primary'} margin={{ bottom: 12 }}>
          {watched(percentage)}
        </HeadingText5>
        <CaptionText1 color="secondary" margin={{ left: 4 }}>
          {subtext}
        </CaptionText1>
      </View>
      <Track
        percentage={percentage}
        color={CategoryColors.sea[400]}
        style={{ height: 16, borderRadius: 100, backgroundColor: Light[100] }}
      />
      <View style={styles.ends}>
        <SubtitleText2 color="secondary" bold="bold">
          {String(displayText.begin)}
        </SubtitleText2>
        <SubtitleText2 color="secondary" bold="bold">
          {String(displayText.end)}
        </SubtitleText2>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { backgroundColor: ContainerColors.white },
  label: { flexDirection: 'row', alignItems: 'flex-end' },
  track: { marginVertical: 4, overflow: 'hidden' },
  ends: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
});
