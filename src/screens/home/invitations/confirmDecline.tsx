import { ApiModule } from '../../../api';
import { BrandColor, Dialog } from '../../../components/QuorvelDesign';
import { t } from '../../../i18n';
import { script } from '../../../platform/script';
import { goBack, QuorvelNavigationRef } from '../../../services/navigation/QuorvelNavigationModule';
import { RootViewManager } from '../../../services/overlays/RootViewManager';
import { StateAtoms, store } from '../../../state';
import type { SpaceInvitationItem } from '../../../wire/records/spaceInvitations';

const { InstitutesAtom, SpacesAtom } = StateAtoms;

export async function decline({ id }: SpaceInvitationItem) {
  await ApiModule.Space.POST_invitation_decline(id);
  // Who has no space has no screen to return to; the start finds him one.
  if (!store.get(SpacesAtom.state)?.length) return script.restart();
  store.set(
    InstitutesAtom.invitedSpacesAtom,
    (invited) => invited && { ...invited, selectedInstitute: invited.selectedInstitute.filter((one) => one.id !== id) },
  );
  // By then he may have gone on by himself.
  setTimeout(() => {
    if (QuorvelNavigationRef.getCurrentRoute()?.name === 'HomeSpaceInvitationScreen') goBack();
  }, 100);
}

export function confirmDecline(onConfirm: () => void) {
  RootViewManager.showRootView(
    <Dialog
      title={t('dialog_title_decline_invitation')}
      content={t('dialog_content_decline_invitation')}
      buttons={[
        {
          type: 'A',
          size: 'medium',
          text: { value: t('dialog_button_1_decline_invitation'), bold: 'bold' },
          backgroundColor: BrandColor.red,
          onPress: onConfirm,
        },
        { type: 'B', size: 'medium', hasBorder: true, text: { value: t('Word_Cancel'), bold: 'bold' } },
      ]}
    />,
  );
}
