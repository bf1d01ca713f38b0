import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Bar, Blank, Icon, icon, menuRow, Page, showMenu } from '../../../components/QuorvelDesign';
import { Missing } from '../../../components/shared/loading/LoadedList';
import { t } from '../../../i18n';
import { DraggableList, type DraggableListHandle } from '../../../platform/draggableList';
import { KeyboardSpacer } from '../../../platform/keyboard';
import { useGoBack } from '../../../services/navigation/useLeave';
import { RootViewManager } from '../../../services/overlays/RootViewManager';
import { StateAtoms, useAtomValue } from '../../../state';
import { PolicyValue } from '../../../wire/limits';
import type { SectionDto } from '../../../wire/records/sections';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';
import { EditorBar } from './sections/EditorBar';
import { SectionRow } from './sections/SectionRow';
import { TitleField } from './sections/TitleField';
import { useSectionChanges } from './sections/useSectionChanges';
import { useSectionTasks } from './sections/useSectionTasks';

/** Chooses the section that the coursework tab shows. Those who may write coursework also bring the sections in order. */
export function SectionOverallFullScreenModal() {
  const space = useAtomValue(StateAtoms.SpacesAtom.selectedSpace);
  return <Page>{space && <Sections space={space} />}</Page>;
}

/** After a new row has been drawn. */
const LATER = 500;

function Sections({ space }: { space: SpaceSummaryDto }) {
  const mayManage = space.isAdmin || space.isCocreateActive;
  const { sections, list, selectedId, ...changes } = useSectionChanges(space);
  const rows = useRef<DraggableListHandle>(null);
  const goBack = useGoBack();
  const showEnd = () => setTimeout(() => rows.current?.scrollToEnd(), LATER);
  const { task, text, write, begin, cancel, finish, move } = useSectionTasks(changes, showEnd);

  const startAdding = () => {
    begin({ is: 'add' });
    showEnd();
  };
  const writeTitle = (next: string) => {
    write(next);
    // Not by `tell`, which closes the keyboard: the title would be lost.
    if (next.length === PolicyValue.SECTION_NAME_MAX_LENGTH)
      RootViewManager.showRootView({
        name: 'toast',
        props: { type: 'error', message: t('toast_message_error_limit_section_title') },
      });
  };
  const offerChanges = ({ id }: SectionDto) =>
    showMenu(
      [
        menuRow('titleBar_title_rename', 'pencil', () => begin({ is: 'rename', id })),
        menuRow('Word_Delete', 'trashBin', () => void changes.remove(id)),
      ],
      'Word_More',
    );
  const leave = () => {
    changes.keepChoice();
    goBack();
  };

  const isReordering = task?.is === 'reorder';
  const renderRow = (section: SectionDto) => (
    <SectionRow
      section={section}
      space={space}
      isHighlighted={section.id === selectedId && task?.is !== 'reorder' && task?.is !== 'rename'}
      isDraggable={isReordering}
      onPress={() => changes.select(section.id)}
      onPressMenu={mayManage && !task ? () => offerChanges(section) : undefined}
      field={
        task?.is === 'rename' && task.id === section.id ? (
          <TitleField
            defaultValue={task.start || section.title}
            hideClearButton
            onChangeText={writeTitle}
            onSubmitEditing={finish}
            onBlur={cancel}
          />
        ) : undefined
      }
    />
  );
  const adding = {
    src: icon('squircleInPlus'),
    onPress: startAdding,
    accessibilityLabel: t('titleBar_title_add_section'),
  };
  const reordering = {
    src: icon('threeBarWithArrow'),
    onPress: () => begin({ is: 'reorder' }),
    accessibilityLabel: t('titleBar_title_reorder'),
  };
  const closing = { src: icon('xMark'), onPress: leave, accessibilityLabel: t('name_close') };
  return (
    <>
      {task ? (
        <EditorBar
          task={task.is}
          canFinish={task.is !== 'rename' || text !== ''}
          onPressCancel={cancel}
          onPressDone={finish}
        />
      ) : (
        <Bar
          size="large"
          hasDivider
          title={t('Word_Section')}
          actionGroup={[...(mayManage ? [adding] : []), ...(mayManage && list.length > 0 ? [reordering] : []), closing]}
        />
      )}
      {sections.is !== 'there' && <Missing of={sections} />}
      {sections.is === 'there' && list.length === 0 && task?.is !== 'add' && (
        <Blank subTitle_1={t('blank_subTitle_1_section_modal')} />
      )}
      {sections.is === 'there' && (list.length > 0 || task?.is === 'add') && (
        <DraggableList
          ref={rows}
          data={list}
          keyExtractor={({ id }) => String(id)}
          renderItem={renderRow}
          canDrag={isReordering}
          onDrop={(order, _, to) => order[to] && move(order[to].id, to)}
          footer={
            <>
              {task?.is === 'add' && (
                <View style={styles.addRow}>
                  <Icon name="arrowRight" />
                  <TitleField defaultValue={task.start} onChangeText={write} onSubmitEditing={finish} onBlur={finish} />
                </View>
              )}
              <KeyboardSpacer />
            </>
          }
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  addRow: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
});
