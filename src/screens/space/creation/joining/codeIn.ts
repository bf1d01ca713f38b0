import { settings } from '../../../../platform/settings';

/** People are asked for a code or a link: of a link only its end is the code. What is written otherwise stays as it is. */
export const codeIn = (text: string) =>
  text.includes(`${settings.WEB_DOMAIN}/`) ? (text.trim().match(/[^/=]+(?=\/?$)/)?.[0] ?? text) : text;
