import { memo } from 'react';

import { Menu } from '../../../components/QuorvelDesign';
import { logoOrDefault } from '../../../components/shared/spaces/logoOrDefault';
import { t } from '../../../i18n';
import type { InstituteSummaryItemDto } from '../../../wire/records/institutes';
import { openInstitute } from './openInstitute';

const subtitleOf = ({ plan, spaceCount }: InstituteSummaryItemDto) => {
  const spaces = `${t('Word_Space')} ${spaceCount}`;
  return plan === 'FREE' ? `${t('word_free_organization')} • ${spaces}` : spaces;
};

interface Props {
  institute: InstituteSummaryItemDto;
  isChosen: boolean;
}

export const InstituteRow = memo(function InstituteRow({ institute, isChosen }: Props) {
  return (
    <Menu
      size="medium"
      title={{ value: institute.name, numberOfLine: 1 }}
      subTitle={{ value: subtitleOf(institute) }}
      icon={{ src: logoOrDefault(institute.logoUrl), shape: 'squircle' }}
      hasNewBadge={institute.hasNotiBadge}
      state={isChosen ? 'selected' : 'enabled'}
      onPress={() => openInstitute(institute)}
    />
  );
});
