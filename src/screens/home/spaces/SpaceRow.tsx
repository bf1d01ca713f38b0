import { memo } from 'react';

import { Menu } from '../../../components/QuorvelDesign';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';
import { spaceMenu } from './spaceMenu';

interface Props {
  space: SpaceSummaryDto;
  isOpen?: boolean;
  onPress: (space: SpaceSummaryDto) => void;
}

export const SpaceRow = memo(function SpaceRow({ space, isOpen, onPress }: Props) {
  return (
    <Menu
      {...spaceMenu(space)}
      state={isOpen ? 'selected' : 'enabled'}
      hasNewBadge={space.hasNotiBadge}
      onPress={() => onPress(space)}
    />
  );
});
