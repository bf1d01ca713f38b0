import { Pressable } from 'react-native';

import { StateAtoms, useAtomValue } from '../../../state';
import { ProfileImage } from '../../core/ProfileImage';
import { nameOfAuthor, pictureOfAuthor, type Written } from './face';
import { showAuthorCard } from './showAuthorCard';

export const useOrganisation = () => useAtomValue(StateAtoms.InstitutesAtom.selectedInstituteAtom)?.selectedInstitute;

/** The round picture of an author. A tap tells more of them. */
export function AuthorPicture({ of }: { of: Written }) {
  const organisation = useOrganisation();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={nameOfAuthor(of, organisation)}
      onPress={() => showAuthorCard(of)}
    >
      <ProfileImage radius={16} {...pictureOfAuthor(of, organisation)} />
    </Pressable>
  );
}
