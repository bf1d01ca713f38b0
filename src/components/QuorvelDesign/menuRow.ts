import { t, type TextKey } from '../../i18n';
import { icon, type IconName } from '../core/Icon';
import type { MenuProps } from './Menu';

/** A row of an action sheet, as most of them are. */
export const menuRow = (title: TextKey, name: IconName, onPress?: () => void): MenuProps => ({
  title: { value: t(title) },
  icon: { src: icon(name) },
  onPress,
});
