import { memo } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { colorStyles, textStyles } from '../../../../components/FlatStyles';
import { CImage, ProfileImage } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { getAnonymousEmoji } from '../../../../pictures/anonymousEmoji';
import { SurveyManager } from '../../../../services/SurveyManager';
import type { SurveySubmitterDto } from '../../../../wire/records/surveys';
import { writeMoment } from '../parts/writeMoment';

function faceOf({ user, nickname }: SurveySubmitterDto) {
  if (nickname) return { path: getAnonymousEmoji(nickname), name: SurveyManager.getNickname(nickname) };
  if (user?.isDeletedUser) return { path: 'deleted', name: t('Word_Deleted_Account') };
  if (user?.isInactiveUser) return { path: 'deleted', name: t('Word_Inactive_Account') };
  return { path: user?.pictureUrl, name: user?.displayName?.trim() || ' ', email: user?.email };
}

interface Props {
  submitter: SurveySubmitterDto;
  onPress: (submitter: SurveySubmitterDto) => void;
}

/** Somebody who was asked. Their answers open with a tap. */
export const SubmitterRow = memo(function SubmitterRow({ submitter, onPress }: Props) {
  const { isSubmit, submitTime, nickname, user } = submitter;
  const { path, name, email } = faceOf(submitter);
  // Answers are asked for by the person who gave them.
  const canOpen = isSubmit && Boolean(nickname ?? user);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.65}
      disabled={!canOpen}
      onPress={() => onPress(submitter)}
      style={styles.row}
    >
      <View style={styles.person}>
        <ProfileImage profilePath={path} isAnonymous={Boolean(nickname)} radius={16} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={textStyles.b_15}>
            {name}
          </Text>
          {email ? (
            <Text numberOfLines={1} style={[textStyles.r_15, styles.pale]}>
              {email}
            </Text>
          ) : null}
        </View>
        {canOpen && <CImage src={picture('rightArrowSurvey')} size="small" />}
      </View>
      <View style={styles.state}>
        <Text style={[textStyles.b_15, isSubmit ? styles.submitted : styles.missing]}>
          {t(isSubmit ? 'F010_020_text_submitted' : 'F010_020_text_notSubmitted')}
        </Text>
        <Text style={[textStyles.r_15, styles.pale]}>{submitTime ? writeMoment(submitTime) : ' '}</Text>
      </View>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  row: { minHeight: 104, marginBottom: 10, backgroundColor: colorStyles.white },
  person: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  texts: { flex: 1 },
  state: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderTopWidth: 1,
    borderColor: colorStyles.gray_F0F0F0,
  },
  pale: { color: colorStyles.gray_9B9B9B },
  submitted: { color: colorStyles.violet_5D6EC9 },
  missing: { color: colorStyles.gray_6D6D6D },
});
