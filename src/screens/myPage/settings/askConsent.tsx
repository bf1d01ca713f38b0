import { useEffect } from 'react';

import { Dialog, dialogButton } from '../../../components/QuorvelDesign';
import { t } from '../../../i18n';
import { RootViewManager } from '../../../services/overlays/RootViewManager';

interface Props {
  /** The consent is to be given, not withdrawn. */
  isGiving: boolean;
  answer: (isWanted: boolean) => void;
}

const agreeing = {
  title: 'H010_020_dialog_marketing_receive_title',
  text: 'H010_020_dialog_marketing_receive_description',
  agree: 'H010_020_dialog_marketing_agree_button',
} as const;
const refusing = {
  title: 'H010_020_dialog_marketing_refuse_title',
  text: 'H010_020_dialog_marketing_refuse_description',
  agree: 'H010_020_dialog_marketing_continue_agree_button',
} as const;

function ConsentDialog({ isGiving, answer }: Props) {
  // However it is closed; after a yes this says nothing new.
  useEffect(() => () => answer(false), [answer]);
  const { title, text, agree } = isGiving ? agreeing : refusing;
  return (
    <Dialog
      title={t(title)}
      content={t(text)}
      buttons={[
        dialogButton('A', agree, () => answer(isGiving)),
        dialogButton('B', 'H010_020_dialog_marketing_disagree_button', () => answer(!isGiving)),
      ]}
    />
  );
}

/** True when the consent is really to be given, or withdrawn. */
export const askConsent = (isGiving: boolean) =>
  new Promise<boolean>((answer) => RootViewManager.showRootView(<ConsentDialog isGiving={isGiving} answer={answer} />));
