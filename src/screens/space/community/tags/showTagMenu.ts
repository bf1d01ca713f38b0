import { menuRow, showMenu } from '../../../../components/QuorvelDesign';

/** What those who lead a space may do with one of its tags. */
export const showTagMenu = ({ rename, remove }: { rename: () => void; remove: () => void }) =>
  showMenu([
    menuRow('actionSheet_button_edit', 'pencil', rename),
    menuRow('actionSheet_data_2_delete', 'trashBin', remove),
  ]);
