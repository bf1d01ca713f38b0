import { StyleSheet, View } from 'react-native';

import { Divider, Icon, LabelL, NeutralColor, SubColor, TransparentBar } from '../../../../components/QuorvelDesign';
import { Tabs } from '../../../../components/shared/lists/Tabs';
import { t } from '../../../../i18n';
import type { SurveyList } from './useSurveys';

const titles = { published: 'label_text_survey_published', drafts: 'label_text_survey_drafts' } as const;

interface Props {
  shown: SurveyList;
  /** Missing for members, who see no drafts. */
  onChoose?: (list: SurveyList) => void;
  /** How many free surveys are left, where that matters. */
  left?: number;
}

/** Tells which surveys are listed. */
export const ListBar = ({ shown, onChoose, left }: Props) => (
  <View style={styles.ground}>
    {onChoose ? (
      <>
        <Tabs tabs={['published', 'drafts']} shown={shown} onShow={onChoose} look={styles}>
          {(list) => <LabelL>{t(titles[list])}</LabelL>}
        </Tabs>
        <Divider color={NeutralColor['neutral-80']} />
      </>
    ) : (
      <TransparentBar title={t('Word_All')} />
    )}
    {left !== undefined && (
      <View style={styles.pill}>
        <Icon name="information" solid color="neutral-100" />
        <LabelL color="neutral-100" shrinkWidth>
          {t('F010_020_free_surveys_left', { surveyCount: left })}
        </LabelL>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  ground: { paddingBottom: 16, backgroundColor: NeutralColor['neutral-90'] },
  tabs: { flexDirection: 'row', height: 48, paddingHorizontal: 16 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', borderBottomWidth: 2, borderColor: 'transparent' },
  shown: { borderColor: NeutralColor['neutral-10'] },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 16,
    marginHorizontal: 16,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 100,
    backgroundColor: SubColor['sub-blue'],
  },
});
