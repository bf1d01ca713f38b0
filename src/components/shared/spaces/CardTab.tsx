import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { List, Refresh, type ListProps } from '../../../platform/list';
import type { Loading } from '../../../services/loading/useSource';
import { Boundary } from '../../core/Boundary';
import { NeutralColor, Page, Skeleton } from '../../QuorvelDesign';
import { Missing } from '../loading/LoadedList';
import { ZoomMeetingBanner } from '../meetings/ZoomMeetingBanner';
import { SpaceHead } from './SpaceTopBar';

/** The space's head scrolls away; the bar under it stays. */
type Row<Card> = 'head' | 'bar' | Card;

interface Props<Card> extends Pick<ListProps<Card>, 'dataKey' | 'estimatedItemSize' | 'onScroll'> {
  bar: ReactElement;
  cards: readonly Card[];
  renderCard: (card: Card) => ReactElement;
  /** Stands where there are no cards, once that is known. */
  blank: ReactElement;
  of: Pick<Loading<unknown>, 'is' | 'reload' | 'pull'>;
  /** Below the last card. */
  room?: number;
  /** Lies over the list. */
  children?: ReactNode;
}

const keyOf = (row: Row<{ id: number }>) => (typeof row === 'string' ? row : String(row.id));
const kindOf = (row: Row<object>) => (typeof row === 'string' ? row : 'card');

/** A tab of the open space that lists cards. */
export function CardTab<Card extends { id: number }>(props: Props<Card>) {
  const { bar, cards, renderCard, blank, of, room, children, ...list } = props;
  const renderItem = ({ item }: { item: Row<Card> }) => {
    if (item === 'head') return <SpaceHead />;
    return item === 'bar' ? bar : <Boundary of={item}>{renderCard(item)}</Boundary>;
  };
  return (
    <Page reachesEdge>
      <ZoomMeetingBanner />
      <List<Row<Card>>
        {...list}
        data={['head', 'bar', ...cards]}
        keyExtractor={keyOf}
        getItemType={kindOf}
        renderItem={renderItem}
        recycleItems
        stickyHeaderIndices={sticky}
        refreshControl={<Refresh {...of.pull} />}
        ListFooterComponent={cards.length > 0 ? null : <NoCards of={of} blank={blank} />}
        ListFooterComponentStyle={styles.rest}
        style={styles.list}
        contentContainerStyle={[styles.content, { paddingBottom: room }]}
      />
      {children}
    </Page>
  );
}

/** They are on their way, can't be had, or there are none. */
function NoCards({ of, blank }: Pick<Props<unknown>, 'of' | 'blank'>) {
  if (of.is === 'there') return blank;
  if (of.is === 'failed') return <Missing of={of} />;
  return (
    <View style={styles.cards}>
      {[1, 2, 3].map((card) => (
        <Skeleton key={card} style={styles.card} />
      ))}
    </View>
  );
}

const sticky = [1];

const styles = StyleSheet.create({
  list: { backgroundColor: NeutralColor['neutral-90'] },
  /** What stands in the place of the cards has the rest of the screen. */
  content: { display: 'flex', flexDirection: 'column', flexGrow: 1, minHeight: '100%' },
  rest: { display: 'flex', flexDirection: 'column', flexGrow: 1 },
  cards: { gap: 16, paddingHorizontal: 16 },
  card: { height: 160, borderRadius: 16 },
});
