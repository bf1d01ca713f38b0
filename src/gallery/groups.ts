import { attachments } from './entries/attachments';
import { bars } from './entries/bars';
import { buttons } from './entries/buttons';
import { fields } from './entries/fields';
import { flat } from './entries/flat';
import { forms } from './entries/forms';
import { hints } from './entries/hints';
import { listItems } from './entries/listItems';
import { lists } from './entries/lists';
import { notices } from './entries/notices';
import { overlays } from './entries/overlays';
import { parts } from './entries/parts';
import { pictures } from './entries/pictures';
import { posts } from './entries/posts';
import { rows } from './entries/rows';
import { status } from './entries/status';
import { texts } from './entries/texts';
import type { Entry } from './entry';

export const groups: Record<string, Entry[]> = {
  texts,
  buttons,
  fields,
  flat,
  forms,
  bars,
  rows,
  listItems,
  lists,
  attachments,
  posts,
  status,
  parts,
  overlays,
  pictures,
  notices,
  hints,
};
