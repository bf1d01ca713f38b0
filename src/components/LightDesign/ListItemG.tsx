import { StyleSheet, View } from 'react-native';

import { t } from '../../i18n';
import { picture, type DrawingName } from '../../pictures';
import { formatDate, getMomentFormat } from '../../services/TimeManager';
import { CImage } from '../core/CImage';
import { ContainerColors } from '../core/colors';
import { ProfileImage } from '../core/ProfileImage';
import { ListItemSizeMap } from '../core/sizes';
import type { TextSegment } from '../core/text';
import { MainPart, NewTouchableScale } from '../core/touchables';
import { Dot, type MemberProps } from './memberParts';
import { CaptionText1, SubtitleText1, SubtitleText2 } from './typography';

interface Status {
  /** Shown in place of everything else under the name. */
  activities?: { chatCount: number; clapCount: number; curiousCount: number };
  /** Shown while nothing is known of a completion. */
  caption?: string | TextSegment;
  /** A date, or "NOT_COMPLETED". */
  completedAt?: string;
  /** In percent, while not completed. */
  progress?: number;
}

interface Props extends MemberProps, Status {
  score?: string;
  onPressProfile?: () => void;
  disabled?: boolean;
  onPress?: () => void;
}

/** A member with what they did. */
export function ListItemG({ size, profilePath, isAnonymous, label1, label2, score, ...props }: Props) {
  const { onPressProfile, disabled, onPress, ...status } = props;
  return (
    <NewTouchableScale
      disable={disabled}
      onPress={onPress}
      holdsControls={Boolean(onPressProfile)}
      containerStyle={[styles.row, size && { height: ListItemSizeMap[size] }]}
    >
      <NewTouchableScale
        onPress={onPressProfile}
        activeColor={ContainerColors.white}
        accessibilityLabel={label1.value}
        containerStyle={styles.avatar}
      >
        <ProfileImage profilePath={profilePath} isAnonymous={isAnonymous} radius={20} />
      </NewTouchableScale>
      <MainPart style={styles.texts}>
        <View style={styles.line}>
          <SubtitleText2 color="primary" bold="semi-bold" numberOfLines={1} shrinkWidth>
            {label1}
          </SubtitleText2>
          {label2?.value ? (
            <>
              <Dot />
              <CaptionText1 color="secondary" numberOfLines={1}>
                {label2}
              </CaptionText1>
            </>
          ) : null}
        </View>
        <StatusLine {...status} />
      </MainPart>
      {score ? (
        <View style={styles.score}>
          <SubtitleText1 color="primary" bold="semi-bold">
            {score}
          </SubtitleText1>
        </View>
      ) : null}
    </NewTouchableScale>
  );
}

function StatusLine({ activities, caption, completedAt, progress }: Status) {
  if (activities)
    return (
      <View style={styles.line}>
        <Count src="IC_REACTIONS_CHAT_MEDIUM_INACTIVE" count={activities.chatCount} />
        <Count src="IC_REACTIONS_CLAP_INACTIVE" count={activities.clapCount} />
        <Count src="IC_REACTIONS_CURIOUS_INACTIVE" count={activities.curiousCount} />
      </View>
    );
  if (!completedAt) return <CaptionText1 color="secondary">{caption}</CaptionText1>;
  if (completedAt !== 'NOT_COMPLETED')
    return (
      <CaptionText1 color="#1ccb6c" bold="semi-bold">
        {formatDate(completedAt, getMomentFormat())}
      </CaptionText1>
    );
  return (
    <CaptionText1 color="secondary" bold="semi-bold">
      {progress
        ? t('F040_010_modal_information_progress_in_progress', { progress })
        : t('F050_040_text_not_started_yet')}
    </CaptionText1>
  );
}

const Count = ({ src, count }: { src: DrawingName; count: number }) => (
  <View style={[styles.line, styles.count]}>
    <CImage src={picture(src)} />
    <CaptionText1 color="secondary" bold="semi-bold">{` ${count}`}</CaptionText1>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingVertical: 12 },
  avatar: { marginHorizontal: 12 },
  texts: { flex: 4, marginRight: 12 },
  line: { flexDirection: 'row', alignItems: 'center' },
  count: { paddingRight: 8 },
  score: { flex: 1, alignItems: 'center' },
});
