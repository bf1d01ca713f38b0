import { RootViewManager } from '../../../services/overlays/RootViewManager';
import { getNameFromTranslation } from '../../../services/text/names';
import { StateAtoms, store } from '../../../state';
import type { Written } from '../../../wire/records/authors';
import { Permission } from '../../../wire/spaces';
import { nameOfAuthor, pictureOfAuthor } from './face';
import { UserProfilePattern, type AuthorRecord } from './UserProfilePattern';

/** What the card tells: of the organisation, of a nickname, or of a person. */
function recordOf(written: Written): AuthorRecord {
  const { author } = written;
  const organisation = store.get(StateAtoms.InstitutesAtom.selectedInstituteAtom)?.selectedInstitute;
  const authorId = author?.id;
  if (written.isWrittenByInstituteAdmin)
    return {
      authorId,
      isInstituteAdmin: true,
      ...pictureOfAuthor(written, organisation),
      permission: Permission.Admin,
      name: organisation?.name,
    };
  // Where the service still tells the role, the person is no secret to whoever reads it.
  const role = author?.role;
  if (written.isAnonymous && !role?.translations[0]?.name)
    return { authorId, ...pictureOfAuthor(written, organisation), name: nameOfAuthor(written, organisation) };
  return {
    authorId,
    email: author?.email,
    ...pictureOfAuthor({ ...written, isAnonymous: false }, organisation),
    permission: role?.permission,
    name: author?.displayName,
    roleName: getNameFromTranslation(role?.translations),
  };
}

export const showAuthorCard = (written: Written) =>
  RootViewManager.showRootView(<UserProfilePattern dataSource={recordOf(written)} />);
