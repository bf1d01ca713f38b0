import * as names from './spaces/names';
import type { Space } from './spaces/names';
import * as roles from './spaces/roles';
import * as subtitles from './spaces/subtitles';
import { getNameFromTranslation } from './text/names';

/** Answers questions about a space from its record alone. */
export const CourseManager = {
  getNameFromTranslation,
  ...names,
  ...roles,
  ...subtitles,
  getCourseLogoUrl: ({ logoUrl, institute }: Space) => logoUrl || institute?.logoUrl || '',
};
