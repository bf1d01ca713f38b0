import { useRef } from 'react';

import { dialogButton, DialogDropdown, Dropdown } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';
import { tell } from '../../../../services/overlays/tell';
import { nameOfTag } from '../../../../services/text/names';
import type { CategoryResponseDto } from '../../../../wire/records/categories';

interface Props {
  tags: readonly CategoryResponseDto[];
  answer: (tag?: CategoryResponseDto) => void;
}

function ReplaceDialog({ tags, answer }: Props) {
  /** Whoever chooses and applies quickly does so before the next drawing. */
  const successor = useRef<CategoryResponseDto>(undefined);
  const apply = () => {
    if (!successor.current) tell('toast_error_select_tag_first', 'error');
    answer(successor.current);
  };
  return (
    <DialogDropdown
      onDialogHide={() => answer()}
      title={t('dialog_title_replace_delete')}
      content={t('dialog_content_replace_delete')}
      TopChildren={
        <Dropdown
          placeholder={t('dialog_dropdown_tag_select')}
          options={tags.map(nameOfTag)}
          onSelect={(index) => {
            successor.current = tags[index];
          }}
        />
      }
      buttons={[{ ...dialogButton('A', 'dialog_buttons_1_apply'), onPress: apply }, dialogButton('B', 'Word_Cancel')]}
    />
  );
}

/** Asks which tag takes over the posts of one that is to go. */
export const showReplaceDialog = (tags: readonly CategoryResponseDto[]) =>
  new Promise<CategoryResponseDto | undefined>((answer) =>
    RootViewManager.showRootView(<ReplaceDialog tags={tags} answer={answer} />),
  );
