export {
  BadgeColors,
  ButtonColors,
  CategoryColors,
  ContainerColors,
  IconColors,
  Light,
  TextColors,
} from '../core/colors';
export { extractMargin, extractPadding } from '../core/sides';

export const BrandColors = { light: '#ff4438', dark: '#e32633' } as const;
