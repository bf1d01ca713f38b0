import { ApiModule } from '../../api';
import { greetReturned } from '../../services/overlays/greetReturned';

/** Greets a user who comes back after a long time; the next start wakes their account. */
export async function greetInactiveUser(email: string) {
  const { data } = await ApiModule.Auth.POST_prelogin({ email });
  // Nobody is kept out by a greeting.
  if (data?.isInactiveUser) greetReturned();
}
