import { SectionList, StyleSheet, View } from 'react-native';

import { t } from '../../i18n';
import { deviceInfo } from '../../services/deviceInfo';
import { goBack } from '../../services/navigation/QuorvelNavigationModule';
import { NeutralColor } from '../core/colors';
import { ModalLayer } from '../core/ModalLayer';
import type { TextSegment } from '../core/text';
import { UnderBar } from '../core/UnderBar';
import { useClosing } from '../core/useClosing';
import { Divider } from './Divider';
import { Menu, type MenuProps } from './Menu';
import { TitleS } from './typography';
import { veil } from './veil';

export interface ActionSheetSection {
  /** The heading; none without a text. */
  title?: TextSegment;
  data: MenuProps[];
}

export interface ActionSheetProps {
  actionList?: ActionSheetSection[];
  /** Runs once the sheet has gone. */
  onActionSheetHide?: () => void;
  /** The sheet is the screen of a route. */
  isFromNavigation?: boolean;
}

const SLIDE = { in: 200, out: 200 };
/** A route's sheet waits until the screen has moved in. */
const LATE_SLIDE = { in: 400, out: 300, delay: 280 };

const [HEADING, GAP, ROW, DIVIDER] = [48, 12, 50, 11];
const BELOW = 22 + deviceInfo.safeAreaBottomSpace;
const MOST = deviceInfo.size.height * 0.8;

/** Where more rows follow than there is room for, the last one is cut in the middle: so one sees that there are more. */
function cutHeight(sections: readonly ActionSheetSection[]) {
  let [end, cut] = [0, 0];
  for (const { title, data } of sections) {
    end += title?.value ? HEADING : GAP;
    for (const _ of data) {
      if (end + ROW / 2 <= MOST) cut = end + ROW / 2;
      end += ROW;
    }
    end += DIVIDER;
  }
  return end - DIVIDER + BELOW > MOST ? cut : undefined;
}

/** A menu of rows that rises from the bottom edge. A row runs its action and closes the sheet. */
export function ActionSheet({ actionList = [], onActionSheetHide, isFromNavigation = false }: ActionSheetProps) {
  const { isOpen, close, finish } = useClosing();
  const time = isFromNavigation ? LATE_SLIDE : SLIDE;
  return (
    <ModalLayer
      isOpen={isOpen}
      motion="slide"
      place="bottom"
      time={time}
      backdrop={isFromNavigation ? { ...veil, ...time } : veil}
      isRoute={isFromNavigation}
      label={actionList[0]?.title?.value || t('name_more')}
      onDismiss={close}
      onGone={isFromNavigation ? goBack : onActionSheetHide}
    >
      <View style={styles.sheet}>
        <SectionList
          sections={actionList}
          keyExtractor={(_, index) => String(index)}
          // Enough to fill the highest sheet, so that it has its height from the start.
          initialNumToRender={20}
          stickySectionHeadersEnabled={false}
          alwaysBounceVertical={false}
          keyboardShouldPersistTaps="handled"
          style={[styles.list, { height: cutHeight(actionList) }]}
          contentContainerStyle={styles.rows}
          renderSectionHeader={({ section }) => <Heading title={section.title} />}
          renderItem={({ item }) => (
            <View style={styles.row}>
              <Menu {...item} size="small" state={item.state ?? 'enabled'} onPress={() => finish(item, item.onPress)} />
            </View>
          )}
          renderSectionFooter={({ section }) =>
            section === actionList.at(-1) ? null : <Divider margin={{ top: 10, left: 16, right: 16 }} />
          }
        />
      </View>
      <UnderBar color={NeutralColor['neutral-100']} />
    </ModalLayer>
  );
}

function Heading({ title }: Pick<ActionSheetSection, 'title'>) {
  if (!title?.value) return <View style={styles.gap} />;
  return (
    <View style={styles.heading}>
      <TitleS accessibilityRole="header" color="neutral-40" margin={{ top: 6, bottom: 6 }}>
        {title}
      </TitleS>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: NeutralColor['neutral-100'],
    overflow: 'hidden',
  },
  list: { flexGrow: 0, flexShrink: 1 },
  rows: { paddingBottom: BELOW },
  gap: { height: GAP },
  heading: { height: HEADING, paddingTop: 12, paddingHorizontal: 16 },
  row: { marginHorizontal: 16, marginBottom: 2 },
});
