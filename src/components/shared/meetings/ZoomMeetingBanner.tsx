import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { t } from '../../../i18n';
import { Gradient } from '../../../platform/gradient';
import { openAddress } from '../../../services/openAddress';
import { StateAtoms, useAtom } from '../../../state';
import type { UserEventItem } from '../../../wire/records/users';
import { Fold } from '../../core/Fold';
import { Icon, type IconName } from '../../core/Icon';
import { LabelM, TitleM } from '../../QuorvelDesign';
import { Marquee } from './Marquee';
import { useSwing } from './useSwing';

/** Tells of the live meetings in the user's spaces, one at a time. It stands above the bar of a screen. */
export function ZoomMeetingBanner() {
  const [meetings, setMeetings] = useAtom(StateAtoms.UserAtom.userEvent);
  const [index, setIndex] = useState(0);
  // The list may have become shorter since.
  const shown = meetings?.[index % meetings.length];
  return (
    <Fold isOpen={Boolean(shown)} duration={200}>
      {shown && (
        <Strip
          key={index}
          meeting={shown.data}
          onPressNext={meetings.length > 1 ? () => setIndex((index + 1) % meetings.length) : undefined}
          onPressClose={() => setMeetings(null)}
        />
      )}
    </Fold>
  );
}

interface StripProps {
  meeting: UserEventItem['data'];
  onPressNext?: () => void;
  onPressClose: () => void;
}

function Strip({ meeting, onPressNext, onPressClose }: StripProps) {
  const { courseName, liveSessionTitle } = meeting;
  return (
    <View style={styles.strip} role="region" aria-label={courseName}>
      <MovingGround />
      <Icon name="microphone" color="neutral-100" />
      <Marquee>
        <TitleM color="neutral-100">
          {t('F010_banner_liveSession_title', { space_name: courseName, content_title: liveSessionTitle })}
        </TitleM>
      </Marquee>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.6}
        style={[styles.button, styles.join]}
        onPress={() => void openAddress(meeting.meeting.joinUrl)}
      >
        <LabelM color="neutral-100">{t('word_join')}</LabelM>
      </TouchableOpacity>
      {onPressNext && <IconButton icon="arrowRight" label={t('name_next')} onPress={onPressNext} />}
      <IconButton icon="xMark" label={t('name_close')} onPress={onPressClose} />
    </View>
  );
}

function IconButton({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      activeOpacity={0.6}
      style={styles.button}
      onPress={onPress}
    >
      <Icon name={icon} size={18} color="neutral-100" />
    </TouchableOpacity>
  );
}

/** Twice as wide as the strip, so that colours pass while it moves. */
function MovingGround() {
  const swing = useSwing('0%', '-50%', 6000);
  return (
    <Animated.View style={[styles.ground, swing]}>
      <Gradient colors={['#e0352a', '#a441d8', '#0a6fdb', '#d6284f']} angle={90} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  strip: {
    zIndex: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 48,
    paddingHorizontal: 16,
    overflow: 'hidden',
  },
  ground: { position: 'absolute', zIndex: -1, top: 0, bottom: 0, left: 0, width: '200%' },
  button: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'white',
    borderRadius: 12,
  },
  join: { width: 'auto', paddingHorizontal: 12 },
});
