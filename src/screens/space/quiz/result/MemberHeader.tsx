import { StyleSheet, View } from 'react-native';

import { CaptionText1, CImage, SubtitleText1 } from '../../../../components/LightDesign';
import { Dot } from '../../../../components/LightDesign/memberParts';
import { ProfileImage } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { getNameFromTranslation } from '../../../../services/text/names';
import type { QuizSubmitResultReadDto, QuizSubmitterDto } from '../../../../wire/records/quizzes';
import { memberName } from '../memberName';
import { CompletedAt } from './CompletedAt';
import { ScoreRow } from './ScoreRow';

interface Props {
  member?: QuizSubmitterDto['user'];
  result: QuizSubmitResultReadDto | null;
}

/** Tells administrators whose result this is. */
export const MemberHeader = ({ member, result }: Props) => (
  <View style={styles.block}>
    <View style={styles.picture}>
      {member?.role?.permission && !member.isDeletedUser ? (
        <ProfileImage profilePath={member.pictureUrl} radius={30} />
      ) : (
        <CImage src={picture('IC_AVATAR_UNKNOWN_EXTRA_EXTRA_EXTRA_LARGE')} size={{ width: 60, height: 60 }} />
      )}
    </View>
    <View style={styles.line}>
      {member && (
        <>
          <SubtitleText1 color="primary" bold="bold" numberOfLines={1} shrinkWidth>
            {memberName(member)}
          </SubtitleText1>
          <Dot />
        </>
      )}
      <SubtitleText1 color="secondary" numberOfLines={1}>
        {member?.profile ? getNameFromTranslation(member.role?.translations) : t('Word_Deleted_Account')}
      </SubtitleText1>
    </View>
    <CaptionText1 color="secondary">{member?.isInactiveUser ? '' : member?.email}</CaptionText1>
    {result ? (
      <CompletedAt of={result} />
    ) : (
      <CaptionText1 color="secondary" bold="bold">
        {t('E030_031_text_video_view_progress_not_started')}
      </CaptionText1>
    )}
    <ScoreRow result={result} />
  </View>
);

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    marginBottom: 16,
    paddingTop: 12,
    paddingHorizontal: 16,
    paddingBottom: 24,
    backgroundColor: '#ffffff',
  },
  picture: { width: 72, height: 72, alignItems: 'center', justifyContent: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
});
