import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { ApiModule } from '../../../../api';
import { menuRow, Page, showMenu } from '../../../../components/QuorvelDesign';
import { Missing } from '../../../../components/shared/loading/LoadedList';
import { KeyboardSpacer } from '../../../../platform/keyboard';
import { List, Refresh, type ListHandle } from '../../../../platform/list';
import { deviceInfo } from '../../../../services/deviceInfo';
import { inTurn, moveTo } from '../../../../services/moveTo';
import type { RouteProps } from '../../../../services/navigation/routes';
import { orTell, tell } from '../../../../services/overlays/tell';
import { useSpaceRecord } from '../../../../services/spaces/useSpaceRecord';
import { nameOfTag } from '../../../../services/text/names';
import { toggle } from '../../../../services/toggle';
import { StateAtoms, useAtomValue } from '../../../../state';
import type { CategoryResponseDto } from '../../../../wire/records/categories';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';
import { ApplyTags } from './ApplyTags';
import { deleteTag } from './manageTags';
import { TagBar } from './TagBar';
import { TagItem } from './TagItem';
import { TagNameField } from './TagNameField';
import { TagOrder } from './TagOrder';
import { useTagNames } from './useTagNames';

/** All tags of a space: everybody narrows the posts by them, and those who lead the space keep them in order. */
export function SpaceTagFilterScreen({ route }: RouteProps<'SpaceTagFilterScreen'>) {
  const space = useAtomValue(StateAtoms.SpacesAtom.selectedSpace);
  return space && <Tags space={space} chosenBefore={route.params} />;
}

interface Props {
  space: SpaceSummaryDto;
  chosenBefore?: readonly CategoryResponseDto[];
}

function Tags({ space: { id: spaceId, isAdmin }, chosenBefore = [] }: Props) {
  const record = useSpaceRecord();
  const tags = record.data?.categories ?? none;
  const [chosen, setChosen] = useState(() => chosenBefore.map(({ id }) => id));
  const list = useRef<ListHandle>(null);
  const showEnd = () => void list.current?.scrollToEnd({ animated: true });
  /** A name is written above the keyboard, which has to rise first. */
  const onceItRose = (show: () => void) => setTimeout(show, 300);

  const names = useTagNames(spaceId, record.reload);
  const { added } = names;
  /** Nothing when somebody else has deleted it meanwhile. */
  const renamed = tags.find(({ id }) => id === names.renamed?.tag.id);
  const [isReordering, setReordering] = useState(false);
  const stop = () => {
    names.drop();
    setReordering(false);
  };
  /** Whether the service has taken each of the moves. */
  const moves = useRef<Promise<boolean>[]>([]);
  const move = (tag: CategoryResponseDto, index: number) =>
    void moves.current.push(
      orTell(
        record.change({
          about: `place of ${tag.id}`,
          to: index,
          show: (shown) => ({ ...shown, categories: moveTo(shown.categories ?? none, tag.id, index) }),
          send: () => inTurn(() => ApiModule.Category.POST_categories_transition(tag.id, { index })),
        }),
      ),
    );
  const finishOrder = async () => {
    setReordering(false);
    const taken = await Promise.all(moves.current);
    if (taken.length > 0 && taken.every(Boolean)) tell('toast_complete_tag_reorder', 'complete');
  };

  const add = () => names.add(() => setTimeout(showEnd, 100));
  const finish = () => {
    if (isReordering) void finishOrder();
    if (added !== null) add();
    if (renamed) names.rename();
  };

  const openMenu = (tag: CategoryResponseDto) =>
    showMenu([
      menuRow('actionSheet_button_edit', 'pencil', () => {
        names.startRenaming(tag);
        onceItRose(() => void list.current?.scrollIndexIntoView({ index: tags.indexOf(tag), animated: true }));
      }),
      menuRow('actionSheet_data_2_delete', 'trashBin', () => {
        const others = tags.filter(({ id }) => id !== tag.id);
        void deleteTag(spaceId, tag, others).then(record.reload);
      }),
    ]);

  const renderTag = ({ item: tag }: { item: CategoryResponseDto }) => {
    const isChosen = chosen.includes(tag.id);
    if (names.renamed?.tag.id === tag.id)
      return <TagNameField name={names.renamed.name} onChange={names.setNewName} onSubmit={names.rename} />;
    return (
      <TagItem
        name={nameOfTag(tag)}
        isChosen={isChosen}
        onToggle={() => setChosen((ids) => toggle(ids, tag.id))}
        onChooseOnly={() => setChosen(isChosen && chosen.length === 1 ? [] : [tag.id])}
        onMore={isAdmin ? () => openMenu(tag) : undefined}
      />
    );
  };

  const doing = added !== null ? 'adding' : renamed ? 'renaming' : isReordering ? 'reordering' : undefined;
  return (
    <Page>
      <TagBar
        doing={doing}
        isAdmin={isAdmin}
        isBusy={names.isBusy}
        canFinish={added !== '' || renamed !== undefined}
        onAdd={() => {
          names.setAdded('');
          onceItRose(showEnd);
        }}
        onReorder={() => {
          moves.current = [];
          setReordering(true);
        }}
        onCancel={stop}
        onDone={finish}
      />
      {isReordering ? (
        <TagOrder tags={tags} onMove={move} />
      ) : (
        <List
          ref={list}
          data={tags}
          keyExtractor={({ id }) => String(id)}
          renderItem={renderTag}
          estimatedItemSize={52}
          refreshControl={<Refresh {...record.pull} />}
          ListEmptyComponent={record.is === 'there' ? <></> : <Missing of={record} />}
          ListFooterComponent={
            added === null ? null : <TagNameField name={added} onChange={names.setAdded} onSubmit={add} />
          }
          contentContainerStyle={styles.content}
        />
      )}
      {!doing && <ApplyTags chosen={chosen} onClear={() => setChosen([])} />}
      <KeyboardSpacer offset={-deviceInfo.safeAreaBottomSpace} />
    </Page>
  );
}

const none: never[] = [];

const styles = StyleSheet.create({ content: { paddingHorizontal: 16 } });
