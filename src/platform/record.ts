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
