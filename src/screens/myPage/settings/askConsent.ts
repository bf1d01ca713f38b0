import { ask } from '../../../services/overlays/ask';

/** True when the consent is really to be given, or withdrawn. Closed without an answer, the question changes nothing. */
export async function askConsent(isGiving: boolean): Promise<boolean> {
  let isRefused = false;
  const isAgreed = await ask({
    title: `H010_020_dialog_marketing_${isGiving ? 'receive' : 'refuse'}_title`,
    text: `H010_020_dialog_marketing_${isGiving ? 'receive' : 'refuse'}_description`,
    action: `H010_020_dialog_marketing_${isGiving ? 'agree' : 'continue_agree'}_button`,
    cancel: 'H010_020_dialog_marketing_disagree_button',
    onCancel: () => {
      isRefused = true;
    },
  });
  return isGiving ? isAgreed : isRefused;
}
