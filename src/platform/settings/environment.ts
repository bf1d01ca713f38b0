/**
 * The settings of this build. Each comes from the environment variable EXPO_PUBLIC_<name>; the values for development
 * stand in `.env.development`. The bundler replaces only whole expressions, so every variable is spelt out.
 */
const needed = {
  /** API base of the service. */
  FIREBASE_URL_V3: process.env.EXPO_PUBLIC_FIREBASE_URL_V3,
  /** File base: pictures and documents. */
  CDN_URL: process.env.EXPO_PUBLIC_CDN_URL,
  /** Public pictures that come with the service, such as the default profile pictures. */
  PUBLIC_ASSET_URL: process.env.EXPO_PUBLIC_PUBLIC_ASSET_URL,
  VIDEO_LOG_URL: process.env.EXPO_PUBLIC_VIDEO_LOG_URL,
  SOCKET_URL: process.env.EXPO_PUBLIC_SOCKET_URL,
  ZOOM_OAUTH_URL: process.env.EXPO_PUBLIC_ZOOM_OAUTH_URL,
  /** A link that contains this domain opens inside the app. */
  WEB_DOMAIN: process.env.EXPO_PUBLIC_WEB_DOMAIN,

  GOOGLE_WEB_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID,
  APPLE_LOGIN_SERVICE_ID: process.env.EXPO_PUBLIC_APPLE_LOGIN_SERVICE_ID,
  APPLE_LOGIN_REDIRECT_URL: process.env.EXPO_PUBLIC_APPLE_LOGIN_REDIRECT_URL,

  /** 32 characters, shared with the watch-log service. */
  ENCRYPTION_KEY: process.env.EXPO_PUBLIC_ENCRYPTION_KEY,
  /** The hash inside the password key: "SHA-1", "SHA-256" or "SHA-512". */
  PASSWORD_HASH: process.env.EXPO_PUBLIC_PASSWORD_HASH,

  AMPLITUDE_KEY: process.env.EXPO_PUBLIC_AMPLITUDE_KEY,
  AMPLITUDE_KEY_ALL: process.env.EXPO_PUBLIC_AMPLITUDE_KEY_ALL,
  UXCAM_KEY: process.env.EXPO_PUBLIC_UXCAM_KEY,
  BUGSNAG_KEY: process.env.EXPO_PUBLIC_BUGSNAG_KEY,

  /** Pages of the service for people; those that differ by language hold "{language}" ("ko", "en" or "ja"). */
  TERMS_URL: process.env.EXPO_PUBLIC_TERMS_URL,
  PRIVACY_URL: process.env.EXPO_PUBLIC_PRIVACY_URL,
  MARKETING_TERMS_URL: process.env.EXPO_PUBLIC_MARKETING_TERMS_URL,
  SIGN_IN_HELP_URL: process.env.EXPO_PUBLIC_SIGN_IN_HELP_URL,
  UPDATE_HELP_URL: process.env.EXPO_PUBLIC_UPDATE_HELP_URL,
  PLAY_STORE_URL: process.env.EXPO_PUBLIC_PLAY_STORE_URL,
  APP_STORE_URL: process.env.EXPO_PUBLIC_APP_STORE_URL,
  SUPPORT_CHAT_URL: process.env.EXPO_PUBLIC_SUPPORT_CHAT_URL,
  SUPPORT_PHONE_KOREA: process.env.EXPO_PUBLIC_SUPPORT_PHONE_KOREA,
  SUPPORT_PHONE_ELSEWHERE: process.env.EXPO_PUBLIC_SUPPORT_PHONE_ELSEWHERE,
  PERSONAL_INFORMATION_URL: process.env.EXPO_PUBLIC_PERSONAL_INFORMATION_URL,
  /** The guide for users; a language follows it, such as "/ko". */
  GUIDE_URL: process.env.EXPO_PUBLIC_GUIDE_URL,
  /** Shortcuts whose address contains this lead to the service's virtual rooms. */
  VIRTUAL_SPACE_DOMAIN: process.env.EXPO_PUBLIC_VIRTUAL_SPACE_DOMAIN,
  SAMPLE_EMAIL: process.env.EXPO_PUBLIC_SAMPLE_EMAIL,
};

const forDevelopment = {
  /** Where the sign-in and the documents are played; without an address the real ones are asked. */
  AUTH_EMULATOR_URL: process.env.EXPO_PUBLIC_AUTH_EMULATOR_URL,
  DOCUMENTS_EMULATOR_URL: process.env.EXPO_PUBLIC_DOCUMENTS_EMULATOR_URL,
  /** Web build only; phones have the files in `config/`. */
  FIREBASE_API_KEY: process.env.EXPO_PUBLIC_FIREBASE_API_KEY,
  FIREBASE_PROJECT_ID: process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID,
  /** Web build only: the phone whose rules and looks the app follows there, "android" or "ios". */
  BROWSER_PLAYS: process.env.EXPO_PUBLIC_BROWSER_PLAYS,
};

export const environment = { ...needed, ...forDevelopment };

export type Settings = { [name in keyof typeof needed]: string } & {
  [name in keyof typeof forDevelopment]?: string;
};

/**
 * Names every variable that is missing at once, so that a new machine is set up in one go.
 * @public The build of a release asks too, in config/checkRelease.js.
 */
export const missingIn = (given: Partial<Settings>) =>
  Object.keys(needed)
    .filter((name) => !given[name as keyof Settings])
    .map((name) => `EXPO_PUBLIC_${name}`);

export function checkSettings(given: Partial<Settings>): Settings {
  const missing = missingIn(given);
  if (missing.length > 0) throw new Error(`Missing settings: ${missing.join(', ')}`);
  return given as Settings;
}
