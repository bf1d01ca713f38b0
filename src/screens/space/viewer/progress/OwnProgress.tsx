import { StyleSheet, View } from 'react-native';

import { ApiModule } from '../../../../api';
import { CategoryColors, ProgressBarB, SubtitleText2 } from '../../../../components/LightDesign';
import { Missing } from '../../../../components/shared/loading/LoadedList';
import { t } from '../../../../i18n';
import { useBackgroundSource } from '../../../../services/loading/useSource';
import { formatDate, getMomentFormat } from '../../../../services/TimeManager';
import { LectureStatus, LectureType } from '../../../../wire/contents';
import type { ContentDetailDto } from '../../../../wire/records/contentDetails';

const SEA = CategoryColors.sea[400];

/** How far the reader has got. Whatever is over counts as completed, but for a video. */
export function OwnProgress({ content: { id, status, contentType } }: { content: ContentDetailDto }) {
  const source = useBackgroundSource({
    of: [id],
    load: async () => {
      const { progress, completedAt } = (await ApiModule.Lecture.GET_lecture_progress_me(id)).data ?? {};
      const isOver = status === LectureStatus.Ended && contentType !== LectureType.VOD;
      return { progress: progress ?? 0, completedAt: completedAt || (isOver ? new Date().toISOString() : undefined) };
    },
  });
  if (source.is !== 'there')
    return (
      <View style={styles.missing}>
        <Missing of={source} />
      </View>
    );
  const { progress, completedAt } = source.data;
  return (
    <View style={styles.block}>
      {completedAt && (
        <View style={styles.row}>
          <View style={styles.dot} />
          <SubtitleText2 color={SEA} bold="bold" fillWidth>
            {t('F040_010_modal_information_completed')}
          </SubtitleText2>
          <SubtitleText2 color="secondary">{formatDate(completedAt, getMomentFormat(true))}</SubtitleText2>
        </View>
      )}
      <ProgressBarB percentage={completedAt ? 100 : Math.max(0, progress)} displayText={{ begin: '0', end: '100' }} />
    </View>
  );
}

const styles = StyleSheet.create({
  missing: { minHeight: 220 },
  block: { paddingHorizontal: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 52 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: SEA },
});
