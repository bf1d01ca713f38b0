import { t } from '../../i18n';
import { Language } from '../../wire/accounts';
import type { SpaceDetailDto } from '../../wire/records/spaces';
import { getNameFromTranslation } from '../text/names';

/** A space as any answer brings it: what is missing counts as empty. */
export type Space = Partial<SpaceDetailDto>;
type Translations = Parameters<typeof getNameFromTranslation>[0];

/** The language in which a space's names are shown to somebody with this interface language. */
export function getCourseLanguage({ mainLanguage, subLanguage }: Space, locale: string) {
  if (mainLanguage === locale) return mainLanguage;
  if (subLanguage === locale || subLanguage === Language.English) return subLanguage;
  return mainLanguage ?? locale;
}

export const getCourseName = (space: Space, locale: string) =>
  getNameFromTranslation(space.translations, getCourseLanguage(space, locale));

export const getCourseRepresentativeName = (translations: Space['translations'], language: string) =>
  getNameFromTranslation(
    translations?.map((entry) => ({ name: entry.representative, language: entry.language })),
    language,
  );

/** Unlike other names, found also when the first translation has none. */
export const getRepresentativeName = ({ translations = [] }: Space, language: string) =>
  translations.find((entry) => entry.language === language && entry.representative)?.representative ||
  translations[0]?.representative ||
  ' ';

export function getInstituteName({ instituteName, institute }: Space, language: string) {
  if (instituteName) return instituteName;
  return institute?.translations?.length
    ? getNameFromTranslation(institute.translations, language)
    : t('unknown_institute');
}

export const getCategoryName = (space: Space, category: { translations: Translations }, locale: string) =>
  getNameFromTranslation(category.translations, getCourseLanguage(space, locale));

export const getAllCourseCategoryNames = (space: Space, locale: string) =>
  (space.categories ?? []).map((category) => getCategoryName(space, category, locale));

export const getCourseCategories = (space: Space, language: string) =>
  (space.categories ?? []).map((category) => getNameFromTranslation(category.translations, language));

export const getCategoryIdByName = (space: Space, name: string, locale: string) =>
  space.categories?.find((category) => getCategoryName(space, category, locale) === name)?.id ?? '';
