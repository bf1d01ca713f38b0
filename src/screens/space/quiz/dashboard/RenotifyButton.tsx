import { useState } from 'react';

import { ButtonB } from '../../../../components/LightDesign';
import { useTrailing } from '../../../../components/LightDesign/useTrailing';
import { t } from '../../../../i18n';
import type { ContentDetailQuizDto } from '../../../../wire/records/contentDetails';
import { stageOf } from './stageOf';

/** Reminds those who have not completed the quiz, while they still can. */
export function RenotifyButton({ content, remind }: { content: ContentDetailQuizDto; remind: () => Promise<void> }) {
  const [openedAt] = useState(Date.now);
  const press = useTrailing(() => void remind());
  const isOpen = ['notScheduled', 'running'].includes(stageOf(content, openedAt));
  return (
    <ButtonB
      size="medium"
      text={t('F050_040_button_renotify_incomplete')}
      state={content.isVisibleForParticipants && isOpen ? 'normal' : 'disabled'}
      onPress={press}
    />
  );
}
