import { t, type TextKey } from '../../i18n';
import { RootViewManager } from '../../services/overlays/RootViewManager';
import { ActionSheet } from './ActionSheet';
import type { MenuProps } from './Menu';

/** Offers what can be done, on a sheet of rows; what this person may not do is false. */
export const showMenu = (rows: readonly (MenuProps | false)[], title?: TextKey) =>
  RootViewManager.showRootView(
    <ActionSheet actionList={[{ title: title && { value: t(title) }, data: rows.filter((row) => row !== false) }]} />,
  );
