import { StyleSheet, View } from 'react-native';

import {
  BrandColor,
  CategoryColors,
  CImage,
  FetchImage,
  LabelM,
  NeutralColor,
} from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { isPreparing } from '../../../../services/spaces/whyNotOpen';
import { LectureType } from '../../../../wire/contents';
import type { ContentReadDto } from '../../../../wire/records/contents';
import { kindOf, kinds } from '../contentFacts';
import { PreparingStripe } from './PreparingStripe';

const drawings = {
  [LectureType.Zoom]: 'ZOOM',
  [LectureType.ZoomExternal]: 'ZOOM',
  [LectureType.VOD]: 'VOD',
  [LectureType.Quiz]: 'QUIZ',
  [LectureType.Note]: 'NOTE',
  [LectureType.Url]: 'URL',
} as const;

const getThumbnailImgSource = (kind: LectureType, isVisible: boolean) =>
  picture(`IMG_THUMBNAIL_${isVisible ? 'VISIBLE' : 'HIDDEN'}_${drawings[kind]}_BLANK`);

interface Props {
  content: ContentReadDto;
  /** Managers read on a quiz whether it is public. */
  isManager: boolean;
}

/** The picture of a content: that of a video, else one of its kind. */
export function Thumbnail({ content, isManager }: Props) {
  const { lectureType, isVisibleForParticipants: isVisible, isNew } = content;
  const isWaiting = isPreparing(content);
  const still = lectureType === LectureType.VOD && !isWaiting ? content.video?.thumbnail : undefined;
  return (
    <View style={SIZE}>
      <View role="img" aria-label={t(kinds[kindOf(content)].name)} style={styles.drawing}>
        {still ? (
          <FetchImage source={still} style={SIZE} />
        ) : (
          <CImage src={getThumbnailImgSource(kindOf(content), isVisible && !isWaiting)} size={SIZE} />
        )}
      </View>
      {lectureType === LectureType.Quiz && isManager && (
        <View style={styles.label}>
          <LabelM color={isVisible ? 'neutral-100' : CategoryColors.pitch[500]}>
            {t(isVisible ? 'Word_Visible' : 'Word_Hidden').toUpperCase()}
          </LabelM>
        </View>
      )}
      {isWaiting && <PreparingStripe />}
      {isVisible && isNew && (
        <View role="img" aria-label={t('name_new')} style={styles.news}>
          <View style={styles.dot} />
        </View>
      )}
    </View>
  );
}

const SIZE = { width: 108, height: 72 };

const styles = StyleSheet.create({
  drawing: { borderRadius: 8, overflow: 'hidden' },
  label: { position: 'absolute', right: 5, bottom: 2 },
  news: {
    position: 'absolute',
    top: -4,
    right: -4,
    width: 14,
    height: 14,
    borderRadius: 7,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: NeutralColor['neutral-100'],
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: BrandColor.red },
});
