import { StyleSheet, View } from 'react-native';

import { useReady } from '../../../../components/core/useReady';
import { ButtonA, ButtonB, Divider, icon, TitleL } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { keepFocus } from '../../../../platform/textField';
import type { Task } from './useSectionTasks';

const titles = {
  add: 'titleBar_title_add_section',
  rename: 'titleBar_title_rename',
  reorder: 'titleBar_title_reorder',
} as const;

interface Props {
  task: Task;
  onPressCancel: () => void;
  onPressDone: () => void;
}

/** Ends what is being done to the sections, with or without a result. */
export function EditorBar({ task, onPressCancel, onPressDone }: Props) {
  const canFinish = task.is !== 'rename' || task.text !== '';
  const isReady = useReady();
  return (
    <>
      {/* The field that loses the focus would end it first. */}
      <View {...keepFocus} pointerEvents={isReady ? 'auto' : 'box-only'} style={styles.row}>
        <ButtonB
          size="medium"
          hasBorder
          icon={{ src: icon('xMark') }}
          accessibilityLabel={t('Word_Cancel')}
          onPress={onPressCancel}
        />
        <TitleL accessibilityRole="header">{t(titles[task.is])}</TitleL>
        <ButtonA size="medium" text={t('Word_Done')} state={canFinish ? 'enabled' : 'disabled'} onPress={onPressDone} />
      </View>
      <Divider margin={0} />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 56,
    paddingHorizontal: 16,
  },
});
