import { icon, TransparentBar } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { navigate } from '../../../../services/navigation/QuorvelNavigationModule';
import { shownSection } from '../../../../services/spaces/sections';
import { StateAtoms, useAtomValue } from '../../../../state';

export const openSections = () => navigate('SectionOverallFullScreenModal');

/** Names the section that is shown, and leads to the others. */
export function SectionBar() {
  const state = useAtomValue(StateAtoms.SpacesAtom.sections);
  // Until they are loaded, nobody knows that there are none.
  const none = state.sections ? 'F010_040_blank_make_section_title' : 'Word_Section';
  return (
    <TransparentBar
      title={shownSection(state)?.title ?? t(none)}
      onPressTitle={openSections}
      actionGroup={[{ src: icon('arrowDownInSquircle'), onPress: openSections, accessibilityLabel: t('Word_Section') }]}
    />
  );
}
