import { StyleSheet, View } from 'react-native';

import { BodyM, CImage, Divider, icon, TitleS } from '../../../components/QuorvelDesign';
import { t, type TextKey } from '../../../i18n';
import { picture, type Drawing } from '../../../pictures';
import { getNumberFormat } from '../../../services/text/numbers';
import type { InstituteActivitiesDto } from '../../../wire/records/institutes';

type Cell = [count: keyof InstituteActivitiesDto, drawing: Drawing, name: TextKey];

const received: Cell[] = [
  ['curiousCount', picture('IC_REACTIONS_WONDER_LARGE_ACTIVE'), 'received_curious'],
  ['interestCount', picture('IC_REACTIONS_INTEREST_LARGE_ACTIVE'), 'received_interested'],
  ['likeCount', picture('IC_REACTIONS_LIKE_LARGE_ACTIVE'), 'received_like'],
  ['clapCount', picture('IC_REACTIONS_APPLAUSE_LARGE_ACTIVE'), 'received_clap'],
];
const written: Cell[] = [
  ['postCount', icon('bubbleWithPencil'), 'published_posts'],
  ['chatCount', icon('bubbleWithTwoLines'), 'published_comments'],
];

interface Props {
  /** Counts that are missing, or not known yet, read as 0. */
  counts: Partial<InstituteActivitiesDto> | undefined;
}

/** What the user's writing has brought in the organisation's community, and how much of it there is. */
export const Counts = ({ counts }: Props) => (
  <>
    <Line title="menu_header_title_interaction" cells={received} counts={counts} />
    <Line title="menu_header_title_activity" cells={written} counts={counts} />
    <Divider />
  </>
);

const Line = ({ title, cells, counts }: Props & { title: TextKey; cells: Cell[] }) => (
  <>
    <TitleS accessibilityRole="header" color="neutral-40" margin={{ top: 16, left: 16, right: 16, bottom: 8 }}>
      {t(title)}
    </TitleS>
    <View style={styles.line}>
      {cells.map(([name, drawing, label]) => {
        const count = getNumberFormat(counts?.[name] ?? 0);
        return (
          <View key={name} accessible accessibilityLabel={`${t(label)} ${count}`} style={styles.cell}>
            <CImage src={drawing} size="large" />
            <BodyM>{count}</BodyM>
          </View>
        );
      })}
    </View>
  </>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', marginHorizontal: 16, marginBottom: 8 },
  /** A quarter of the line, so that both lines stand in columns. */
  cell: { width: '25%', height: 64, alignItems: 'center', justifyContent: 'center' },
});
