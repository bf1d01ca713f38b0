import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import utc from 'dayjs/plugin/utc';

import { currentLanguage, LanguageCode, t } from '../../../i18n';

dayjs.extend(advancedFormat);
dayjs.extend(utc);

const weekdays = [
  'Word_Sunday',
  'Word_Monday',
  'Word_Tuesday',
  'Word_Wednesday',
  'Word_Thursday',
  'Word_Friday',
  'Word_Saturday',
] as const;

/** When the service is shut down. The Korean text speaks of the phone's own time, the English one of Korea's. */
export function periodText(start: Date, end: Date) {
  const isKorean = currentLanguage() === LanguageCode.ko;
  const at = (date: Date) => (isKorean ? dayjs(date) : dayjs.utc(date).add(9, 'hour')).locale('en');
  return t('Z990_shutDown_text_period', {
    month: at(start).format(isKorean ? 'M' : 'MMM'),
    date: at(start).format(isKorean ? 'D' : 'Do'),
    weekday: t(weekdays[at(start).day()]),
    start: at(start).format('HH:mm'),
    end: at(end).format('H:mm'),
  });
}

/** A text of the service in the interface's language, else in English. */
export const noteText = (texts: Record<string, string>) =>
  (texts[currentLanguage()] ?? texts.en ?? '').replace(/{n}/gi, '\n');
