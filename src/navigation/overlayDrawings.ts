import type { ComponentType } from 'react';

import { NewToastAlert } from '../components/legacy/NewToastAlert';
import type { NamedViews } from '../services/overlays/types';

/** What the overlays that code asks for by name look like. Functions, so that each module runs on its first use. */
export const overlayDrawings: { [name in keyof NamedViews]?: () => ComponentType<NamedViews[name]> } = {
  toast: () => NewToastAlert,
};
