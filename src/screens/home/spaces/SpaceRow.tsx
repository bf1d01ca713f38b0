import { memo } from 'react';

import { Menu } from '../../../components/QuorvelDesign';
import { t } from '../../../i18n';
import { picture } from '../../../pictures';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';

interface Props {
  space: SpaceSummaryDto;
  onPress: (space: SpaceSummaryDto) => void;
}

/** A space as lists show it: logo, name, how many take part, and whether something is new. */
export const SpaceRow = memo(function SpaceRow({ space, onPress }: Props) {
  const { name, logoUrl, adminCount, participantCount, hasNotiBadge } = space;
  return (
    <Menu
      size="medium"
      state="enabled"
      title={{ value: name, bold: 'bold', numberOfLine: 1 }}
      subTitle={{ value: `${t('Word_Admin')} ${adminCount} • ${t('Word_Participant')} ${participantCount}` }}
      icon={{ src: logoUrl || picture('IMG_VISUAL_FREE_COURSE_LOGO_767x767'), shape: 'squircle' }}
      hasNewBadge={hasNotiBadge}
      onPress={() => onPress(space)}
    />
  );
});
