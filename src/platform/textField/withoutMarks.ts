/** An address or a code that was copied, above all on a phone in Arabic or Hebrew, may bring marks that nobody sees. */
export const withoutMarks = (text: string) => text.replace(/\p{Cf}/gu, '');
