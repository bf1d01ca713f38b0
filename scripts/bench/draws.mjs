/**
 * To be run in a page before its scripts: counts in `globalThis.draws` how often React draws a component that is given
 * each of these properties, and in `draws.commits` how often it changes anything at all.
 */
export function countDraws(properties) {
  const draws = { commits: 0, ...Object.fromEntries(properties.map((name) => [name, 0])) };
  const PERFORMED_WORK = 1;
  /** What React has not gone through again keeps its old node. */
  const walk = (fiber) => {
    for (let next = fiber; next; next = next.sibling) {
      const before = next.alternate;
      if (next.flags & PERFORMED_WORK && typeof next.type !== 'string')
        for (const name of properties) if (next.memoizedProps && name in next.memoizedProps) draws[name] += 1;
      if (!before || before.child !== next.child) walk(next.child);
    }
  };
  globalThis.draws = draws;
  globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    renderers: new Map(),
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberUnmount() {},
    onCommitFiberRoot(_, root) {
      draws.commits += 1;
      walk(root.current.child);
    },
  };
}
