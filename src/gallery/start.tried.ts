import { registerRootComponent } from 'expo';

import { setI18nLocale } from '../i18n';
import { readChoice } from './choice';
import { Gallery } from './Gallery';

export function startGallery() {
  setI18nLocale(readChoice().language);
  registerRootComponent(Gallery);
}
