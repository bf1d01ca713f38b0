import { memo } from 'react';

import { Menu } from '../../../components/QuorvelDesign';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';
import { spaceMenu } from './spaceMenu';

interface Props {
  space: SpaceSummaryDto;
  onPress: (space: SpaceSummaryDto) => void;
}

export const SpaceRow = memo(function SpaceRow({ space, onPress }: Props) {
  return <Menu {...spaceMenu(space)} state="enabled" hasNewBadge={space.hasNotiBadge} onPress={() => onPress(space)} />;
});
