import { ActionSheet, icon } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';

/** What those who lead a space may do with one of its tags. */
export const showTagMenu = ({ rename, remove }: { rename: () => void; remove: () => void }) =>
  RootViewManager.showRootView(
    <ActionSheet
      actionList={[
        {
          data: [
            { title: { value: t('actionSheet_button_edit') }, icon: { src: icon('pencil') }, onPress: rename },
            { title: { value: t('actionSheet_data_2_delete') }, icon: { src: icon('trashBin') }, onPress: remove },
          ],
        },
      ]}
    />,
  );
