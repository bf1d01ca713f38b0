import { t } from '../../../../i18n';
import { formatDate, getMomentFormat } from '../../../../services/TimeManager';
import { LectureType } from '../../../../wire/contents';
import type { ContentQuizReadDto, ContentReadDto } from '../../../../wire/records/contents';
import { isMeeting } from '../contentFacts';

const GREEN = '#12b878';

const write = (date: string) => formatDate(date, getMomentFormat());

/** When a content is open, in parts between which a line may break. What a manager reads speaks of the participants. */
export function periodOf(content: ContentReadDto, isManager: boolean): string[] {
  const { lectureType, reservedAt, expiredAt, createdAt } = content;
  if (reservedAt) {
    const isRange = expiredAt && !isMeeting(content);
    return isRange ? [write(reservedAt), `~ ${write(expiredAt)}`] : [write(reservedAt)];
  }
  if (isMeeting(content)) return [write(createdAt)];
  if (isManager && lectureType === LectureType.Quiz) return [t('F050_040_text_no_dead_line_admin')];
  if (isManager && lectureType === LectureType.VOD) return [t('F050_040_text_no_dead_line_vod_admin')];
  return [t('body_text_no_deadline_content_item')];
}

function scoreOf({ isComplete, showScoreAfterFinish, score }: ContentQuizReadDto) {
  if (!isComplete) return t('F050_040_text_not_started_yet');
  if (!showScoreAfterFinish) return `${t('Word_Score')} : ${t('Word_Private')}`;
  return typeof score !== 'number' ? '' : `${t('Word_Score')} : ${score}`;
}

/** How far somebody has come with a content. */
export function progressOf(content: ContentReadDto) {
  if (content.lectureType === LectureType.Quiz) return [{ value: scoreOf(content) }];
  const label = { value: `${t('Word_View_Progress')} : ` };
  if (content.isComplete) return [label, { value: t('F040_010_modal_information_completed'), color: GREEN } as const];
  const progress = content.lectureType === LectureType.VOD ? content.video?.progress : 0;
  return progress ? [label, { value: `${progress}%` }] : [{ value: t('F050_040_text_not_started_yet') }];
}
