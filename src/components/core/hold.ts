import { createContext } from 'react';

import { t } from '../../i18n';

/** What holding the box around does. On phones a link or a button in it keeps the finger to itself, so it does the same. */
export const BoxHold = createContext<(() => void) | undefined>(undefined);

/** For what can be held: nobody hears that, so screen readers offer the same as an action. */
export const held = (onLongPress?: () => void) =>
  onLongPress && {
    onLongPress,
    accessibilityActions: [{ name: 'longpress', label: t('name_more') }],
    onAccessibilityAction: onLongPress,
  };
