import type { TranslationDto } from './translations';

/** A space-creation code that the user entered before. */
export interface PremiumHistoryItem {
  id: number;
  instituteId: number;
  code: string;
  name: string;
  translations: TranslationDto[];
  logoUrl: string;
  isExpired: boolean;
  isCodeActive: boolean;
}
