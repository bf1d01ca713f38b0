import { type SyntheticEvent, useEffect, useRef } from 'react';

import { earliest } from './earliest';
import type { DatePickerProps } from './types';

const twoDigits = (number: number) => String(number).padStart(2, '0');

const inputText = (date: Date, mode: DatePickerProps['mode']) =>
  mode === 'date'
    ? [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())].join('-')
    : [twoDigits(date.getHours()), twoDigits(date.getMinutes())].join(':');

function chosenDate(typed: string, { mode, value }: DatePickerProps) {
  const chosen = new Date(value);
  if (mode === 'time') chosen.setHours(Number(typed.slice(0, 2)), Number(typed.slice(3)), 0, 0);
  else chosen.setFullYear(Number(typed.slice(0, 4)), Number(typed.slice(5, 7)) - 1, Number(typed.slice(8)));
  return chosen;
}

function Dialog(props: DatePickerProps) {
  const dialog = useRef<HTMLDialogElement>(null);
  const input = useRef<HTMLInputElement>(null);
  useEffect(() => dialog.current?.showModal(), []);

  const confirm = (event: SyntheticEvent) => {
    event.preventDefault();
    if (input.current) props.onConfirm(chosenDate(input.current.value, props));
  };
  const { mode, value, confirmText, cancelText, onCancel } = props;
  const minimum = earliest(props);
  return (
    <dialog ref={dialog} onCancel={onCancel} style={styles.dialog}>
      <form onSubmit={confirm} style={styles.form}>
        <input
          ref={input}
          type={mode}
          required
          style={styles.input}
          defaultValue={inputText(value, mode)}
          min={minimum && inputText(minimum, mode)}
        />
        <button type="button" onClick={onCancel} style={styles.button}>
          {cancelText}
        </button>
        <button style={styles.button}>{confirmText}</button>
      </form>
    </dialog>
  );
}

/** The browser's picker of a day or a time. */
export const DatePicker = (props: DatePickerProps) => (props.isOpen ? <Dialog {...props} /> : null);

const font = '16px Pretendard-SemiBold';
const styles = {
  dialog: { border: 0, borderRadius: 12, padding: 20 },
  form: { display: 'grid', gridTemplateColumns: '1fr 1fr', gap: 16 },
  input: { gridColumn: '1 / 3', font, padding: 12, border: '1px solid #ccc', borderRadius: 8 },
  button: { font, padding: 12, border: 0, background: 'none' },
};
