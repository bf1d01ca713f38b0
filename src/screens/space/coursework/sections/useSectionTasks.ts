import { useRef } from 'react';
import { Keyboard } from 'react-native';

import { t } from '../../../../i18n';
import { tell } from '../../../../services/overlays/tell';
import { createForms, useFields } from '../../../../services/writing/useForm';
import type { useSectionChanges } from './useSectionChanges';

type Doing = { is: 'add' | 'reorder' } | { is: 'rename'; id: number };

/** What is being done to the sections, one thing at a time. Until something is written, a field shows the old title. */
export type Task = Doing & { text?: string };

type Changes = Pick<ReturnType<typeof useSectionChanges>, 'list' | 'add' | 'rename' | 'move'>;

const idle: { task?: Task } = { task: undefined };
const places = createForms<typeof idle>();

/**
 * Adds, renames and reorders sections. The return key, a button and the loss of the focus may all end a task, and come
 * together: the first takes the title, and the others find nothing. `showEnd` brings a new section into view.
 */
export function useSectionTasks(spaceId: number, changes: Changes, showEnd: () => void) {
  const { fields, edit } = useFields(idle, places(`space ${spaceId}`));
  const { task } = fields;
  // Somebody else may have deleted the section that gets a new title.
  const isPossible = task?.is !== 'rename' || changes.list.some(({ id }) => id === task.id);
  /** Whether the service has taken each of the moves. */
  const moves = useRef<Promise<boolean>[]>([]);

  const begin = (next: Doing) => edit({ task: next });
  /** For a title that the service has not taken; what is written by now comes first. */
  const resume = (last: Task) => edit((now) => (now.task ? {} : { task: last }));
  const end = () => {
    let ended: Task | undefined;
    edit((now) => {
      ended = now.task;
      return idle;
    });
    if (ended) Keyboard.dismiss();
    return ended;
  };
  const finish = async () => {
    const ended = end();
    const title = ended?.text?.trim();
    if (ended?.is === 'add') {
      if (!(await changes.add(title || t('word_new_section')))) resume(ended);
      showEnd();
    }
    if (ended?.is === 'rename' && title && !(await changes.rename(ended.id, title))) resume(ended);
    if (ended?.is === 'reorder') {
      const taken = await Promise.all(moves.current.splice(0));
      if (taken.every(Boolean)) tell('toast_message_complete_reorder_section', 'complete');
    }
  };
  return {
    task: isPossible ? task : undefined,
    begin,
    write: (text: string) => edit((now) => (now.task ? { task: { ...now.task, text } } : {})),
    cancel: () => {
      moves.current = [];
      end();
    },
    finish: () => void finish(),
    move: (id: number, place: number) => void moves.current.push(changes.move(id, place)),
  };
}

export type SectionTasks = ReturnType<typeof useSectionTasks>;
