import { StyleSheet } from 'react-native';

import { t } from '../../../i18n';
import { Divider, Icon, menuRow, NewTouchableScale, showMenu, TitleM } from '../../QuorvelDesign';

const modes = {
  viewer: { title: 'menu_title_ongoing_view', icon: 'ongoing' },
  editor: { title: 'menu_title_editor_view', icon: 'pencil' },
} as const;

interface Props {
  /** How the content is seen now. */
  mode: keyof typeof modes;
  /** Leads to the other way. */
  onSwitch: () => void;
  disable?: boolean;
}

/** For those who may write a content: as others see it, or as its writer. */
export function ModeRow({ mode, onSwitch, disable }: Props) {
  const row = (one: keyof typeof modes) => {
    const { title, icon } = modes[one];
    if (one !== mode) return menuRow(title, icon, onSwitch);
    return { ...menuRow(title, icon), state: 'selected' as const };
  };
  const showSwitchModeActionSheet = () => showMenu([row('viewer'), row('editor')], 'menu_header_title_content_menu');
  return (
    <>
      <NewTouchableScale disable={disable} onPress={showSwitchModeActionSheet} containerStyle={styles.row}>
        <TitleM>{t(modes[mode].title)}</TitleM>
        <Icon name="arrowDown" size={18} solid />
      </NewTouchableScale>
      <Divider margin={0} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 48, paddingHorizontal: 16, borderRadius: 0 },
});
