import { t } from '../../../../i18n';
import type { DraggableListHandle } from '../../../../platform/draggableList';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';
import { PolicyValue } from '../../../../wire/limits';
import { TitleField } from './TitleField';
import type { Writing } from './useSectionTasks';

interface Props extends Pick<Writing, 'write' | 'finish' | 'cancel'>, Pick<DraggableListHandle, 'raise'> {
  title: string;
}

/** Stands in the place of a title while that is written anew. */
export function RenameField({ title, write, finish, cancel, raise }: Props) {
  const change = (next: string) => {
    write(next);
    // Not by `tell`, which closes the keyboard: the title would be lost.
    if (next.length === PolicyValue.SECTION_NAME_MAX_LENGTH)
      RootViewManager.showRootView({
        name: 'toast',
        props: { type: 'error', message: t('toast_message_error_limit_section_title') },
      });
  };
  return (
    <TitleField
      raise={raise}
      defaultValue={title}
      hideClearButton
      onChangeText={change}
      onSubmitEditing={finish}
      onBlur={cancel}
    />
  );
}
