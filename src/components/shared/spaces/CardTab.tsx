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

type ListWays = 'dataKey' | 'estimatedItemSize' | 'onEndReached' | 'onEndReachedThreshold' | 'onScroll';

interface Props<Card> extends Pick<ListProps<Card>, ListWays> {
  bar: ReactElement;
  cards: readonly Card[];
  renderCard: (card: Card) => ReactElement;
  /** Stands where there are no cards, once that is known. */
  blank: ReactElement;
  /** Stands there until then. */
  placeholder?: ReactElement;
  of: Pick<Loading<unknown>, 'is' | 'reload' | 'pull'>;
  /** Below the last card. */
  room?: number;
}

/** One with a word for an id is of a kind of its own. */
interface AnyCard {
  id: number | string;
}

const keyOf = (row: Row<AnyCard>) => (typeof row === 'string' ? row : String(row.id));
const kindOf = (row: Row<AnyCard>) => (typeof row !== 'string' && typeof row.id === 'number' ? 'card' : keyOf(row));

/** The cards of a tab of the open space, under its head. */
export function CardList<Card extends AnyCard>(props: Props<Card>) {
  const { bar, cards, renderCard, blank, placeholder, of, room, ...list } = props;
  const renderItem = ({ item }: { item: Row<Card> }) => {
    if (item === 'head') return <SpaceHead />;
    return item === 'bar' ? bar : <Boundary of={item}>{renderCard(item)}</Boundary>;
  };
  return (
    <List<Row<Card>>
      {...list}
      data={['head', 'bar', ...cards]}
      keyExtractor={keyOf}
      getItemType={kindOf}
      renderItem={renderItem}
      recycleItems
      stickyHeaderIndices={sticky}
      refreshControl={<Refresh {...of.pull} />}
      // An empty one stays: the list would ask for more before it has counted the cards that take its place.
      ListFooterComponent={cards.length > 0 ? <></> : <NoCards {...{ of, blank, placeholder }} />}
      ListFooterComponentStyle={styles.rest}
      style={styles.list}
      contentContainerStyle={[styles.content, { paddingBottom: room }]}
    />
  );
}

interface TabProps<Card> extends Props<Card> {
  /** Lies over the list. */
  children?: ReactNode;
}

/** A tab of the open space that has nothing but cards. */
export const CardTab = <Card extends AnyCard>({ children, ...list }: TabProps<Card>) => (
  <Page reachesEdge>
    <ZoomMeetingBanner />
    <CardList {...list} />
    {children}
  </Page>
);

/** They are on their way, can't be had, or there are none. */
function NoCards({ of, blank, placeholder }: Pick<Props<unknown>, 'of' | 'blank' | 'placeholder'>) {
  if (of.is === 'there') return blank;
  if (of.is === 'failed') return <Missing of={of} />;
  return (
    placeholder ?? (
      <View style={styles.cards}>
        {[1, 2, 3].map((card) => (
          <Skeleton key={card} style={styles.card} />
        ))}
      </View>
    )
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
