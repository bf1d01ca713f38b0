/** The host that a web address leads to, whatever else stands in it; nothing for any other address. */
export function hostOf(address: string): string | undefined {
  const [, authority = ''] = /^https?:\/\/([^/?#\\]*)/i.exec(address) ?? [];
  return authority.replace(/^.*@/, '').replace(/:\d*$/, '').toLowerCase() || undefined;
}
