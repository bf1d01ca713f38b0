import { memo } from 'react';

import { Menu } from '../../../components/QuorvelDesign';
import { t } from '../../../i18n';
import { picture } from '../../../pictures';
import type { InstituteSummaryItemDto } from '../../../wire/records/institutes';
import { openInstitute } from './openInstitute';

const subtitleOf = ({ plan, spaceCount }: InstituteSummaryItemDto) => {
  const spaces = `${t('Word_Space')} ${spaceCount}`;
  return plan === 'FREE' ? `${t('word_free_organization')} • ${spaces}` : spaces;
};

/** The logo of an organisation; those without one share a picture. */
export const logoOf = (logoUrl: string | null | undefined) =>
  ({ src: logoUrl || picture('IMG_VISUAL_FREE_COURSE_LOGO_767x767'), shape: 'squircle' }) as const;

interface Props {
  institute: InstituteSummaryItemDto;
  isChosen: boolean;
}

export const InstituteRow = memo(function InstituteRow({ institute, isChosen }: Props) {
  return (
    <Menu
      size="medium"
      title={{ value: institute.name, bold: 'bold', numberOfLine: 1 }}
      subTitle={{ value: subtitleOf(institute), bold: 'bold' }}
      icon={logoOf(institute.logoUrl)}
      hasNewBadge={institute.hasNotiBadge}
      state={isChosen ? 'selected' : 'enabled'}
      onPress={() => openInstitute(institute)}
    />
  );
});
