import { ApiModule } from '../../../../api';
import { orDone } from '../../../../api/failures';
import { type MenuProps, menuRow, showMenu } from '../../../../components/QuorvelDesign';
import type { TextKey } from '../../../../i18n';
import { copyText } from '../../../../platform/clipboard';
import { navigate } from '../../../../services/navigation/QuorvelNavigationModule';
import { ask } from '../../../../services/overlays/ask';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';
import { orTell, tell } from '../../../../services/overlays/tell';
import { amendContent } from '../../../../services/spaces/contentList';
import { StateAtoms, store } from '../../../../state';
import type { ContentReadDto } from '../../../../wire/records/contents';
import { SelectSectionActionSheet } from '../SelectSectionActionSheet';
import type { CourseworkDelegate } from '../tab/useCoursework';
import { contentLink } from './contentLink';
import { editContent } from './editContent';
import { moveToSection } from './moveToSection';
import { actionsOn, type ContentAction } from './rights';

/** Shows what this person may do with a content of the open space. */
export function showContentMenu(content: ContentReadDto, delegate: CourseworkDelegate) {
  const space = store.get(StateAtoms.SpacesAtom.selectedSpace);
  if (!space) return;
  const { id, lecturer, isVisibleForParticipants: isVisible } = content;
  const isLecturer = lecturer.id === store.get(StateAtoms.UserAtom.state)?.id;
  const place = delegate.placeOf(content);

  /** Does what was asked for, and has the list show it. `alter` is known before the list is loaded anew. */
  const act = async (work: Promise<unknown>, done: TextKey, alter?: Parameters<typeof amendContent>[1]) => {
    // Somebody else may have deleted it.
    if (!(await orTell(work))) return delegate.reload();
    if (alter) amendContent(id, alter);
    delegate.refreshContent();
    tell(done, 'complete');
  };
  const move = (by: number) => {
    if (!place) return;
    const moved = delegate.moveContent(content, place.contentIndex + by);
    void act(moved, 'toast_message_complete_reorder_content_section');
  };
  const switchVisibility = () =>
    void act(
      ApiModule.Content.PATCH_content_setting(id, { isVisibleForParticipants: !isVisible }),
      isVisible ? 'toast_message_hidden_content' : 'toast_message_visible_content',
      (one) => ({ ...one, isVisibleForParticipants: !isVisible }),
    );
  const copyLink = async () => {
    if (await orTell(copyText(contentLink(space.id, content)))) tell('toast_complete_link_copied', 'complete');
  };
  const remove = async () => {
    const isWanted = await ask({
      title: 'dialog_title_delete_content',
      text: 'dialog_content_delete_content',
      action: 'Word_Delete',
      isDanger: true,
    });
    if (!isWanted) return;
    const deleted = orDone(ApiModule.Content.DELETE_delete_content(id));
    await act(deleted, 'toast_message_complete_delete_content', () => null);
  };

  const rows: Record<ContentAction, MenuProps> = {
    switchVisibility: isVisible
      ? menuRow('menu_title_hide_quiz', 'lock', switchVisibility)
      : menuRow('menu_title_visible_hidden', 'unlock', switchVisibility),
    edit: menuRow('Word_Edit', 'pencil', () => editContent(content, isLecturer)),
    moveUp: menuRow('menu_title_move_content_up', 'up', () => move(-1)),
    moveDown: menuRow('menu_title_move_content_down', 'down', () => move(1)),
    moveSection: menuRow('menu_title_move_section', 'twoVerticalArrow', () =>
      RootViewManager.showRootView(<SelectSectionActionSheet onPress={(section) => moveToSection(content, section)} />),
    ),
    copyLink: menuRow('actionSheet_data_title_copy_content_link', 'chain', () => void copyLink()),
    report: menuRow('Word_Report', 'warningBall', () =>
      navigate('MyContactQuorvelScreen', { spaceId: space.id, contentId: id }),
    ),
    delete: menuRow('Word_Delete', 'trashBin', () => void remove()),
  };
  const actions = actionsOn(content, { isLecturer, space }, place);
  showMenu(
    actions.map((name) => rows[name]),
    'Word_More',
  );
}
