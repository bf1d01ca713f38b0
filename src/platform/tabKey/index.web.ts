const controls = 'button, input, textarea, a[href], [tabindex="0"]';

function goRound(event: KeyboardEvent) {
  if (event.key !== 'Tab') return;
  const reachable = [...document.querySelectorAll<HTMLElement>(controls)].filter(
    (one) => !one.matches('[inert] *, :disabled') && one.checkVisibility(),
  );
  const [from, to] = event.shiftKey ? [reachable[0], reachable.at(-1)] : [reachable.at(-1), reachable[0]];
  if (document.activeElement !== from && document.activeElement !== document.body) return;
  event.preventDefault();
  to?.focus();
}

export function holdTabKey() {
  document.addEventListener('keydown', goRound);
  return () => document.removeEventListener('keydown', goRound);
}
