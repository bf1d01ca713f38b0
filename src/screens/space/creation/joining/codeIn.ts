import { getUrlParameter, ownPathOf } from '../../../../services/text/addresses';

/** People are asked for a code or a link. A link names the code, or begins with it; what is written otherwise stays as it is. */
export function codeIn(text: string) {
  const path = ownPathOf(text);
  if (path === undefined) return text;
  return getUrlParameter('entryCode', path) ?? /[^/?#]+/.exec(path)?.[0] ?? text;
}
