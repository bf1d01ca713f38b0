/** A value in a query. A text cut inside an emoji can't be encoded: its stray half becomes the replacement character. */
export const queryText = (value: unknown) => encodeURIComponent(String(value).replace(/[\uD800-\uDFFF]/gu, '\uFFFD'));

/** A typed text as one step of a path. "@" and "+" are allowed there, and addresses are sent with them. */
export const pathText = (text: string) => queryText(text).replaceAll('%40', '@').replaceAll('%2B', '+');

/** Zero, false and the empty text are left out like missing values; an empty list stays. */
function writtenPairs(params: object) {
  const entries: [string, unknown][] = Object.entries(params);
  return entries
    .filter(([, value]) => value)
    .map(([key, value]) => `${key}=${Array.isArray(value) ? value.map(queryText).join('%2C') : queryText(value)}`)
    .join('&');
}

export function addQueryParameters(url: string, params?: object | null) {
  const query = params && writtenPairs(params);
  return query ? `${url}?${query}` : url;
}

/** Writes its "?" even when no pair follows. */
export const addUrlSearchParams = (url: string, params?: object | null) =>
  params ? `${url}?${writtenPairs(JSON.parse(JSON.stringify(params)))}` : url;

/** Fills the marks of a template such as "/courses/:spaceId"; a missing value leaves its mark. */
export const addUrlPathParams = (template: string, values: object) =>
  Object.entries(values)
    .filter(([, value]) => value != null)
    .reduce((url, [key, value]) => url.replace(`:${key}`, () => pathText(String(value))), template);

export function addUrlParams(url: string, params?: { path?: object; query?: object } | null) {
  const filled = params?.path ? addUrlPathParams(url, params.path) : url;
  return addUrlSearchParams(filled, params?.query);
}

export const deleteQueryParameters = (url: string) => url.replace(/\?.*/s, '').replace(/\/$/, '');
