import { account } from './ko/account';
import { community } from './ko/community';
import { controls } from './ko/controls';
import { coursework } from './ko/coursework';
import { home } from './ko/home';
import { notices } from './ko/notices';
import { quizzes } from './ko/quizzes';
import { shared } from './ko/shared';
import { signIn } from './ko/signIn';
import { spaceCreation } from './ko/spaceCreation';
import { spaceSettings } from './ko/spaceSettings';
import { surveys } from './ko/surveys';
import { unused } from './ko/unused';
import { viewer } from './ko/viewer';

export const ko = [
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
