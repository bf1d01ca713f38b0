import type { MenuProps } from '../../../components/QuorvelDesign';
import { logoOrDefault } from '../../../components/shared/spaces/logoOrDefault';
import { t } from '../../../i18n';
import type { SpaceInvitationItem } from '../../../wire/records/spaceInvitations';

type Space = Pick<SpaceInvitationItem, 'name' | 'logoUrl' | 'adminCount' | 'participantCount'>;

/** A space as every list shows it: logo, name, and how many take part. */
export const spaceMenu = ({ name, logoUrl, adminCount, participantCount }: Space) =>
  ({
    size: 'medium',
    title: { value: name, numberOfLine: 1 },
    subTitle: { value: `${t('Word_Admin')} ${adminCount} • ${t('Word_Participant')} ${participantCount}` },
    icon: { src: logoOrDefault(logoUrl), shape: 'squircle' },
  }) satisfies MenuProps;
