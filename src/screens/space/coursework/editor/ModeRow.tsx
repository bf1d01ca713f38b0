import { StyleSheet } from 'react-native';

import { ActionSheet, Divider, Icon, menuRow, NewTouchableScale, TitleM } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { replace, sendScreenEvent } from '../../../../services/navigation/QuorvelNavigationModule';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';
import { tell } from '../../../../services/overlays/tell';

const VIEWER = 'SpaceCourseworkContentViewerScreen';

interface Props {
  /** Missing until the content is created: then there is nothing to look at. */
  contentId: number | undefined;
  disable: boolean;
}

/** Says that the content is being edited, and leads to how others see it. */
export function ModeRow({ contentId, disable }: Props) {
  const view = () => {
    if (!contentId) return tell('F070_010_toast_after_creation', 'warning');
    sendScreenEvent(VIEWER);
    replace(VIEWER, { contentId });
  };
  const showSwitchModeActionSheet = () =>
    RootViewManager.showRootView(
      <ActionSheet
        actionList={[
          {
            title: { value: t('menu_header_title_content_menu') },
            data: [
              menuRow('menu_title_ongoing_view', 'ongoing', view),
              { ...menuRow('menu_title_editor_view', 'pencil', () => {}), state: 'selected' },
            ],
          },
        ]}
      />,
    );
  return (
    <>
      <NewTouchableScale disable={disable} onPress={showSwitchModeActionSheet} containerStyle={styles.row}>
        <TitleM>{t('menu_title_editor_view')}</TitleM>
        <Icon name="arrowDown" size={18} solid />
      </NewTouchableScale>
      <Divider margin={0} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 48, paddingHorizontal: 16, borderRadius: 0 },
});
