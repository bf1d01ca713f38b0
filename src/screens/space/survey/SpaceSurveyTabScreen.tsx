import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Blank, NeutralColor, Page } from '../../../components/QuorvelDesign';
import { NoCards } from '../../../components/shared/loading/NoCards';
import { ZoomMeetingBanner } from '../../../components/shared/meetings/ZoomMeetingBanner';
import { SpaceHead } from '../../../components/shared/spaces/SpaceTopBar';
import { t } from '../../../i18n';
import { List, Refresh } from '../../../platform/list';
import { StateAtoms, useAtomValue } from '../../../state';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';
import type { SurveyNewResponseDto } from '../../../wire/records/surveys';
import { ListBar } from './list/ListBar';
import { showSurveyMenu } from './list/showSurveyMenu';
import { SurveyCard } from './list/SurveyCard';
import { openSurvey, useNamedSurvey, useSurveys, type SurveyList } from './list/useSurveys';

/** The surveys of a space. */
export function SpaceSurveyTabScreen() {
  const space = useAtomValue(StateAtoms.SpacesAtom.selectedSpace);
  return (
    <Page reachesEdge>
      <ZoomMeetingBanner />
      {space && <Surveys key={space.id} space={space} />}
    </Page>
  );
}

/** The space's head scrolls away; the bar under it stays. */
type Row = 'head' | 'bar' | SurveyNewResponseDto;

const idOf = (row: Row) => (typeof row === 'string' ? row : String(row.id));
const kindOf = (row: Row) => (typeof row === 'string' ? row : 'survey');

function Surveys({ space }: { space: SpaceSummaryDto }) {
  const { isAdmin, isOwner, isCocreateActive } = space;
  const [list, setList] = useState<SurveyList>('published');
  const { shown, surveys = [], left, reload } = useSurveys(space, list);
  useNamedSurvey(space);
  const open = useCallback((survey: SurveyNewResponseDto) => openSurvey(space, survey, left), [space, left]);
  const showMenu = (survey: SurveyNewResponseDto) => showSurveyMenu(space, survey, reload);

  const renderItem = ({ item }: { item: Row }) => {
    if (item === 'head') return <SpaceHead isAdmin={isAdmin} />;
    if (item === 'bar')
      return (
        <ListBar
          shown={list}
          onChoose={isAdmin ? setList : undefined}
          left={isAdmin || isCocreateActive ? left : undefined}
        />
      );
    return <SurveyCard survey={item} onPress={open} onMore={isAdmin || isOwner ? showMenu : undefined} />;
  };
  return (
    <List<Row>
      data={['head', 'bar', ...surveys]}
      dataKey={list}
      keyExtractor={idOf}
      getItemType={kindOf}
      renderItem={renderItem}
      recycleItems
      estimatedItemSize={160}
      stickyHeaderIndices={sticky}
      refreshControl={<Refresh {...shown.pull} />}
      ListFooterComponent={
        surveys.length > 0 ? null : (
          <NoCards
            of={shown}
            blank={
              <Blank
                subTitle_1={t(isAdmin ? 'blank_subTitle_1_survey_admin' : 'blank_subTitle_1_survey_participant')}
              />
            }
          />
        )
      }
      ListFooterComponentStyle={styles.rest}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

const sticky = [1];

const styles = StyleSheet.create({
  list: { backgroundColor: NeutralColor['neutral-90'] },
  /** What stands in the place of the cards has the rest of the screen. */
  content: { display: 'flex', flexDirection: 'column', flexGrow: 1, minHeight: '100%', paddingBottom: 36 },
  rest: { display: 'flex', flexDirection: 'column', flexGrow: 1 },
});
