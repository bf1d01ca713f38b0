/** Cuts from the addresses in a text what may hold a token, a search or a person: the query, and what looks like an e-mail. */
export const withoutSecrets = (text: string) =>
  text.replace(/(\w+:\/\/[^\s?#]*)[?#]\S*/g, '$1').replace(/[^\s/:]+(@|%40)[^\s/?#]+/gi, '…');
