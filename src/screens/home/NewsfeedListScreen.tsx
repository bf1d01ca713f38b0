import { StyleSheet, View } from 'react-native';

import { Blank, NeutralColor, Page, TitleL } from '../../components/QuorvelDesign';
import { LoadedList } from '../../components/shared/loading/LoadedList';
import { LoadingBoxes } from '../../components/shared/loading/LoadingBoxes';
import { t } from '../../i18n';
import { NewsRow } from './news/NewsRow';
import { useNews } from './news/useNews';

/** The second tab: what is written in all spaces of the chosen organisation. */
export function NewsfeedListScreen() {
  const news = useNews();
  return (
    <Page reachesEdge>
      <View style={styles.head}>
        <TitleL accessibilityRole="header">{t('global_navigation_bar_new_post')}</TitleL>
      </View>
      <View style={styles.ground}>
        <LoadedList
          of={news}
          rows={({ list }) => list}
          keyExtractor={({ id }) => `newsfeedKey${id}`}
          renderItem={({ item }) => <NewsRow news={item} />}
          recycleItems
          estimatedItemSize={260}
          onEndReached={() => void news.more()}
          onEndReachedThreshold={1}
          placeholder={<LoadingBoxes height={200} />}
          blank={<Blank subTitle_1={t('blank_subTitle_1_newsfeed')} />}
        />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  head: { height: 56, justifyContent: 'center', paddingHorizontal: 16 },
  ground: { flex: 1, backgroundColor: NeutralColor['neutral-90'] },
});
