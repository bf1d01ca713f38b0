/** Android takes 255 bytes: so many Korean letters, and some to spare. */
const LONGEST = 80;

/** Names come from the service and from people: whatever they hold, the file lands in the folder it is meant for. */
export function localName(name: string): string {
  const last = name.split(/[/\\]/).at(-1) ?? '';
  // Expo leaves these as they are in the address of a file, and Android then takes it for none.
  return /^\.{0,2}$/.test(last) ? 'file' : last.slice(-LONGEST).replace(/[[\]|]/g, '_');
}
