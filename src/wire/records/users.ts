import type { Language } from '../accounts';

export interface CurrentUserDto {
  id: number;
  email: string | null;
  language: Language;
  isInactive: boolean;
  profile: { firstName: string; lastName: string; pictureUrl: string } | null;
}
