import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { BodyL, BodyM, ButtonB, icon, NeutralColor, SubColor, TitleM } from '../../../../components/QuorvelDesign';
import { t, type TextKey } from '../../../../i18n';
import { useNow } from '../../../../services/now';
import { SurveyManager } from '../../../../services/SurveyManager';
import { getNameFromTranslation } from '../../../../services/text/names';
import type { SurveyNewResponseDto } from '../../../../wire/records/surveys';
import { SurveyStatus } from '../../../../wire/spaces';
import { nameOf } from '../parts/SurveySummaryCard';

const stages = {
  [SurveyStatus.Writing]: { word: 'draft', ink: 'neutral-40' },
  [SurveyStatus.Proceeding]: { word: 'proceeding', ink: SubColor['sub-blue'] },
  [SurveyStatus.Closed]: { word: 'close', ink: 'neutral-10' },
} as const;

/** Members also learn whether they have answered. */
function stateOf({ status, hasAnswer }: SurveyNewResponseDto, isLeading: boolean): TextKey {
  const { word } = stages[status];
  if (isLeading || word === 'draft') return `F010_020_text_${word}`;
  return `F010_020_text_${word}_${hasAnswer ? 'submitted' : 'notSubmitted'}`;
}

interface Props {
  survey: SurveyNewResponseDto;
  onPress: (survey: SurveyNewResponseDto) => void;
  /** For those who lead the space. */
  onMore?: (survey: SurveyNewResponseDto) => void;
}

/** A survey in the list. */
export const SurveyCard = memo(function SurveyCard({ survey, onPress, onMore }: Props) {
  const { index, status, title, content, author } = survey;
  return (
    <View style={styles.card}>
      <TouchableOpacity accessibilityRole="button" onPress={() => onPress(survey)} style={styles.texts}>
        <View style={[styles.status, onMore && styles.besideMore]}>
          {index && status !== SurveyStatus.Writing ? <TitleM color="neutral-40">{`#${index}`}</TitleM> : null}
          <TitleM color={stages[status].ink} shrinkWidth>
            {t(stateOf(survey, onMore !== undefined))}
          </TitleM>
        </View>
        <TitleM>{title}</TitleM>
        <BodyL>{content}</BodyL>
        <View>
          <BodyM color="neutral-40">
            {`${nameOf(survey)} • ${getNameFromTranslation(author?.role?.translations)}`}
          </BodyM>
          <BodyM color="neutral-40" margin={{ top: 4 }}>
            {SurveyManager.getSurveyStatusDate(survey, useNow())}
          </BodyM>
        </View>
      </TouchableOpacity>
      {onMore && (
        <View style={styles.more}>
          <ButtonB
            size="small"
            icon={{ src: icon('threeDot'), size: 'small' }}
            accessibilityLabel={`${t('name_more')}, ${title}`}
            onPress={() => onMore(survey)}
          />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginBottom: 16,
    borderRadius: 16,
    backgroundColor: NeutralColor['neutral-100'],
  },
  texts: { gap: 8, padding: 16 },
  status: { flexDirection: 'row', gap: 8 },
  besideMore: { paddingRight: 40 },
  more: { position: 'absolute', top: 8, right: 8 },
});
