/** Makes something of a text once, and remembers it for as long as few enough others have come since. */
export function remembering<Made>(most: number, make: (text: string) => Made) {
  const known = new Map<string, { made: Made }>();
  return (text: string): Made => {
    const before = known.get(text);
    if (before) return before.made;
    const made = make(text);
    const [oldest] = known.keys();
    if (oldest !== undefined && known.size >= most) known.delete(oldest);
    known.set(text, { made });
    return made;
  };
}
