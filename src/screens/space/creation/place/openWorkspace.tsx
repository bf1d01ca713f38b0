import { ApiModule } from '../../../../api';
import { isOutage, refusalOf } from '../../../../api/failures';
import { BrandColor, Dialog, dialogButton } from '../../../../components/QuorvelDesign';
import { t, type TextKey } from '../../../../i18n';
import { navigate } from '../../../../services/navigation/QuorvelNavigationModule';
import { ask } from '../../../../services/overlays/ask';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';
import { orTell } from '../../../../services/overlays/tell';
import {
  ExpiredInstituteError,
  InstituteInactivatedCodeError,
  InstituteInvalidCodeError,
} from '../../../../wire/errorCodes';
import type { InstituteSummaryItemDto } from '../../../../wire/records/institutes';
import type { PremiumHistoryItem } from '../../../../wire/records/premiumHistory';

const openEditor = (instituteId: number, entryCode: string) =>
  navigate('CreateSpaceEditorScreen', { isPremium: true, instituteId, entryCode });

/** What the service has against an organisation. */
const objectionOf = (error: unknown) => refusalOf(error)?.data.message;

async function showExpiredCodeDialog() {
  const wantsConsole = await ask({
    title: 'dialog_title_can_not_create_space',
    text: 'dialog_content_can_not_create_space',
    action: 'dialog_button_1_can_not_create_space',
  });
  if (wantsConsole)
    await ask({
      title: 'dialog_title_only_web_manage_org',
      text: 'dialog_content_only_web_manage_org',
      action: 'Word_Confirm',
    });
}

/** Those who manage an organisation need no code. */
export async function openManaged({ id, alias, premiumCode }: InstituteSummaryItemDto) {
  try {
    await ApiModule.Institute.GET_institute_preset_alias(alias);
  } catch (error) {
    if (objectionOf(error) === ExpiredInstituteError.message) return showExpiredCodeDialog();
    if (isOutage(error)) throw error;
  }
  return openEditor(id, premiumCode);
}

type Forget = (code: PremiumHistoryItem) => Promise<void>;

async function showDeleteDialog(code: PremiumHistoryItem, text: TextKey, forget: Forget) {
  const isWanted = await ask({ title: 'dialog_title_delete_org', text, action: 'Word_Delete', isDanger: true });
  if (isWanted) await orTell(forget(code));
}

/** What there is to say of a saved code before it is thrown away. */
export const showDeleteDialogOf = (code: PremiumHistoryItem, forget: Forget) => {
  if (!code.isCodeActive) return showDeleteDialog(code, 'dialog_content_delete_org_deactivated', forget);
  return showDeleteDialog(
    code,
    code.isExpired ? 'dialog_content_delete_org_expired' : 'dialog_content_delete_org_re_add',
    forget,
  );
};

const showInvalidCodeDialog = (code: PremiumHistoryItem, forget: Forget) =>
  RootViewManager.showRootView(
    <Dialog
      title={t('dialog_title_change_space_creation_code')}
      content={t('dialog_content_change_space_creation_code')}
      buttons={[
        dialogButton('A', 'dialog_button_1_change_space_creation_code', () =>
          navigate('CreateSpaceTypeNewPremiumCodeScreen', { premiumHistory: code }),
        ),
        {
          type: 'B',
          size: 'medium',
          text: t('Word_Delete'),
          overwriteColor: BrandColor.red,
          onPress: () => void orTell(forget(code)),
        },
        dialogButton('B', 'Word_Cancel'),
      ]}
    />,
  );

/** A saved code may have been switched off, replaced or outlived since it was used last. */
export async function openSaved(code: PremiumHistoryItem, forget: Forget) {
  if (!code.isCodeActive || code.isExpired) return showDeleteDialogOf(code, forget);
  try {
    await ApiModule.Institute.GET_institute_preset_code(code.code);
  } catch (error) {
    switch (objectionOf(error)) {
      case InstituteInvalidCodeError.message:
        return showInvalidCodeDialog(code, forget);
      case ExpiredInstituteError.message:
        return showExpiredCodeDialog();
      case InstituteInactivatedCodeError.message:
        return showDeleteDialog(code, 'dialog_content_delete_org_deactivated', forget);
      default:
        throw error;
    }
  }
  return openEditor(code.instituteId, code.code);
}
