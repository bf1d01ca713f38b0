import { ApiModule } from '../../../../api';
import { isRefusal } from '../../../../api/failures';
import { beginNavigation } from '../../../../services/navigation/beginNavigation';
import { ask, type Question } from '../../../../services/overlays/ask';
import { answerOrTell } from '../../../../services/overlays/tell';
import { SectionDeleteOthersContentsError, SectionDeleteOthersHiddenContentsError } from '../../../../wire/errorCodes';

const reasons = [
  {
    code: SectionDeleteOthersContentsError.code,
    title: 'F010_040_dialog_title_delete_section_others_content',
    text: 'F010_040_dialog_description_delete_section_others_content',
  },
  {
    code: SectionDeleteOthersHiddenContentsError.code,
    title: 'F010_040_dialog_title_delete_section_hidden_content',
    text: 'F010_040_dialog_description_delete_section_hidden_content',
  },
] satisfies (Pick<Question, 'title' | 'text'> & { code: string })[];

/** Whether the service lets this person delete a section; if not, they are told why. Whoever has gone on hears no more of it. */
export async function mayDelete(sectionId: number) {
  const isStillWanted = beginNavigation();
  const check = ApiModule.Section.GET_section_deletable(sectionId);
  const refused = await check.then(
    () => undefined,
    (error: unknown) => reasons.find(({ code }) => isRefusal(error, code)),
  );
  if (!isStillWanted()) return false;
  if (!refused) return (await answerOrTell(check))?.data.isDeletable;
  await ask({ title: refused.title, text: refused.text, action: 'Word_Confirm' });
  return false;
}
