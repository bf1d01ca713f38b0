import { useEffect } from 'react';

import { t } from '../../../i18n';
import type { NamedViews } from '../../../services/overlays/types';
import { NewBasicAlert } from '../../FlatStyles/NewBasicAlert';
import { BrandColor, Dialog, dialogButton, type DialogButton } from '../../QuorvelDesign';

/** A question before something is done. */
export function QuestionDialog({
  title,
  text,
  values,
  bullets,
  action,
  isActionInCapitals,
  cancel = 'Word_Cancel',
  onCancel,
  isCautious = false,
  isDanger,
  answer,
}: NamedViews['question']) {
  const does = [action]
    .flat()
    .map((word) => t(word))
    .join('');
  // However it goes; after a yes this says nothing new.
  useEffect(() => () => answer(false), [answer]);
  if (!title)
    return (
      <NewBasicAlert
        isConfirmAlert
        alertMessage={text ? t(text, values) : ''}
        confirmText={does}
        pressConfirm={() => answer(true)}
        cancelText={t(cancel)}
        pressCancel={onCancel}
      />
    );
  const doIt: DialogButton = {
    type: isCautious ? 'B' : 'A',
    size: 'medium',
    text: isActionInCapitals ? does.toUpperCase() : does,
    backgroundColor: isDanger ? BrandColor.red : undefined,
    onPress: () => answer(true),
  };
  const leaveIt = dialogButton(isCautious ? 'A' : 'B', cancel, onCancel);
  return (
    <Dialog
      title={t(title)}
      content={text && t(text, values)}
      boxBulletContents={bullets?.map((bullet) => t(bullet))}
      buttons={isCautious ? [leaveIt, doIt] : [doIt, leaveIt]}
    />
  );
}
