import { currentLanguage } from '../../i18n';
import { device } from '../../platform/device';
import type { ReportTarget } from '../../services/navigation/routes';
import { TimeManager } from '../../services/TimeManager';
import type { MailContactDto } from '../../wire/records/mails';

const signs: Readonly<Record<string, string>> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };
const escape = (text: string) => text.replace(/[&<>"']/g, (sign) => signs[sign] ?? sign);

/** Whether the message is about somebody or something, and not just a question. */
export const isReport = ({ spaceId, postId, contentId, chatId, authorId }: ReportTarget) =>
  Boolean(spaceId || postId || contentId || chatId || authorId);

interface Written {
  from: string;
  name: string;
  message: string;
  about: ReportTarget;
}

/** The mail to the support desk: what somebody has written, and the facts that help to answer it. */
export function contactMail({ from, name, message, about }: Written): MailContactDto {
  const facts = {
    Platform: 'APP',
    OS: device.os,
    Brand: device.brand,
    DeviceID: device.model,
    'Store Version': device.appVersion,
    'Build Number': device.buildNumber,
    'Is Tablet': device.isTablet,
    Time: TimeManager.formatDate(Date.now(), 'MM ddd, YYYY hh:mm:ss a'),
    Timezone: `${new Date().getTimezoneOffset() / 60}시간`,
    'Device Language': currentLanguage(),
    SpaceId: about.spaceId || '',
    PostId: about.postId || '',
    ContentId: about.contentId || '',
    ChatId: about.chatId || '',
    ...(about.authorId && { AuthorId: about.authorId }),
  };
  const lines = Object.entries(facts).map(([label, value]) => `${label} = ${escape(String(value))}<br />\n`);
  return {
    from,
    name,
    phone: '',
    subject: `[APP] ${name}${isReport(about) ? ' 님의 신고입니다.' : ' 님의 문의입니다.'}`,
    html: `<br />${escape(message)}<br /><br />\n${lines.join('')}`,
  };
}
