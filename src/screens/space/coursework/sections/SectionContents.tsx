import { StyleSheet, View } from 'react-native';

import { BodyM, CImage, NewTouchableScale } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import type { ContentReadDto } from '../../../../wire/records/contents';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';
import { openContentItem } from '../openContentItem';
import { getSectionContentIconSource } from './getSectionContentIconSource';

/** What is in a section, a line each. */
export function SectionContents({ contents, space }: { contents: readonly ContentReadDto[]; space: SpaceSummaryDto }) {
  if (contents.length === 0)
    return (
      <View style={styles.row}>
        <BodyM color="neutral-40">{t('F010_040_text_section_empty')}</BodyM>
      </View>
    );
  return contents.map((content) => (
    <NewTouchableScale key={content.id} onPress={() => openContentItem(content)} containerStyle={styles.row}>
      <CImage src={getSectionContentIconSource(content, space)} />
      <BodyM numberOfLines={2} shrinkWidth>
        {content.title?.replaceAll('\n', '') || t('Word_Untitled')}
      </BodyM>
    </NewTouchableScale>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingLeft: 48, paddingRight: 16 },
});
