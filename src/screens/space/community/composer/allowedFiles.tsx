import { Dialog, dialogButton } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { checkFileLimit } from '../../../../services/files/fileFacts';
import type { PickedFile } from '../../../../services/files/PickedFile';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';
import { StateAtoms, store } from '../../../../state';
import { InstitutePlan } from '../../../../wire/organisations';

const tellLimit = () =>
  RootViewManager.showRootView(
    <Dialog
      title={t('dialog_title_file_limit')}
      content={t('dialog_content_file_limit')}
      buttons={[dialogButton('A', 'Word_Confirm')]}
    />,
  );

/** One file that is too large for the organisation's plan keeps all of them out. */
export function allowedFiles(files: PickedFile[]): PickedFile[] {
  const plan = store.get(StateAtoms.InstitutesAtom.selectedInstituteAtom)?.plan;
  if (!checkFileLimit(files, plan !== InstitutePlan.Free)) return files;
  tellLimit();
  return [];
}
