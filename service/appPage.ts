/** A page that opens the app with a link; the browser build takes the app's links from the address. */
export function appPage(path: string, query: Record<string, string>): Response {
  const link = `quorvelapp://${path}?${new URLSearchParams(query)}`;
  const script = `
    const link = ${JSON.stringify(link)};
    location.href = document.referrer ? document.referrer + '?link=' + encodeURIComponent(link) : link;`;
  return new Response(`<!doctype html><title>Back to the app</title><script>${script}</script>`, {
    headers: { 'content-type': 'text/html' },
  });
}
