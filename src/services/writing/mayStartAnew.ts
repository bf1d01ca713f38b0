import { StateAtoms, store } from '../../state';
import { ask } from '../overlays/ask';
import { leaveUnsaved } from '../unsent';
import { hasUnsentWords } from './writing';

/** To be asked before what a person has chosen starts the script anew: drafts and half-written comments end with it. */
export async function mayStartAnew() {
  const isBegun = hasUnsentWords() || store.get(StateAtoms.SpacesAtom.continueWriting) !== null;
  return !isBegun || ask(leaveUnsaved);
}
