import type { MenuProps } from '../../../components/QuorvelDesign';
import { t } from '../../../i18n';
import { picture } from '../../../pictures';

interface Space {
  name: string;
  logoUrl?: string;
  adminCount: number;
  participantCount: number;
}

/** A space as every list shows it: logo, name, and how many take part. */
export const spaceMenu = ({ name, logoUrl, adminCount, participantCount }: Space) =>
  ({
    size: 'medium',
    title: { value: name, bold: 'bold', numberOfLine: 1 },
    subTitle: { value: `${t('Word_Admin')} ${adminCount} • ${t('Word_Participant')} ${participantCount}` },
    icon: { src: logoUrl || picture('IMG_VISUAL_FREE_COURSE_LOGO_767x767'), shape: 'squircle' },
  }) satisfies MenuProps;
