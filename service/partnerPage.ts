/**
 * Stands for the page on which a partner's member signs in: it lets him through and opens the app with the token.
 * The browser takes the app's links from the address.
 */
export function partnerPage(token: string): Response {
  const link = `quorvelapp://welcome/partners/signin?${new URLSearchParams({ token })}`;
  const script = `
    const link = ${JSON.stringify(link)};
    location.href = document.referrer ? document.referrer + '?link=' + encodeURIComponent(link) : link;`;
  return new Response(`<!doctype html><title>Sign in</title><script>${script}</script>`, {
    headers: { 'content-type': 'text/html' },
  });
}
