import { StyleSheet, View } from 'react-native';

import { t } from '../../i18n';
import { picture } from '../../pictures';
import { TimeManager } from '../../services/TimeManager';
import { CImage } from '../core/CImage';
import { ProfileImage } from '../core/ProfileImage';
import { ListItemSizeMap } from '../core/sizes';
import type { TextSegment } from '../core/text';
import { TouchableScale } from '../core/touchables';
import { levelColor } from './levelColor';
import { Dot, type MemberProps } from './memberParts';
import { CaptionText1, CaptionText2, SubtitleText2 } from './typography';

interface TalkProps extends MemberProps {
  /** At the end of the first line. */
  label3?: TextSegment;
  caption?: TextSegment;
  hasNewChat?: boolean;
}

/** A member with what was last said. */
export function ListItemI({ size, profilePath, isAnonymous, label1, label2, label3, caption, hasNewChat }: TalkProps) {
  return (
    <View style={[styles.row, styles.inset, size && { height: ListItemSizeMap[size] }]}>
      <ProfileImage profilePath={profilePath} isAnonymous={isAnonymous} radius={20} style={styles.avatar} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <SubtitleText2 color="primary" numberOfLines={1} shrinkWidth>
            {label1}
          </SubtitleText2>
          <Dot />
          <SubtitleText2 color="primary" numberOfLines={1} fillWidth>
            {label2}
          </SubtitleText2>
          <CaptionText2 color="secondary" numberOfLines={1} margin={{ left: 10 }}>
            {label3}
          </CaptionText2>
        </View>
        <View style={styles.line}>
          <View style={styles.caption}>
            <CaptionText1 color="secondary" numberOfLines={1}>
              {caption}
            </CaptionText1>
          </View>
          <View style={styles.mark}>{hasNewChat && <View style={styles.new} />}</View>
        </View>
      </View>
    </View>
  );
}

interface ProgressProps extends MemberProps {
  onPressProfile?: () => void;
  /** In percent. */
  progress?: number;
  completedAt?: string;
}

/** A member with how far they are. */
export function ListItemJ({ size, profilePath, isAnonymous, label1, label2, onPressProfile, ...state }: ProgressProps) {
  const { progress = NaN, completedAt } = state;
  const isUnderWay = progress > 0 && progress < 100;
  const completed = [t('Word_Completed'), completedAt && TimeManager.getPostDate(completedAt)]
    .filter(Boolean)
    .join(' ');
  return (
    <View style={[styles.row, size && { height: ListItemSizeMap[size] }]}>
      <TouchableScale
        activeScale={0.8}
        activeColor="#ffffff"
        onPress={onPressProfile}
        accessibilityLabel={label1.value}
        containerStyle={styles.avatar}
      >
        <ProfileImage profilePath={profilePath} isAnonymous={isAnonymous} radius={20} />
      </TouchableScale>
      <View style={styles.texts}>
        <View style={styles.line}>
          <SubtitleText2 color="primary" bold="semi-bold" numberOfLines={1} shrinkWidth>
            {label1}
          </SubtitleText2>
          <Dot />
          <SubtitleText2 color="secondary" numberOfLines={1} shrinkWidth>
            {label2}
          </SubtitleText2>
        </View>
        <View style={styles.line}>
          {isUnderWay && <View style={[styles.level, { backgroundColor: levelColor(progress) }]} />}
          {progress >= 100 && <CImage src={picture('IC_STATE_SUCCESS_ACTIVE')} size="small" padding={{ right: 4 }} />}
          <CaptionText1 bold="semi-bold" color={progress < 100 ? 'secondary' : '#1ccb6c'}>
            {progress <= 0
              ? t('E030_031_text_video_view_progress_not_started')
              : isUnderWay
                ? `${t('Word_View_Progress')}: ${progress}% `
                : completed}
          </CaptionText1>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingVertical: 12 },
  inset: { paddingHorizontal: 16 },
  avatar: { marginRight: 12 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center' },
  caption: { width: '85%' },
  mark: { width: '15%', alignItems: 'flex-end' },
  new: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#ff4438' },
  level: { width: 12, height: 12, borderRadius: 2, marginRight: 6 },
});
