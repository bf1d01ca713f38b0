import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';

import { Menu } from '../../../components/QuorvelDesign';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';
import { openSpace } from './openSpace';
import { spaceMenu } from './spaceMenu';

interface Props {
  space: SpaceSummaryDto;
  isOpen?: boolean;
}

export const SpaceRow = memo(function SpaceRow({ space, isOpen }: Props) {
  const navigation = useNavigation();
  return (
    <Menu
      {...spaceMenu(space)}
      state={isOpen ? 'selected' : 'enabled'}
      hasNewBadge={space.hasNotiBadge}
      // The second tap of a nervous finger would open it anew.
      onPress={() => navigation.isFocused() && void openSpace(space)}
    />
  );
});
