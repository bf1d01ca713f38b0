import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { StateAtoms, useAtomValue } from '../../../state';
import type { Written } from '../../../wire/records/authors';
import { ProfileImage } from '../../core/ProfileImage';
import { nameOfAuthor, pictureOfAuthor } from './face';
import { showAuthorCard } from './showAuthorCard';

export const useOrganisation = () => useAtomValue(StateAtoms.InstitutesAtom.selectedInstituteAtom)?.selectedInstitute;

/** The round picture of an author. A tap tells more of them. */
export function AuthorPicture({ of, style }: { of: Written; style?: StyleProp<ViewStyle> }) {
  const organisation = useOrganisation();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={nameOfAuthor(of, organisation)}
      onPress={() => showAuthorCard(of)}
      style={style}
    >
      <ProfileImage radius={16} {...pictureOfAuthor(of, organisation)} />
    </Pressable>
  );
}
