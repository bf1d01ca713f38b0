import type { ComponentProps, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { List, Refresh, type ListProps } from '../../../platform/list';
import type { Loading } from '../../../services/loading/useSource';
import { Boundary } from '../../core/Boundary';
import { NeutralColor, Skeleton } from '../../QuorvelDesign';
import { Missing } from '../loading/LoadedList';
import { SpaceHead } from './SpaceTopBar';

/** The space's head scrolls away; the bar under it stays. */
type Row<Card> = 'head' | 'bar' | Card;

interface Props<Card> extends Pick<ListProps<Card>, 'dataKey' | 'estimatedItemSize' | 'onScroll'> {
  isAdmin: boolean;
  bar: ReactElement;
  cards: readonly Card[];
  renderCard: (card: Card) => ReactElement;
  /** Stands where there are no cards, once that is known. */
  blank: ReactElement;
  of: ComponentProps<typeof Missing>['of'];
  pull: Loading<unknown>['pull'];
  /** Below the last card. */
  room?: number;
}

const keyOf = (row: Row<{ id: number }>) => (typeof row === 'string' ? row : String(row.id));
const kindOf = (row: Row<object>) => (typeof row === 'string' ? row : 'card');

/** The cards of a tab of the open space. */
export function CardList<Card extends { id: number }>(props: Props<Card>) {
  const { isAdmin, bar, cards, renderCard, blank, of, pull, room, ...list } = props;
  const renderItem = ({ item }: { item: Row<Card> }) => {
    if (item === 'head') return <SpaceHead isAdmin={isAdmin} />;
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
      refreshControl={<Refresh {...pull} />}
      ListFooterComponent={cards.length > 0 ? null : <NoCards of={of} blank={blank} />}
      ListFooterComponentStyle={styles.rest}
      style={styles.list}
      contentContainerStyle={[styles.content, { paddingBottom: room }]}
    />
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
