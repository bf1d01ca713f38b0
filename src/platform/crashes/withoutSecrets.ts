/**
 * Cuts from the addresses in a text, whole ones and mere paths, what may hold a token, a search or a person: the query, an
 * entry code, and what looks like an e-mail.
 */
export const withoutSecrets = (text: string) =>
  text
    .replace(/(\/[^\s?#]*)[?#]\S*/g, '$1')
    .replace(/(\/entry-code\/)[^\s/]+/g, '$1…')
    .replace(/[^\s/:]+(@|%40)[^\s/?#]+/gi, '…');
