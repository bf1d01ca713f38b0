import { currentLanguage, t } from '../../i18n';
import { InstituteType } from '../../wire/organisations';
import type { CategoryDto } from '../../wire/records/categories';
import type { CourseTranslationCreateDto } from '../../wire/records/spaceBodies';
import { getNameFromTranslation } from '../text/names';

/** Korean, English, Japanese. */
const names = {
  lecture: ['강의', 'Lecture', '講義'],
  material: ['자료', 'Material', '資料'],
  schoolwork: ['숙제', 'Homework', '宿題'],
  task: ['과제', 'Homework', '課題'],
  firstTask: ['과제1', 'Homework1', '課題1'],
  secondTask: ['과제2', 'Homework2', '課題2'],
  quiz: ['퀴즈', 'Quiz', 'クイズ'],
  test: ['시험', 'Test', '試験'],
  midterm: ['중간고사', 'Midterm', '中間テスト'],
  final: ['기말고사', 'Final', '期末テスト'],
  grade: ['성적', 'Grade', '成績'],
  class: ['수업', 'Class', '授業'],
  evaluation: ['수행평가', 'evaluation', '実行評価'],
  popQuiz: ['쪽지시험', 'Pop quiz', '小テスト'],
  preStudy: ['예습', 'Pre-study', '予習'],
  postStudy: ['복습', 'Post-study', '復習'],
} as const;

const tags = (...chosen: (keyof typeof names)[]): CategoryDto[] =>
  chosen.map((tag) => {
    const [ko, en, ja] = names[tag];
    return {
      translations: [
        { name: ko, language: 'ko' },
        { name: en, language: 'en' },
        { name: ja, language: 'ja' },
      ],
    };
  });

const secondary = tags('class', 'schoolwork', 'evaluation', 'popQuiz', 'midterm', 'final', 'grade');
const bySchool: { [type in InstituteType]?: CategoryDto[] } = {
  [InstituteType.University]: tags(
    'lecture',
    'material',
    'firstTask',
    'secondTask',
    'quiz',
    'midterm',
    'final',
    'grade',
  ),
  [InstituteType.HighSchool]: secondary,
  [InstituteType.MiddleSchool]: secondary,
  [InstituteType.ElementarySchool]: tags('class', 'schoolwork', 'preStudy', 'postStudy', 'midterm', 'final', 'grade'),
};
const otherSchool = tags('lecture', 'material', 'schoolwork', 'quiz', 'midterm', 'final', 'grade');
const academy = tags('lecture', 'material', 'schoolwork', 'quiz', 'test', 'grade');
const general = tags('lecture', 'material', 'task', 'quiz', 'test', 'grade');

/** The tags that spaces of an organisation usually begin with. */
export function getInitialCategory(type: InstituteType, kind: string): readonly CategoryDto[] {
  if (kind === 'school') return bySchool[type] ?? otherSchool;
  return type === InstituteType.Academy ? academy : general;
}

const languages: { readonly [code: string]: string } = { ko: '한국어', en: 'English', ja: '日本語' };

/** A language's own name. */
export const getLanguage = (code: string) => languages[code] ?? ' ';

interface SpaceForm {
  isPremium?: boolean;
  courseCreateDto: { mainLanguage?: string; translations?: CourseTranslationCreateDto[] };
}

export const getDefaultLanguageCode = ({ isPremium, courseCreateDto }: SpaceForm, ofInstitute?: string) =>
  (isPremium && ofInstitute) || courseCreateDto.mainLanguage || currentLanguage();

export const getLanguageCourseName = ({ courseCreateDto: { translations } }: SpaceForm, language?: string) =>
  translations && language ? getNameFromTranslation(translations, language) : '';

/** Tells how far a form of four or five steps is. */
export const getPremiumCourseSubTitle = (hasFiveSteps: boolean, name: string, step: number) =>
  `${name} ${t('open_course')} (${step}/${hasFiveSteps ? 5 : 4})`;
