export interface FormulaProps {
  /** LaTeX. What is no formula stands there as it was written. */
  tex: string;
  /** The size of the text around it. */
  size?: number;
  color?: string;
}
