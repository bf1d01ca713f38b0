const address = new RegExp(
  [
    '^(https?://)?',
    // A host name whose last label is letters only, or four numbers.
    '(([a-z\\d]([a-z\\d-]*[a-z\\d])?\\.)+[a-z]{2,}|(\\d{1,3}\\.){3}\\d{1,3})',
    '(:\\d+)?(/[a-z\\d%_.~+-]*)*',
    '(\\?[a-z\\d;&%_.~+=-]*)?(#[a-z\\d_-]*)?$',
  ].join(''),
  'i',
);

const localPart = /^([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*|".+")$/;
const domain = /^(\[\d{1,3}(\.\d{1,3}){3}]|([a-z\d-]+\.)+[a-z]+)$/i;

const kinds = [/[a-z]/i, /\d/, /[!-/:-@[-`{-~]/];

/** What the service takes as an address or as a new password. */
export const privacy = {
  isValidUrl: (text: string | null | undefined) => address.test(text ?? ''),

  isEmailValid: (text: string) => {
    const at = text.lastIndexOf('@');
    return at > 0 && localPart.test(text.slice(0, at)) && domain.test(text.slice(at + 1));
  },

  isPwdLength: (password: string) => password.length >= 10,

  /** Letters, digits and punctuation: two of the three, whatever their case, and no blank. */
  isPwdRegexCondition: (password: string) =>
    !/\s/.test(password) && kinds.filter((kind) => kind.test(password)).length >= 2,
};
