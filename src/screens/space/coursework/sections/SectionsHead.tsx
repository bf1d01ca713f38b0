import { Bar, icon } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { EditorBar } from './EditorBar';
import type { SectionTasks } from './useSectionTasks';

interface Props {
  tasks: SectionTasks;
  mayManage: boolean;
  hasSections: boolean;
  onPressAdd: () => void;
}

/** What can be done to the sections; while it is being done, how to end it. */
export function SectionsHead({ tasks, mayManage, hasSections, onPressAdd }: Props) {
  const { task, begin, cancel, finish } = tasks;
  if (task) return <EditorBar task={task} onPressCancel={cancel} onPressDone={finish} />;
  return (
    <Bar
      size="large"
      hasDivider
      title={t('Word_Section')}
      beforeCross={[
        mayManage && {
          src: icon('squircleInPlus'),
          accessibilityLabel: t('titleBar_title_add_section'),
          onPress: onPressAdd,
        },
        mayManage &&
          hasSections && {
            src: icon('threeBarWithArrow'),
            accessibilityLabel: t('titleBar_title_reorder'),
            onPress: () => begin({ is: 'reorder' }),
          },
      ]}
    />
  );
}
