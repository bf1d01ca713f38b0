import { StyleSheet, View } from 'react-native';

import { picture } from '../../../pictures';
import { useNow } from '../../../services/now';
import { BadgeA } from '../../LightDesign';
import { assembleBadges, type ContentState, type ContentTimes } from './badges';

interface Props {
  attribute: ContentState;
  dataSource: ContentTimes;
}

/** How a content stands: open, over, how long still, how long it takes. */
export function CourseworkBadgeList({ attribute, dataSource }: Props) {
  const badges = assembleBadges(attribute, dataSource, useNow());
  if (badges.length === 0) return <View style={styles.gap} />;
  return (
    <View style={styles.row}>
      {badges.map(({ type, text }) => (
        <BadgeA key={text} type={type} text={text} icon={type === 'CONTENT_STATE_DELAYING' ? warning() : undefined} />
      ))}
    </View>
  );
}

const warning = () => ({ src: picture('IC_CONTENTS_WARNING'), size: { width: 16, height: 16 } });

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 4, paddingVertical: 16 },
  gap: { height: 16 },
});
