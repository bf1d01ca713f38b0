import { Bar, icon } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { EditorBar } from './EditorBar';
import type { SectionTasks } from './useSectionTasks';

interface Props {
  tasks: SectionTasks;
  mayManage: boolean;
  hasSections: boolean;
  onPressAdd: () => void;
  onPressClose: () => void;
}

/** What can be done to the sections; while it is being done, how to end it. */
export function SectionsHead({ tasks, mayManage, hasSections, onPressAdd, onPressClose }: Props) {
  const { task, begin, cancel, finish } = tasks;
  if (task) return <EditorBar task={task} onPressCancel={cancel} onPressDone={finish} />;
  const add = {
    src: icon('squircleInPlus'),
    onPress: onPressAdd,
    accessibilityLabel: t('titleBar_title_add_section'),
  };
  const reorder = {
    src: icon('threeBarWithArrow'),
    onPress: () => begin({ is: 'reorder' }),
    accessibilityLabel: t('titleBar_title_reorder'),
  };
  const close = { src: icon('xMark'), onPress: onPressClose, accessibilityLabel: t('name_close') };
  return (
    <Bar
      size="large"
      hasDivider
      title={t('Word_Section')}
      actionGroup={[...(mayManage ? [add] : []), ...(mayManage && hasSections ? [reorder] : []), close]}
    />
  );
}
