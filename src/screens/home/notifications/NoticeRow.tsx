import { memo } from 'react';

import { ListItemH } from '../../../components/LightDesign';
import { useNow } from '../../../services/now';
import { TimeManager } from '../../../services/TimeManager';
import type { NotificationCenterButtonType } from '../../../wire/notifications';
import { iconToNotificationType } from './noticeIcon';
import type { Notice } from './useNotices';

interface Props {
  notice: Notice;
  isAnswering: boolean;
  onOpen: (notice: Notice) => void;
  onAnswer: (type: NotificationCenterButtonType, notice: Notice) => void;
}

/** A notification that asks something is answered by its buttons, and by them alone. */
export const NoticeRow = memo(function NoticeRow({ notice, isAnswering, onOpen, onAnswer }: Props) {
  const { title, boldTitleArr, description, boldDescriptionArr, courseName, iconImageUrl, buttons, isRead } = notice;
  const icons = iconImageUrl.flatMap((address, index) => {
    const icon = iconToNotificationType(address);
    return icon ? { ...icon, size: index === 0 ? ('xlarge' as const) : ('medium' as const) } : [];
  });
  return (
    <ListItemH
      args={notice}
      title={{ text: title, highlight: boldTitleArr }}
      subtitle={[
        { value: courseName, bold: 'semi-bold' },
        { value: TimeManager.getPostDate(notice.updatedAt ?? notice.createdAt, useNow()) },
      ]}
      description={{ text: (description ?? '').trimEnd().split('[n]'), highlight: boldDescriptionArr }}
      icons={icons}
      buttons={buttons.map(({ value, type }) => ({
        text: { value, bold: 'bold' },
        size: 'small',
        eventType: type,
        state: isAnswering && type !== 'DECLINE' ? 'progress' : 'normal',
        onPress: onAnswer,
      }))}
      showRedDot={!isRead}
      state={buttons.length > 0 ? 'disabled' : isRead ? 'selected' : 'normal'}
      onPress={buttons.length > 0 ? undefined : () => onOpen(notice)}
    />
  );
});
