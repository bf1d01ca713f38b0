import { Blank, dialogButton } from '../../../../components/QuorvelDesign';
import { t, type TextKey } from '../../../../i18n';
import { noFilter, type Filter } from './filters';
import { openSections } from './SectionBar';

interface Props {
  filter: Filter;
  isAdmin: boolean;
  hasSections: boolean;
}

/** Why there are no contents, and for whoever has no section yet the way to the first one. */
export function NoContents({ filter, isAdmin, hasSections }: Props) {
  let text: TextKey = 'blank_subTitle_1_coursework_content';
  if (filter !== noFilter) text = 'blank_subTitle_1_coursework_empty_search';
  else if (!isAdmin) text = 'blank_subTitle_1_coursework_participant';
  else if (!hasSections) text = 'blank_subTitle_1_coursework_section';
  return (
    <Blank
      subTitle_1={t(text)}
      buttons={
        isAdmin && !hasSections
          ? [{ ...dialogButton('A', 'blank_button_1_coursework_section', openSections), isFullWidthBtn: true }]
          : []
      }
    />
  );
}
