import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { t } from '../../../../i18n';
import { tell } from '../../../../services/overlays/tell';
import type { useSectionChanges } from './useSectionChanges';

/** What is being done to the sections, one thing at a time. */
export type Task = { is: 'add' | 'reorder' } | { is: 'rename'; id: number };

/**
 * The task under way, and the title that is written in it. The return key, a button and the loss of the focus may all end
 * it, and come together: the first takes the title, and the others find nothing.
 */
function useTask() {
  const [task, setTask] = useState<Task & { start: string }>();
  const [text, setText] = useState('');
  const untaken = useRef<string>(undefined);

  const begin = (next: Task, start = '') => {
    untaken.current = start;
    setText(start);
    setTask({ ...next, start });
  };
  return {
    task,
    text,
    begin,
    /** For a title that the service has not taken; what is written by now comes first. */
    resume: (last: Task, title: string) => {
      if (untaken.current === undefined) begin(last, title);
    },
    write: (next: string) => {
      if (untaken.current === undefined) return;
      untaken.current = next;
      setText(next);
    },
    /** Ends the task and gives the title, or nothing when it was ended before. */
    end: () => {
      const written = untaken.current;
      if (written === undefined) return undefined;
      untaken.current = undefined;
      setTask(undefined);
      Keyboard.dismiss();
      return written;
    },
  };
}

type Changes = Pick<ReturnType<typeof useSectionChanges>, 'list' | 'add' | 'rename' | 'move'>;

/** Adds, renames and reorders sections. `showEnd` brings a new one into view. */
export function useSectionTasks(changes: Changes, showEnd: () => void) {
  const { resume, end, ...writing } = useTask();
  const { task: begun } = writing;
  // Somebody else may have deleted the section that gets a new title.
  const isPossible = begun?.is !== 'rename' || changes.list.some(({ id }) => id === begun.id);
  const task = isPossible ? begun : undefined;
  /** Whether the service has taken each of the moves. */
  const moves = useRef<Promise<boolean>[]>([]);

  const add = async () => {
    const title = end();
    if (title === undefined) return;
    if (!(await changes.add(title || t('word_new_section')))) resume({ is: 'add' }, title);
    showEnd();
  };
  const rename = async (id: number) => {
    const title = end();
    if (title && !(await changes.rename(id, title))) resume({ is: 'rename', id }, title);
  };
  const endReordering = async () => {
    end();
    const taken = await Promise.all(moves.current.splice(0));
    if (taken.every(Boolean)) tell('toast_message_complete_reorder_section', 'complete');
  };
  return {
    ...writing,
    task,
    cancel: () => {
      moves.current = [];
      end();
    },
    finish: () => {
      if (task?.is === 'add') void add();
      if (task?.is === 'rename') void rename(task.id);
      if (task?.is === 'reorder') void endReordering();
    },
    move: (id: number, place: number) => void moves.current.push(changes.move(id, place)),
  };
}

/** The task under way, and how it is begun and ended. */
export type Writing = Omit<ReturnType<typeof useSectionTasks>, 'move'>;
