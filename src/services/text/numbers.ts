import { currentLanguage, LanguageCode } from '../../i18n';

/** 1.3k for 1250 and 13k for 12500; written out below a thousand and from a hundred thousand on. */
export function getNumberFormat(count: number | null | undefined) {
  if (!count || count < 1000 || count >= 100_000) return String(count ?? 0);
  const thousands = count < 10_000 ? (Math.round(count / 100) / 10).toFixed(1) : Math.round(count / 1000);
  return `${thousands}${currentLanguage() === LanguageCode.ko ? '천' : 'k'}`;
}

/** Whether `target` is the newer version. Parts that `current` has beyond those of `target` don't count. */
export function hasUpdate(current: string, target: string | null | undefined) {
  const wholeNumber = (part = '') => Math.trunc(Number(part)) || 0;
  const running = current.split('.').map(wholeNumber);
  const difference = (target ?? '')
    .split('.')
    .map((part, place) => wholeNumber(part) - (running[place] ?? 0))
    .find((step) => step !== 0);
  return (difference ?? 0) > 0;
}
