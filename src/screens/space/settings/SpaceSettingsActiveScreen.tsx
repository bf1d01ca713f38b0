import { ListItemF } from '../../../components/LightDesign';
import { NavigationBar } from '../../../components/QuorvelDesign';
import { FormPage } from '../../../components/shared/pages/FormPage';
import { t } from '../../../i18n';
import type { Question } from '../../../services/overlays/ask';
import { tell } from '../../../services/overlays/tell';
import { useSpaceSwitch } from './features/useSpaceSwitch';

const activate: Question = {
  title: 'dialog_title_active_space',
  text: 'dialog_content_active_space',
  action: 'dialog_button_1_active_space',
};
const deactivate: Question = {
  title: 'dialog_title_inactive_space',
  text: 'dialog_content_inactive_space',
  action: 'dialog_button_1_inactive_space',
};

/** An inactive space can only be read; an active one is paid for. */
export function SpaceSettingsActiveScreen() {
  const { holds, row } = useSpaceSwitch({
    setting: 'isActive',
    questionFor: (isOn) => (isOn ? activate : deactivate),
    onTurned: (isOn) => tell(isOn ? 'freeActive_toast_beActive' : 'freeActive_toast_beInactive', 'complete'),
  });
  return (
    <FormPage bar={<NavigationBar hasDivider title={t('label_text_active_inactive')} />}>
      <ListItemF
        {...row}
        title={t('freeActive_title_active')}
        description={t(holds ? 'freeActive_sub_active' : 'freeActive_sub_inactive')}
      />
    </FormPage>
  );
}
