import { withoutMarks } from '../../../../platform/textField/withoutMarks';
import { getUrlParameter, ownPathOf } from '../../../../services/text/addresses';

/**
 * People are asked for a code or a link, and may paste the whole message in which both are shared. A link names the code,
 * or begins with it; what is written otherwise stays as it is.
 */
export function codeIn(written: string) {
  const text = withoutMarks(written);
  const paths = text.split(/\s+/).map((word) => ownPathOf(word));
  const path = paths.find(Boolean);
  if (!path) return text;
  return getUrlParameter('entryCode', path) ?? /[^/?#]+/.exec(path)?.[0] ?? text;
}
