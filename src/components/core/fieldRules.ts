export interface FieldRules {
  required?: boolean;
  /** In UTF-16 units: most emoji count 2. */
  maxCharacter?: number;
  /** Bounds of the text read as a number; 0 is no bound. */
  minRange?: number;
  maxRange?: number;
  /** Says whether a text is wrong; never asked about the empty one. */
  onValidationText?: (text: string) => boolean;
}

/** A text that is no number is within every range; an empty one reads as 0. */
export function isValidText(
  text: string,
  { required, maxCharacter, minRange, maxRange, onValidationText }: FieldRules,
) {
  if (required && !text) return false;
  if (maxCharacter && text.length > maxCharacter) return false;
  if (maxRange && Number(text) > maxRange) return false;
  if (minRange && Number(text) < minRange) return false;
  return !(text && onValidationText?.(text));
}
