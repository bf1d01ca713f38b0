import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import {
  BrandColor,
  NeutralColor,
  Page,
  TitleS,
  type IconName,
  type MenuProps,
} from '../../../components/QuorvelDesign';
import { MenuItem } from '../../../components/shared/lists/MenuItem';
import { SpaceTopBar } from '../../../components/shared/spaces/SpaceTopBar';
import { t, type TextKey } from '../../../i18n';
import { useOneAtATime } from '../../../services/loading/useOneAtATime';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';
import { StateAtoms, useAtomValue } from '../../../state';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';
import { useOpenSpace } from './features/useOpenSpace';
import { showDeleteSpaceDialog, showLeaveSpaceDialog } from './tab/leaving';
import { validateRenderMenu } from './tab/rights';
import { ofMembers, ofSpace, type Row } from './tab/rows';

/** Leads to every setting that the plan and the user's right in the space allow. */
export function SpaceSettingTabScreen() {
  const { space } = useOpenSpace();
  return (
    <Page reachesEdge>
      <SpaceTopBar />
      <ScrollView style={styles.ground} contentContainerStyle={styles.content}>
        {space && (
          <>
            <Section title="menu_header_title_space_settings">
              <Settings rows={ofSpace} space={space} />
            </Section>
            <Section title="menu_header_title_member_settings">
              <Settings rows={ofMembers} space={space} />
            </Section>
            <Section title="menu_header_title_other_settings">
              <WaysOut space={space} />
            </Section>
          </>
        )}
      </ScrollView>
    </Page>
  );
}

const Section = ({ title, children }: { title: TextKey; children: ReactNode }) => (
  <View style={styles.section}>
    <TitleS accessibilityRole="header" color="neutral-40" margin={{ left: 12, top: 14, bottom: 14 }}>
      {t(title)}
    </TitleS>
    {children}
  </View>
);

const renderMenuItem = (title: TextKey, name: IconName, does: Pick<MenuProps, 'onPress' | 'button'>) => (
  <MenuItem key={title} name={name} title={t(title)} {...does} />
);

function Settings({ rows, space }: { rows: Row[]; space: SpaceSummaryDto }) {
  const plan = useAtomValue(StateAtoms.InstitutesAtom.selectedInstituteAtom)?.plan;
  return rows
    .filter(({ permission }) => validateRenderMenu(permission, space, plan))
    .map(({ title, titleForOthers = title, opens, ...row }) =>
      renderMenuItem(space.isAdmin ? title : titleForOthers, row.icon, { onPress: () => navigate(opens) }),
    );
}

const leave = {
  title: 'label_text_leave_space',
  icon: 'signOut',
  button: 'button_text_leave_space',
  go: showLeaveSpaceDialog,
} as const;
const remove = {
  title: 'label_text_delete_space',
  icon: 'trashBin',
  button: 'button_text_delete_space',
  go: showDeleteSpaceDialog,
} as const;

function WaysOut({ space: { id, isOwner } }: { space: SpaceSummaryDto }) {
  const { run, running } = useOneAtATime<TextKey>();
  return (isOwner ? [leave, remove] : [leave]).map(({ title, icon, button, go }) =>
    renderMenuItem(title, icon, {
      button: {
        text: t(button),
        overwriteColor: BrandColor.red,
        isProgress: running === title,
        onPress: () => void run(() => go(id), title),
      },
    }),
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: NeutralColor['neutral-90'] },
  content: { padding: 16, gap: 16 },
  section: { padding: 4, paddingBottom: 8, borderRadius: 16, backgroundColor: NeutralColor['neutral-100'] },
});
