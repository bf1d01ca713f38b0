import { account } from './en/account';
import { community } from './en/community';
import { controls } from './en/controls';
import { coursework } from './en/coursework';
import { home } from './en/home';
import { notices } from './en/notices';
import { quizzes } from './en/quizzes';
import { shared } from './en/shared';
import { signIn } from './en/signIn';
import { spaceCreation } from './en/spaceCreation';
import { spaceSettings } from './en/spaceSettings';
import { surveys } from './en/surveys';
import { unused } from './en/unused';
import { viewer } from './en/viewer';

/** Areas in the order in which a start needs them: each is loaded when a look-up first gets that far. */
export const en = [
  () => shared,
  () => controls,
  () => signIn,
  () => notices,
  () => home,
  () => account,
  () => community,
  () => coursework,
  () => viewer,
  () => quizzes,
  () => surveys,
  () => spaceSettings,
  () => spaceCreation,
  () => unused,
];
