import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Blank, Icon, menuRow, Page, showMenu } from '../../../components/QuorvelDesign';
import { Missing } from '../../../components/shared/loading/LoadedList';
import { t } from '../../../i18n';
import { DraggableList, type DraggableListHandle } from '../../../platform/draggableList';
import { KeyboardSpacer } from '../../../platform/keyboard';
import { StateAtoms, useAtomValue } from '../../../state';
import type { SectionDto } from '../../../wire/records/sections';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';
import { SectionRow } from './sections/SectionRow';
import { SectionsHead } from './sections/SectionsHead';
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
  const changes = useSectionChanges(space);
  const { sections, list, selectedId } = changes;
  const rows = useRef<DraggableListHandle>(null);
  const showEnd = () => setTimeout(() => rows.current?.scrollToEnd(), LATER);
  const tasks = useSectionTasks(space.id, changes, showEnd);
  const { task, begin, move } = tasks;

  const startAdding = () => {
    begin({ is: 'add' });
    showEnd();
  };
  const offerChanges = (section: SectionDto) =>
    showMenu(
      [
        menuRow('titleBar_title_rename', 'pencil', () => begin({ is: 'rename', id: section.id })),
        menuRow('Word_Delete', 'trashBin', () => void changes.remove(section)),
      ],
      'Word_More',
    );

  const titleField = (oldTitle?: string) => (
    <TitleField tasks={tasks} oldTitle={oldTitle} raise={(field) => rows.current?.raise(field)} />
  );
  const renderRow = (section: SectionDto) => (
    <SectionRow
      section={section}
      space={space}
      isHighlighted={section.id === selectedId && task?.is !== 'reorder' && task?.is !== 'rename'}
      isDraggable={task?.is === 'reorder'}
      onPress={() => changes.select(section.id)}
      onPressMenu={mayManage && !task ? () => offerChanges(section) : undefined}
      field={task?.is === 'rename' && task.id === section.id ? titleField(section.title) : undefined}
    />
  );
  const newRow = task?.is === 'add' && (
    <View style={styles.newRow}>
      <Icon name="arrowRight" />
      {titleField()}
    </View>
  );
  const drawList = () => {
    if (sections.is !== 'there') return <Missing of={sections} />;
    if (list.length === 0 && !newRow) return <Blank subTitle_1={t('blank_subTitle_1_section_modal')} />;
    return (
      <DraggableList
        ref={rows}
        data={list}
        keyExtractor={({ id }) => String(id)}
        renderItem={renderRow}
        canDrag={task?.is === 'reorder'}
        onDrop={(order, _, to) => order[to] && move(order[to].id, to)}
        footer={
          <>
            {newRow}
            <KeyboardSpacer />
          </>
        }
      />
    );
  };
  return (
    <>
      <SectionsHead
        tasks={tasks}
        mayManage={mayManage && sections.is === 'there'}
        hasSections={list.length > 0}
        onPressAdd={startAdding}
      />
      {drawList()}
    </>
  );
}

const styles = StyleSheet.create({
  newRow: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
});
