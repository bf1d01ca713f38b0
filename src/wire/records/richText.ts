/** The JSON text of a delta, `{"ops":[…]}`. A text without "ops" is plain text. */
export type QuillDeltaText = string;
