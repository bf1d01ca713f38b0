import { icon, TransparentBar } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { navigate } from '../../../../services/navigation/QuorvelNavigationModule';
import { shownSection } from '../../../../services/spaces/sections';
import { StateAtoms, useAtomValue } from '../../../../state';

export const openSections = () => navigate('SectionOverallFullScreenModal');

/** Names the section that is shown, and leads to the others. */
export function SectionBar() {
  const shown = shownSection(useAtomValue(StateAtoms.SpacesAtom.sections));
  return (
    <TransparentBar
      title={shown?.title ?? t('F010_040_blank_make_section_title')}
      onPressTitle={openSections}
      actionGroup={[{ src: icon('arrowDownInSquircle'), onPress: openSections, accessibilityLabel: t('Word_Section') }]}
    />
  );
}
