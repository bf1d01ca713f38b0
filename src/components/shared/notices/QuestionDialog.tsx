import { useEffect } from 'react';

import { t } from '../../../i18n';
import type { NamedViews } from '../../../services/overlays/types';
import { BrandColor, Dialog, dialogButton } from '../../QuorvelDesign';

/** A question before something is done. */
export function QuestionDialog({
  title,
  text,
  values,
  bullets,
  action,
  isActionInCapitals,
  cancel = 'Word_Cancel',
  isDanger,
  answer,
}: NamedViews['question']) {
  const does = [action]
    .flat()
    .map((word) => t(word))
    .join('');
  // However it goes; after a yes this says nothing new.
  useEffect(() => () => answer(false), [answer]);
  return (
    <Dialog
      title={t(title)}
      content={text && t(text, values)}
      boxBulletContents={bullets?.map((bullet) => t(bullet))}
      buttons={[
        {
          type: 'A',
          size: 'medium',
          text: isActionInCapitals ? does.toUpperCase() : does,
          backgroundColor: isDanger ? BrandColor.red : undefined,
          onPress: () => answer(true),
        },
        dialogButton('B', cancel),
      ]}
    />
  );
}
