import { formatDate } from '../../../../services/TimeManager';

/** When somebody has answered a survey, or when it was closed. */
export const writeMoment = (moment: string) =>
  formatDate(moment, { ko: 'YYYY.MM.DD A h:mm', en: 'MMM.DD.YYYY h:mm A' });
