import { CoursePlan } from '../../wire/spaces';
import { getNameFromTranslation } from '../text/names';
import { getCourseLanguage, getRepresentativeName, type Space } from './names';

export const isPremiumCourse = ({ plan }: Space) => plan === CoursePlan.Premium;

export function getSemesterText(year: number, semester: NonNullable<Space['semester']>, language: string) {
  const name = getNameFromTranslation(semester.translations, language);
  return year ? `${year} ${name}` : name;
}

export const getFieldText = (language: string, customFieldContents: Space['customFieldContents'] = []) =>
  customFieldContents
    .flatMap(({ translations }) => translations)
    .filter((entry) => entry.language === language)
    .map(({ value }) => value)
    .join(' ');

export function getCustomFieldFieldsNameAndValue(space: Space, locale: string) {
  const language = getCourseLanguage(space, locale);
  return (space.customFieldContents ?? [])
    .flatMap(({ translations }) => translations)
    .filter((entry) => entry.language === language)
    .map(({ name, value }) => ({ name, value }));
}

/** Semester and custom fields: only premium spaces have them. */
function premiumTexts(space: Space, language: string) {
  if (!isPremiumCourse(space)) return [];
  const { semester, institute, year = 0, customFieldContents } = space;
  const hasSemester = semester && institute?.isSemesterActive;
  return [
    hasSemester && getSemesterText(institute.repeatSemester ? year : 0, semester, language),
    getFieldText(language, customFieldContents),
  ];
}

const joined = (texts: (string | false | undefined)[]) => texts.filter(Boolean).join(' ');

export const getCourseCardSubtitle = (space: Space | null | undefined, language: string) =>
  space ? joined([...premiumTexts(space, language), getRepresentativeName(space, language)]) : '';

export const getCourseSubtitle = (space: Space | null | undefined, language: string, withName = true) =>
  space
    ? joined([
        space.instituteName,
        ...premiumTexts(space, language),
        withName && getNameFromTranslation(space.translations, language),
        getRepresentativeName(space, language),
      ])
    : '';
