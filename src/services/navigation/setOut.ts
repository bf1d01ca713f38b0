import { shownScreen } from './QuorvelNavigationModule';

let latest = 0;

/** For ways that go on wherever people are meanwhile: only a newer one ends them. */
export function beTheLatest() {
  const mine = ++latest;
  return () => mine === latest;
}

/**
 * Begins a way to somewhere. Once a newer one has begun, or people have gone their own way, it neither writes nor navigates
 * any more.
 */
export function setOut() {
  const isStillWanted = beTheLatest();
  const start = shownScreen();
  return () => isStillWanted() && shownScreen() === start;
}
