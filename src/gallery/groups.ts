import { buttons } from './entries/buttons';
import { fields } from './entries/fields';
import { rows } from './entries/rows';
import { texts } from './entries/texts';
import type { Group } from './entry';

export const groups: Group[] = [texts, buttons, fields, rows];
