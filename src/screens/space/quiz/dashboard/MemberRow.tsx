import { memo } from 'react';

import { ListItemG } from '../../../../components/LightDesign';
import { t } from '../../../../i18n';
import { getNameFromTranslation, shortenText } from '../../../../services/text/names';
import type { QuizSubmitterDto } from '../../../../wire/records/quizzes';
import { memberName } from '../memberName';

interface Props {
  submitter: QuizSubmitterDto;
  onPress: (user: QuizSubmitterDto['user']) => void;
}

/** A member with their score, which leads to their answers. */
export const MemberRow = memo(function MemberRow({ submitter: { user, score, completedAt }, onPress }: Props) {
  const { role, pictureUrl, isDeletedUser, isInactiveUser } = user;
  const isGone = isDeletedUser || isInactiveUser || !role?.permission || !pictureUrl;
  const hasScore = score !== null && score !== undefined;
  const name = memberName({ ...user, displayName: shortenText(user.displayName) });
  return (
    <ListItemG
      size="large"
      profilePath={isGone ? 'deleted' : pictureUrl}
      label1={{ value: isDeletedUser ? t('Word_Deleted_Account') : name, bold: 'semi-bold' }}
      label2={{ value: shortenText(getNameFromTranslation(role?.translations)) }}
      completedAt={completedAt ?? 'NOT_COMPLETED'}
      score={hasScore ? String(score) : undefined}
      disabled={!hasScore}
      onPress={() => onPress(user)}
    />
  );
});
