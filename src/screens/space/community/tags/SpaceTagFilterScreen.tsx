import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { ApiModule } from '../../../../api';
import { Page } from '../../../../components/QuorvelDesign';
import { Missing } from '../../../../components/shared/loading/LoadedList';
import { KeyboardSpacer } from '../../../../platform/keyboard';
import { List, Refresh, type ListHandle } from '../../../../platform/list';
import { deviceInfo } from '../../../../services/deviceInfo';
import { useOneAtATime } from '../../../../services/loading/useOneAtATime';
import { moveTo } from '../../../../services/moveTo';
import type { RouteProps } from '../../../../services/navigation/routes';
import { orTell, tell } from '../../../../services/overlays/tell';
import { useSpaceRecord } from '../../../../services/spaces/useSpaceRecord';
import { StateAtoms, useAtomValue } from '../../../../state';
import type { CategoryResponseDto } from '../../../../wire/records/categories';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';
import { ApplyTags } from './ApplyTags';
import { addTag, deleteTag, renameTag } from './manageTags';
import { showTagMenu } from './showTagMenu';
import { TagBar, type TagMode } from './TagBar';
import { TagItem } from './TagItem';
import { TagNameField } from './TagNameField';
import { TagOrder } from './TagOrder';
import { nameOfTag } from './tags';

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
  const [mode, setMode] = useState<TagMode>({ is: 'choosing' });
  const list = useRef<ListHandle>(null);
  const showEnd = () => void list.current?.scrollToEnd({ animated: true });

  const { run, isBusy } = useOneAtATime();
  const stop = () => setMode({ is: 'choosing' });
  /** Whether the service has taken each of the moves. */
  const moves = useRef<Promise<boolean>[]>([]);
  const move = (tag: CategoryResponseDto, index: number) =>
    void moves.current.push(
      orTell(
        record.change({
          about: `place of ${tag.id}`,
          to: index,
          show: (shown) => ({ ...shown, categories: moveTo(shown.categories ?? none, tag.id, index) }),
          send: () => ApiModule.Category.POST_categories_transition(tag.id, { index }),
        }),
      ),
    );
  const submit = () =>
    void run(async () => {
      const name = 'name' in mode ? mode.name.trim() : '';
      // The name stays in its field until the service has taken it.
      const isRefused =
        (name && mode.is === 'adding' && !(await addTag(spaceId, name))) ||
        (name && mode.is === 'renaming' && !(await renameTag(spaceId, mode.tag, name)));
      // It may have been taken though nobody heard of it.
      if (isRefused) return void record.reload();
      stop();
      if (mode.is === 'reordering') {
        const taken = await Promise.all(moves.current.splice(0));
        if (taken.length > 0 && taken.every(Boolean)) tell('toast_complete_tag_reorder', 'complete');
      }
      if (name && mode.is === 'adding') setTimeout(showEnd, 100);
    });

  const openMenu = (tag: CategoryResponseDto) =>
    showTagMenu({
      rename: () => setMode({ is: 'renaming', tag, name: nameOfTag(tag) }),
      remove: () =>
        void deleteTag(
          spaceId,
          tag,
          tags.filter(({ id }) => id !== tag.id),
        ).then(record.reload),
    });
  const typeName = (name: string) => setMode((current) => ('name' in current ? { ...current, name } : current));

  const renderTag = ({ item: tag }: { item: CategoryResponseDto }) => {
    const isChosen = chosen.includes(tag.id);
    if (mode.is === 'renaming' && mode.tag.id === tag.id)
      return <TagNameField name={nameOfTag(tag)} onChange={typeName} onSubmit={submit} />;
    return (
      <TagItem
        name={nameOfTag(tag)}
        isChosen={isChosen}
        onToggle={() =>
          setChosen((ids) => (ids.includes(tag.id) ? ids.filter((id) => id !== tag.id) : [...ids, tag.id]))
        }
        onChooseOnly={() => setChosen(isChosen && chosen.length === 1 ? [] : [tag.id])}
        onMore={isAdmin ? () => openMenu(tag) : undefined}
      />
    );
  };

  return (
    <Page>
      <TagBar
        mode={mode}
        isAdmin={isAdmin}
        isBusy={isBusy}
        onAdd={() => {
          setMode({ is: 'adding', name: '' });
          setTimeout(showEnd, 300);
        }}
        onReorder={() => setMode({ is: 'reordering' })}
        onCancel={stop}
        onDone={submit}
      />
      {mode.is === 'reordering' ? (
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
            mode.is === 'adding' ? <TagNameField name="" onChange={typeName} onSubmit={submit} /> : null
          }
          contentContainerStyle={styles.content}
        />
      )}
      {mode.is === 'choosing' && <ApplyTags chosen={chosen} onClear={() => setChosen([])} />}
      <KeyboardSpacer offset={-deviceInfo.safeAreaBottomSpace} />
    </Page>
  );
}

const none: never[] = [];

const styles = StyleSheet.create({ content: { paddingHorizontal: 16 } });
