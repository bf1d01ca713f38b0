import type { NotificationCenterButton, NotificationCenterDataResponse } from '../../src/wire/records/notifications';
import { pick } from '../answers';
import { kindOf } from '../school/contents';
import { inLanguage } from '../school/members';
import { noticeKinds } from '../school/noticeKinds';
import type { Account, Notice, State } from '../state';

const invitationButtons = (isKorean: boolean): NotificationCenterButton[] => [
  { value: isKorean ? '거절' : 'Decline', type: 'DECLINE' },
  { value: isKorean ? '수락' : 'Accept', type: 'ACCEPT' },
];

export function noticeRecord(state: State, notice: Notice, me: Account): NotificationCenterDataResponse {
  const { kind, who, createdAt, text } = notice;
  const isKorean = me.language === 'ko';
  const space = state.spaces.find(({ id }) => id === notice.spaceId);
  const content = state.contents.find(({ id }) => id === notice.target.lectureId);
  const [, icon, en, ko] = noticeKinds[kind];
  return {
    ...pick(notice, 'id', 'isRead', 'target'),
    type: kind,
    sort: notice.id,
    title: (isKorean ? ko : en).replace('{who}', who),
    boldTitleArr: [who],
    description: text,
    boldDescriptionArr: null,
    courseName: space ? inLanguage(space.translations, me.language).name : '',
    createdAt: createdAt.toISOString(),
    updatedAt: null,
    iconImageUrl: [`ic_notification_center_${icon}_xlarge.svg`],
    content: content && { lectureType: kindOf(content) },
    buttons: kind === 'COURSE_INVITATION' ? invitationButtons(isKorean) : [],
  };
}
