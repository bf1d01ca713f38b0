import { ApiModule } from '../../../../api';
import { orDone } from '../../../../api/failures';
import { ask } from '../../../../services/overlays/ask';
import { orTell, tell } from '../../../../services/overlays/tell';
import { findSpace } from '../../../../services/spaces/findSpace';
import { moveOn } from '../../../../services/spaces/moveOn';

/** Done when the space is no longer the user's. */
const orOutOf = (spaceId: number, work: Promise<unknown>) => orDone(work, async () => !(await findSpace(spaceId)));

export async function showLeaveSpaceDialog(spaceId: number) {
  const isWanted = await ask({
    title: 'dialog_title_leave_space',
    text: 'dialog_content_leave_space',
    bullets: ['dialog_bullet_1_leave_space', 'dialog_bullet_2_leave_space', 'dialog_bullet_3_leave_space'],
    action: 'dialog_button_1_leave_space',
    isDanger: true,
  });
  if (!isWanted) return;
  const excuses = { 'Last owner cannot leave course.': 'premiumLeave_toast_lastOwnerLeave' } as const;
  if (await orTell(orOutOf(spaceId, ApiModule.Course.POST_courses_leave(spaceId)), excuses)) await moveOn(spaceId);
}

export async function showDeleteSpaceDialog(spaceId: number) {
  const isWanted = await ask({
    title: 'label_text_delete_space',
    text: 'freeDelete_alert_deleteClass',
    action: 'Word_Delete',
    isDanger: true,
  });
  if (!isWanted) return;
  if (!(await orTell(orOutOf(spaceId, ApiModule.Course.DELETE_course(spaceId))))) return;
  tell('toast_message_complete_delete_space', 'complete');
  await moveOn(spaceId);
}
