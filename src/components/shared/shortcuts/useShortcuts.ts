import { picture } from '../../../pictures';
import { settings } from '../../../platform/settings';
import { tell } from '../../../services/overlays/tell';
import { StateAtoms, useAtomValue } from '../../../state';
import type { ShortcutDto } from '../../../wire/records/shortcuts';
import { icon } from '../../core/Icon';

const { SpacesAtom } = StateAtoms;

const isVirtualSpace = ({ link }: ShortcutDto) => link.includes(settings.VIRTUAL_SPACE_DOMAIN);

export const virtualSpaceLogo = picture('IC_MARKETPLACE_VAVIDA');

export const logoOf = (shortcut: ShortcutDto) =>
  isVirtualSpace(shortcut) ? virtualSpaceLogo : shortcut.logoUrl || icon('chain');

/** The shortcuts of the open space, and whether this person is offered to add a virtual room. */
export function useShortcuts() {
  const space = useAtomValue(SpacesAtom.selectedSpace);
  const known = useAtomValue(SpacesAtom.shortcuts);
  const isAdmin = space?.isAdmin ?? false;
  const shortcuts = known ?? [];
  return {
    isKnown: known !== null,
    shortcuts,
    isAdmin,
    canAddRoom: isAdmin && !shortcuts.some(isVirtualSpace),
  };
}

/** Shortcuts are made in a large browser. */
export const tellWhereToAdd = () => tell('toast_message_open_in_desktop', 'warning');
