import { ownPathOf } from '../text/addresses';

export interface PartnerLink {
  /** Signs the user in, once. */
  token: string;
  /** What to open then. */
  nextLink?: string;
}

/** Whether a link comes from the sign-in page of a partner organisation. */
export const isPartnerLink = (link: string) =>
  /^\/(welcome\/partners\/signin|auth\/partner\/connect)\b/.test(ownPathOf(link) ?? '');

/** Undefined for a link without a token. `nextLink` is encoded twice. */
export function readPartnerLink(link: string): PartnerLink | undefined {
  const query = new URLSearchParams(/\?([^#]*)/.exec(link)?.[1]);
  const [token, nextLink] = [query.get('token'), query.get('nextLink')];
  if (!token) return undefined;
  try {
    return { token, ...(nextLink && { nextLink: decodeURIComponent(nextLink) }) };
  } catch {
    return undefined;
  }
}
