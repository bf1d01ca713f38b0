import { useState, type RefObject } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { colorStyles, textStyles } from '../../../../components/FlatStyles';
import {
  BottomSheetWrapperA,
  CImage,
  TouchableScale,
  type BottomSheetHandle,
} from '../../../../components/LightDesign';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { tell } from '../../../../services/overlays/tell';

interface Props {
  quality: number | undefined;
  /** Heights of the picture, best first. */
  qualities: readonly number[];
  onQuality: (quality: number) => void;
  speed: number;
  onSpeed: (speed: number) => void;
  maySpeed: boolean;
  ref: RefObject<BottomSheetHandle | null>;
}

const speeds = [0.25, 0.5, 0.75, 1, 1.25, 1.75, 2];
const speedName = (speed: number) => (speed === 1 ? t('Word_Normal') : `${speed}x`);
const qualityName = (quality: number) => `${quality >= 720 ? 'HD' : 'SD'} ${quality}p`;

/** Another speed is heard once the sheet has gone. */
const SHEET_GONE_MS = 400;

/** Quality and speed of a video: first both, then the choices of one. */
export function VideoSettingsModal({ quality, qualities, onQuality, speed, onSpeed, maySpeed, ref }: Props) {
  const [list, setList] = useState<'quality' | 'speed'>();
  const hide = () => ref.current?.hide();
  const openSpeeds = () => {
    if (maySpeed) return setList('speed');
    hide();
    tell('F040_010_video_toast_restrict_playback', 'warning');
  };
  const choice = (title: string, isChosen: boolean, choose: () => void) => (
    <Choice
      key={title}
      title={title}
      isChosen={isChosen}
      onPress={() => {
        hide();
        choose();
      }}
    />
  );
  return (
    <BottomSheetWrapperA
      label={t('name_video_settings')}
      ref={ref}
      snapPoint={50}
      // Turned or shared by two apps a phone is too low for all speeds, and so is any for the largest letters.
      headHeight={list && 0}
      onModalHide={() => setList(undefined)}
    >
      <ScrollView scrollEnabled={list !== undefined} keyboardShouldPersistTaps="handled" style={styles.rows}>
        {list === undefined && (
          <>
            <Way
              title={t('Word_Quality')}
              value={quality === undefined ? '' : qualityName(quality)}
              onPress={() => setList('quality')}
            />
            <Way title={t('Word_Playback')} value={speedName(speed)} onPress={openSpeeds} />
          </>
        )}
        {list === 'quality' && qualities.map((one) => choice(qualityName(one), one === quality, () => onQuality(one)))}
        {list === 'speed' &&
          speeds.map((one) =>
            choice(speedName(one), one === speed, () => setTimeout(() => onSpeed(one), SHEET_GONE_MS)),
          )}
      </ScrollView>
    </BottomSheetWrapperA>
  );
}

const Way = ({ title, value, onPress }: { title: string; value: string; onPress: () => void }) => (
  <TouchableScale onPress={onPress} containerStyle={styles.row}>
    <Text style={textStyles.b_14}>{title}</Text>
    <View style={styles.value}>
      <Text style={[textStyles.r_16, styles.quiet]}>{value}</Text>
      <CImage src={picture('IC_ARROWS_RIGHT_INACTIVE')} size="medium" />
    </View>
  </TouchableScale>
);

const Choice = ({ title, isChosen, onPress }: { title: string; isChosen: boolean; onPress: () => void }) => (
  <TouchableScale accessibilityRole="radio" aria-checked={isChosen} onPress={onPress} containerStyle={styles.row}>
    <Text style={[textStyles.b_14, !isChosen && styles.quiet]}>{title}</Text>
    <CImage
      src={picture(isChosen ? 'IC_SELECTORS_RADIOBUTTON_ACTIVE' : 'IC_SELECTORS_RADIOBUTTON_INACTIVE')}
      size="medium"
    />
  </TouchableScale>
);

const styles = StyleSheet.create({
  rows: { flexGrow: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 24,
    paddingVertical: 12,
  },
  value: { flexDirection: 'row', alignItems: 'center' },
  quiet: { color: colorStyles.gray_9B9B9B },
});
