import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { Divider, FloatingButton, icon, NeutralColor } from '../../../components/QuorvelDesign';
import { CardTab } from '../../../components/shared/spaces/CardTab';
import { t } from '../../../i18n';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';
import { useFoot } from '../../../services/overlays/foot';
import { StateAtoms, useAtomValue } from '../../../state';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';
import { ContentItem } from './card/ContentItem';
import { EditBanner } from './tab/EditBanner';
import { FilterRow } from './tab/FilterRow';
import { NoContents } from './tab/NoContents';
import { SectionBar } from './tab/SectionBar';
import { useCoursework } from './tab/useCoursework';

const { SpacesAtom } = StateAtoms;

/** The contents of a space, a section at a time. */
export function SpaceCourseworkTabScreen() {
  const space = useAtomValue(SpacesAtom.selectedSpace);
  return space && <Coursework space={space} />;
}

function Coursework({ space: { id, isAdmin, isCocreateActive, isActive } }: { space: SpaceSummaryDto }) {
  const mayWrite = isAdmin || isCocreateActive;
  const hasSections = Boolean(useAtomValue(SpacesAtom.sections).sections?.length);
  const { filter, choose, shown, list, rows, loadedAt, delegate } = useCoursework(id);
  const scrolled = useSharedValue(0);

  const bar = (
    <>
      <View style={styles.bars}>
        {(mayWrite || hasSections) && <SectionBar />}
        <Divider />
        <FilterRow filter={filter} choose={choose} isAdmin={isAdmin} />
      </View>
      {mayWrite && <EditBanner scrolled={scrolled} />}
    </>
  );
  return (
    <CardTab
      bar={bar}
      of={list}
      cards={rows}
      dataKey={shown}
      renderCard={(content) => <ContentItem dataSource={content} now={loadedAt} delegate={delegate} />}
      blank={<NoContents filter={filter} isAdmin={isAdmin} hasSections={hasSections} />}
      estimatedItemSize={300}
      onScroll={({ nativeEvent }) => scrolled.set(nativeEvent.contentOffset.y)}
      room={mayWrite ? ROOM_FOR_BUTTON : undefined}
    >
      {/* On a small phone it would lie on the button that tries again. */}
      {mayWrite && isActive && hasSections && list.is !== 'failed' && <AddContent />}
    </CardTab>
  );
}

const AddContent = () => (
  <FloatingButton
    icon={{ src: icon('squircleInPlus', { color: 'neutral-100' }) }}
    text={{ value: t('button_text_content') }}
    onPress={() => navigate('SelectContentFullScreenModal')}
    onLayout={useFoot(16)}
  />
);

const ROOM_FOR_BUTTON = 78;

const styles = StyleSheet.create({ bars: { backgroundColor: NeutralColor['neutral-90'] } });
