import { picture } from '../../../pictures';

/** The logo of a space or an organisation; those without one share a picture. */
export const logoOrDefault = (logoUrl: string | null | undefined) =>
  logoUrl || picture('IMG_VISUAL_FREE_COURSE_LOGO_767x767');
