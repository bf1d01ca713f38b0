import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { Divider, FloatingButton, icon, NeutralColor, Page } from '../../../components/QuorvelDesign';
import { NoCards } from '../../../components/shared/loading/NoCards';
import { ZoomMeetingBanner } from '../../../components/shared/meetings/ZoomMeetingBanner';
import { SpaceHead } from '../../../components/shared/spaces/SpaceTopBar';
import { t } from '../../../i18n';
import { List, Refresh } from '../../../platform/list';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';
import { StateAtoms, store, useAtomValue } from '../../../state';
import type { ContentReadDto } from '../../../wire/records/contents';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';
import { ContentItem } from './card/ContentItem';
import { EditBanner } from './tab/EditBanner';
import { FilterRow } from './tab/FilterRow';
import { NoContents } from './tab/NoContents';
import { SectionBar } from './tab/SectionBar';
import { useCoursework } from './tab/useCoursework';

const { ScreenAtom, SpacesAtom } = StateAtoms;

/** The contents of a space, a section at a time. */
export function SpaceCourseworkTabScreen() {
  const space = useAtomValue(SpacesAtom.selectedSpace);
  useFocusEffect(useCallback(() => store.set(ScreenAtom.state, null), []));
  return (
    <Page reachesEdge>
      <ZoomMeetingBanner />
      {space && <Coursework space={space} />}
    </Page>
  );
}

/** The space's head scrolls away; the bars under it stay. */
type Row = 'head' | 'bars' | ContentReadDto;

const idOf = (row: Row) => (typeof row === 'string' ? row : `coursework-list-item-${row.id}`);
const kindOf = (row: Row) => (typeof row === 'string' ? row : 'content');

function Coursework({ space: { id, isAdmin, isCocreateActive, isActive } }: { space: SpaceSummaryDto }) {
  const mayWrite = isAdmin || isCocreateActive;
  const hasSections = Boolean(useAtomValue(SpacesAtom.sections).sections?.length);
  const { filter, choose, shown, list, rows, loadedAt, pull, delegate } = useCoursework(id);
  const scrolled = useSharedValue(0);

  const renderItem = ({ item }: { item: Row }) => {
    if (item === 'head') return <SpaceHead isAdmin={isAdmin} />;
    if (item !== 'bars') return <ContentItem dataSource={item} now={loadedAt} delegate={delegate} />;
    return (
      <>
        <View style={styles.bars}>
          {(mayWrite || hasSections) && <SectionBar />}
          <Divider />
          <FilterRow filter={filter} choose={choose} isAdmin={isAdmin} />
        </View>
        {mayWrite && <EditBanner scrolled={scrolled} />}
      </>
    );
  };
  return (
    <View style={styles.ground}>
      <List<Row>
        data={['head', 'bars', ...rows]}
        dataKey={shown}
        keyExtractor={idOf}
        getItemType={kindOf}
        renderItem={renderItem}
        recycleItems
        estimatedItemSize={300}
        stickyHeaderIndices={[1]}
        onScroll={({ nativeEvent }) => scrolled.set(nativeEvent.contentOffset.y)}
        refreshControl={<Refresh {...pull} />}
        ListFooterComponent={
          rows.length > 0 ? null : (
            <NoCards of={list} blank={<NoContents filter={filter} isAdmin={isAdmin} hasSections={hasSections} />} />
          )
        }
        ListFooterComponentStyle={styles.rest}
        contentContainerStyle={[styles.content, mayWrite && styles.roomForButton]}
      />
      {mayWrite && isActive && hasSections && (
        <FloatingButton
          icon={{ src: icon('squircleInPlus', { color: 'neutral-100' }) }}
          text={{ value: t('button_text_content') }}
          onPress={() => navigate('SelectContentFullScreenModal')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: NeutralColor['neutral-90'] },
  bars: { backgroundColor: NeutralColor['neutral-90'] },
  /** What stands in the place of the cards has the rest of the screen. */
  content: { display: 'flex', flexDirection: 'column', flexGrow: 1, minHeight: '100%' },
  rest: { display: 'flex', flexDirection: 'column', flexGrow: 1 },
  roomForButton: { paddingBottom: 78 },
});
