import { StyleSheet, View } from 'react-native';

import { Blank, ButtonB } from '../../../components/QuorvelDesign';
import { LoadedList } from '../../../components/shared/loading/LoadedList';
import { LoadingBoxes } from '../../../components/shared/loading/LoadingBoxes';
import { t } from '../../../i18n';
import { NoticeRow } from './NoticeRow';
import { useAnswers } from './useAnswers';
import type { Notice, useNotices } from './useNotices';

/** The button above a run of notifications that ask nothing; it goes by the first of them. */
type Row = Notice | { readAbove: number };

const hasButtons = (notice: Notice | undefined) => notice === undefined || notice.buttons.length > 0;

const rowsOf = (notices: Notice[]): Row[] =>
  notices.flatMap((notice, index) =>
    !hasButtons(notice) && hasButtons(notices[index - 1]) ? [{ readAbove: notice.id }, notice] : [notice],
  );

const keyOf = (row: Row) => ('id' in row ? `notification-list-${row.id}` : `read-above-${row.readAbove}`);
const kindOf = (row: Row) => ('id' in row ? (row.buttons.length > 0 ? 'question' : 'news') : 'button');

interface Props {
  notices: ReturnType<typeof useNotices>;
  instituteId: number;
  onReadAll: () => void;
}

export function NoticeList({ notices, instituteId, onReadAll }: Props) {
  const { open, answer } = useAnswers(notices, instituteId);
  return (
    <LoadedList
      of={notices}
      rows={rowsOf}
      keyExtractor={keyOf}
      getItemType={kindOf}
      recycleItems
      estimatedItemSize={130}
      onEndReached={() => void notices.more()}
      placeholder={<LoadingBoxes height={56} />}
      blank={<Blank subTitle_1={t('blank_subTitle_1_notifications')} />}
      renderItem={({ item }) =>
        'id' in item ? <NoticeRow notice={item} onOpen={open} onAnswer={answer} /> : <ReadAll onPress={onReadAll} />
      }
    />
  );
}

const ReadAll = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.readAll}>
    <ButtonB size="small" text={t('Word_All_Read')} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({ readAll: { alignItems: 'flex-end', paddingTop: 8, paddingRight: 4 } });
