import { ScrollView } from 'react-native';

import { Bar, icon, Menu, Page } from '../../../components/QuorvelDesign';
import {
  logoOf,
  tellWhereToAdd,
  useShortcuts,
  virtualSpaceLogo,
} from '../../../components/shared/shortcuts/useShortcuts';
import { t } from '../../../i18n';
import { UniversalManager } from '../../../services/arrivals/UniversalManager';
import { StateAtoms, useAtomValue } from '../../../state';
import { CoursePlan } from '../../../wire/spaces';

/** All links of the open space. */
export function ShortcutOverallFullScreenModal() {
  const { shortcuts, isAdmin, canAddRoom } = useShortcuts();
  return (
    <Page>
      <Bar
        size="large"
        hasDivider
        title={t('titleBar_title_shortcut')}
        beforeCross={[
          isAdmin && { src: icon('squircleInPlus'), accessibilityLabel: t('Word_Add'), onPress: tellWhereToAdd },
        ]}
      />
      <ScrollView scrollEnabled={shortcuts.length > 0}>
        {canAddRoom && <AddRoom />}
        {shortcuts.map((shortcut, index) => (
          <Menu
            key={`shortcut-list-full-modal-${index}`}
            size="small"
            title={{ value: shortcut.title }}
            icon={{ src: logoOf(shortcut), size: 'large', shape: 'squircle' }}
            onPress={() => void UniversalManager.showInnAppBrowser(shortcut.link)}
          />
        ))}
      </ScrollView>
    </Page>
  );
}

function AddRoom() {
  const isPremium = useAtomValue(StateAtoms.SpacesAtom.selectedSpace)?.plan === CoursePlan.Premium;
  return (
    <Menu
      title={{ value: t('label_text_add_vavida_title') }}
      description={{
        value: t(isPremium ? 'menu_description_add_vavida' : 'menu_description_add_vavida_free_space'),
      }}
      icon={{ src: virtualSpaceLogo, size: 'large' }}
      button={{ text: t('Word_Add'), onPress: tellWhereToAdd }}
    />
  );
}
