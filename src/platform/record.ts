export interface PlatformCall {
  facility: string;
  call: string;
  args: unknown[];
}

declare global {
  var platformCalls: PlatformCall[] | undefined;
}

/** What a browser can't do is kept here, so that a test sees that it was asked for. */
export function recorded(facility: string, call: string, ...args: unknown[]): void {
  (globalThis.platformCalls ??= []).push({ facility, call, args });
}

/** What never happens in a browser is dispatched by development and tests, as an event with a detail. */
export function onDispatched<Detail>(type: string, listener: (detail: Detail) => void) {
  const heard = (event: Event) => listener((event as CustomEvent<Detail>).detail);
  addEventListener(type, heard);
  return () => removeEventListener(type, heard);
}
