import dayjs from 'dayjs';
import { type SyntheticEvent, useEffect, useRef } from 'react';

import { earliest } from './earliest';
import type { DatePickerProps } from './types';

const DAY = 'YYYY-MM-DD';
const TIME = 'HH:mm';

function chosenDate(typed: string, { mode, value }: DatePickerProps) {
  const [day, time] = mode === 'date' ? [typed, dayjs(value).format(TIME)] : [dayjs(value).format(DAY), typed];
  return new Date(`${day}T${time}`);
}

/** The browser's picker of a day or a time, open for as long as it is drawn. */
export function DatePicker(props: DatePickerProps) {
  const dialog = useRef<HTMLDialogElement>(null);
  const input = useRef<HTMLInputElement>(null);
  useEffect(() => dialog.current?.showModal(), []);

  const confirm = (event: SyntheticEvent) => {
    event.preventDefault();
    if (input.current) props.onConfirm(chosenDate(input.current.value, props));
  };
  const { mode, value, confirmText, cancelText, onCancel } = props;
  const format = mode === 'date' ? DAY : TIME;
  const minimum = earliest(props);
  return (
    <dialog ref={dialog} onCancel={onCancel} style={styles.dialog}>
      <form onSubmit={confirm} style={styles.form}>
        <input
          ref={input}
          type={mode}
          required
          style={styles.input}
          defaultValue={dayjs(value).format(format)}
          min={minimum && dayjs(minimum).format(format)}
        />
        <button type="button" onClick={onCancel} style={styles.button}>
          {cancelText}
        </button>
        <button style={styles.button}>{confirmText}</button>
      </form>
    </dialog>
  );
}

const font = '16px Pretendard-SemiBold';
const styles = {
  dialog: { border: 0, borderRadius: 12, padding: 20 },
  form: { display: 'grid', gridTemplateColumns: '1fr 1fr', gap: 16 },
  input: { gridColumn: '1 / 3', font, padding: 12, border: '1px solid #ccc', borderRadius: 8 },
  button: { font, padding: 12, border: 0, background: 'none' },
};
