import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ApiModule } from '../../../../api';
import { ButtonB, IconButton, ListItemG, SearchBar } from '../../../../components/LightDesign';
import { useReminder } from '../../../../components/shared/contents/useReminder';
import { CompletionTabs, type Completion } from '../../../../components/shared/lists/CompletionTabs';
import { NoMembers } from '../../../../components/shared/lists/NoMembers';
import { PageChoice } from '../../../../components/shared/lists/PageChoice';
import { firstMembers, useMemberPages } from '../../../../components/shared/lists/useMemberPages';
import { LoadedList } from '../../../../components/shared/loading/LoadedList';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { UniversalManager } from '../../../../services/arrivals/UniversalManager';
import { tell } from '../../../../services/overlays/tell';
import { getNameFromTranslation, shortenText } from '../../../../services/text/names';
import { LectureStatus, ViewProgressStatus } from '../../../../wire/contents';
import type { ContentDetailDto } from '../../../../wire/records/contentDetails';
import type { MemberProgressDto, MembersProgressDto } from '../../../../wire/records/lectureProgress';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';

const statuses = {
  all: ViewProgressStatus.All,
  incomplete: ViewProgressStatus.NotFinished,
  complete: ViewProgressStatus.Finished,
} as const satisfies Record<Completion, ViewProgressStatus>;

function countOf({ count }: MembersProgressDto, members: Completion) {
  const { finished: complete = 0, not_yet_started = 0, in_progress = 0 } = count;
  const incomplete = not_yet_started + in_progress;
  return { all: complete + incomplete, incomplete, complete }[members];
}

/** What is shown of the members: it stands when the sheet is opened again. */
export const useProgressView = () => ({ view: useState(firstMembers), searching: useState(false) });

interface Props {
  content: ContentDetailDto;
  space: SpaceSummaryDto;
  close: () => void;
  shown: ReturnType<typeof useProgressView>;
}

/** Who has completed a content and who has not; those can be reminded. */
export function MembersProgress({ content, space, close, shown }: Props) {
  const [isSearching, setSearching] = shown.searching;
  const { isBusy, remind } = useReminder(content.id, { close, onSent: UniversalManager.requestInAppReview });

  const table = useMemberPages({
    of: content.id,
    view: shown.view,
    load: async ({ tab }, page, signal) => {
      const query = { ...page, status: statuses[tab] };
      return (await ApiModule.Lecture.GET_lecture_progress(content.id, query, { signal })).data;
    },
    countOf,
  });
  const { view, show, rows: members } = table;
  const found = members.data?.data.length ?? view.limit;
  // The service counts all members, also those whom a search leaves out.
  const pages = view.search && found < view.limit ? view.page : Math.max(1, table.pages);

  const press = () => {
    if (space.isActive) return void remind();
    close();
    tell('inactiveClass_toast_inactive', 'warning');
  };
  return (
    <View style={styles.fill}>
      {isSearching ? (
        <SearchBar
          attribute={{ containerStyle: styles.bar, defaultValue: view.search }}
          delegate={{
            onPressReturn: (text) => show({ search: text, page: 1 }),
            onPressCancel: () => {
              setSearching(false);
              show({ search: '', page: 1 });
            },
          }}
        />
      ) : (
        <View style={styles.bar}>
          <IconButton
            src={picture('IC_CONTENTS_UPDATE')}
            hitSlop={8}
            accessibilityLabel={t('name_reload')}
            onPress={() => void members.reload()}
          />
          <CompletionTabs isBoxed shown={view.tab} countOf={table.countOf} onShow={(tab) => show({ tab, page: 1 })} />
          <IconButton
            src={picture('IC_CONTENTS_SEARCH')}
            hitSlop={8}
            accessibilityLabel={t('name_search')}
            onPress={() => setSearching(true)}
          />
        </View>
      )}
      <LoadedList
        of={members}
        rows={({ data }) => data}
        blank={<NoMembers reason={table.reason} mayInvite={space.isAdmin} onInvite={close} />}
        keyExtractor={({ user }, index) => String(user?.id ?? `gone ${index}`)}
        renderItem={({ item }) => <Member of={item} />}
        estimatedItemSize={72}
        style={styles.fill}
      />
      <PageChoice page={view.page} pages={pages} limit={view.limit} onChange={show} />
      {view.tab === 'incomplete' && table.countOf('all') > 0 && (
        <View style={styles.reminder}>
          <ButtonB
            size="medium"
            text={t('F050_040_button_renotify_incomplete')}
            state={isBusy ? 'progress' : content.status === LectureStatus.Ended || found === 0 ? 'disabled' : 'normal'}
            onPress={press}
          />
        </View>
      )}
    </View>
  );
}

function Member({ of: { user, role, completedAt, progress, isDeletedUser } }: { of: MemberProgressDto }) {
  const roleName = role ? getNameFromTranslation(role.translations) : t('Word_Deleted_Account');
  return (
    <ListItemG
      size="large"
      profilePath={!role?.permission || isDeletedUser ? 'deleted' : user?.pictureUrl}
      label1={{ value: user ? shortenText(user.displayName) : `(${t('Word_Unknown')})` }}
      label2={{ value: shortenText(roleName) }}
      completedAt={completedAt || 'NOT_COMPLETED'}
      progress={progress}
    />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  /** With the room around the icons they stand in line with the list. */
  bar: { flexDirection: 'row', alignItems: 'center', height: 72, paddingHorizontal: 8 },
  reminder: { paddingHorizontal: 24, paddingTop: 8, paddingBottom: 12 },
});
