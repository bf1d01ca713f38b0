import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

/** What is being done to the sections, one thing at a time. */
export type Task = { is: 'add' | 'reorder' } | { is: 'rename'; id: number };

/**
 * The task under way, and the title that is written in it. The return key, a button and the loss of the focus may all end
 * it, and come together: the first takes the title, and the others find nothing.
 */
export function useTask() {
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
