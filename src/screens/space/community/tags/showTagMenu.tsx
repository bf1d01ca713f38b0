import { ActionSheet, menuRow } from '../../../../components/QuorvelDesign';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';

/** What those who lead a space may do with one of its tags. */
export const showTagMenu = ({ rename, remove }: { rename: () => void; remove: () => void }) =>
  RootViewManager.showRootView(
    <ActionSheet
      actionList={[
        {
          data: [
            menuRow('actionSheet_button_edit', 'pencil', rename),
            menuRow('actionSheet_data_2_delete', 'trashBin', remove),
          ],
        },
      ]}
    />,
  );
