import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { ApiModule } from '../../../api';
import { Later } from '../../../components/core/Later';
import { outOfReach } from '../../../components/core/outOfReach';
import { Blank, ButtonB } from '../../../components/QuorvelDesign';
import { LoadedList } from '../../../components/shared/loading/LoadedList';
import { LoadingBoxes } from '../../../components/shared/loading/LoadingBoxes';
import { t } from '../../../i18n';
import { sessions } from '../../../platform/sessions';
import { useOneAtATime } from '../../../services/loading/useOneAtATime';
import { orTell } from '../../../services/overlays/tell';
import { NoticeRow } from './NoticeRow';
import { useAnswers } from './useAnswers';
import { useNotices, type Notice, type Wanted } from './useNotices';

/** The button above a run of notifications that ask nothing; it goes by the first of them. */
type Row = Notice | { readAbove: number };

const hasButtons = (notice: Notice | undefined) => notice === undefined || notice.buttons.length > 0;

const rowsOf = (notices: Notice[]): Row[] =>
  notices.flatMap((notice, index) =>
    !hasButtons(notice) && hasButtons(notices[index - 1]) ? [{ readAbove: notice.id }, notice] : [notice],
  );

/** Of a row. */
const USUAL_HEIGHT = 130;

const keyOf = (row: Row) => ('id' in row ? `notification-list-${row.id}` : `read-above-${row.readAbove}`);
const kindOf = (row: Row) => ('id' in row ? (row.buttons.length > 0 ? 'question' : 'news') : 'button');

/** Some tell what was said in a conversation. */
const { hidden } = sessions;

interface Props extends Wanted {
  /** It opens with the screen; the others open while somebody is using it. */
  isFirst: boolean;
  /** Takes the filter away. */
  onShowAll: () => void;
}

/** One of the tabs. What it has shown stays drawn while another one is open. */
export const NoticeList = memo(function NoticeList({ isFirst, onShowAll, ...wanted }: Props) {
  const { instituteId = 0, category, courseId, isShowing } = wanted;
  const notices = useNotices(wanted);
  const { open, answer, answeringId } = useAnswers(notices, instituteId);
  const { run } = useOneAtATime();
  const readAll = async () => {
    const request = ApiModule.Notification.PATCH_notificationAllReadRequest(category, courseId, instituteId);
    if (await orTell(request)) await notices.reload();
  };
  const pull = courseId === undefined ? notices.pull : { ...notices.pull, onRefresh: onShowAll };
  return (
    <View {...hidden} style={styles.list} {...outOfReach(!isShowing)}>
      <LoadedList
        of={{ ...notices, pull }}
        rows={({ list }) => rowsOf(list)}
        keyExtractor={keyOf}
        getItemType={kindOf}
        recycleItems
        estimatedItemSize={USUAL_HEIGHT}
        onEndReached={() => void notices.more()}
        // Boxes that shimmer where nobody sees them would keep the phone busy.
        placeholder={isShowing ? <LoadingBoxes height={56} /> : <></>}
        blank={<Blank subTitle_1={t('blank_subTitle_1_notifications')} />}
        renderItem={({ item }) =>
          'id' in item ? (
            <Later isUrgent={isFirst} meanwhile={<View style={styles.row} />}>
              <NoticeRow notice={item} isAnswering={item.id === answeringId} onOpen={open} onAnswer={answer} />
            </Later>
          ) : (
            <ReadAll onPress={() => void run(readAll)} />
          )
        }
      />
    </View>
  );
});

const ReadAll = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.readAll}>
    <ButtonB size="small" text={t('Word_All_Read')} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: { height: USUAL_HEIGHT },
  readAll: { alignItems: 'flex-end', paddingTop: 8, paddingRight: 4 },
});
