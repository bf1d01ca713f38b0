import { Bar, icon } from '../../../../components/QuorvelDesign';
import { EditorBar } from '../../../../components/shared/pages/EditorBar';
import { t } from '../../../../i18n';
import type { SectionTasks } from './useSectionTasks';

interface Props {
  tasks: SectionTasks;
  mayManage: boolean;
  hasSections: boolean;
  onPressAdd: () => void;
}

const titles = {
  add: 'titleBar_title_add_section',
  rename: 'titleBar_title_rename',
  reorder: 'titleBar_title_reorder',
} as const;

/** What can be done to the sections; while it is being done, how to end it. */
export function SectionsHead({ tasks, mayManage, hasSections, onPressAdd }: Props) {
  const { task, begin, cancel, finish } = tasks;
  if (task) {
    const canFinish = task.is !== 'rename' || Boolean(task.text?.trim());
    return <EditorBar title={titles[task.is]} canFinish={canFinish} onCancel={cancel} onDone={finish} />;
  }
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
