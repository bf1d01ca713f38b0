import { registerRootComponent } from 'expo';

import { setI18nLocale } from '../i18n';
import { readChoice } from './choice';

export async function startGallery() {
  const choice = readChoice();
  globalThis.appConfig = { ...globalThis.appConfig, BROWSER_PLAYS: choice.platform };
  setI18nLocale(choice.language);
  if (choice.still) holdStill();
  // Left out of the file that the app waits for.
  const { Gallery } = await import('./Gallery');
  registerRootComponent(Gallery);
}

/** Whoever asks hears that this person wants no movement; what moves by style is stopped. */
function holdStill() {
  const matchMedia = window.matchMedia.bind(window);
  window.matchMedia = (query) => matchMedia(query.includes('prefers-reduced-motion') ? 'all' : query);
  const style = document.createElement('style');
  style.textContent = '* { animation-play-state: paused !important; caret-color: transparent !important; }';
  document.head.append(style);
}
