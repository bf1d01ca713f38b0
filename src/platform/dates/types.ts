export interface DatePickerProps {
  mode: 'date' | 'time';
  /** What it opens on. The chosen day keeps this time of day, the chosen time this day. */
  value: Date;
  /** For a time only its time of day counts. */
  minimum?: Date;
  confirmText: string;
  cancelText: string;
  onConfirm: (chosen: Date) => void;
  onCancel: () => void;
}
