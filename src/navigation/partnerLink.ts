export interface PartnerLink {
  /** Signs the user in, once. */
  token: string;
  /** What to open then. */
  nextLink?: string;
}

const paths = ['/welcome/partners/signin', '/auth/partner/connect'];

/** What the sign-in page of a partner organisation sends back; it encodes the next link twice. */
export function readPartnerLink(url: string): PartnerLink | undefined {
  if (!paths.some((path) => url.includes(path))) return undefined;
  const query = new URLSearchParams(/\?([^#]*)/.exec(url)?.[1]);
  const [token, nextLink] = [query.get('token'), query.get('nextLink')];
  if (!token) return undefined;
  try {
    return { token, ...(nextLink && { nextLink: decodeURIComponent(nextLink) }) };
  } catch {
    return undefined;
  }
}
