import { icon, Menu, type IconName, type MenuProps } from '../../QuorvelDesign';

interface Props extends Pick<MenuProps, 'button' | 'children' | 'onPress'> {
  title: string;
  name?: IconName;
}

/** A row of a page that is a menu. */
export const MenuItem = ({ title, name, ...does }: Props) => (
  <Menu {...does} size="small" state="enabled" title={{ value: title }} icon={name && { src: icon(name) }} />
);
