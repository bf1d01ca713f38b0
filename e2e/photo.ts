/** A black line as high as one pixel. */
export function photo(name: string, width: number) {
  const size = 54 + Math.ceil((width * 3) / 4) * 4;
  const buffer = Buffer.alloc(size);
  buffer.write('BM');
  for (const [at, value] of [
    [2, size],
    [10, 54],
    [14, 40],
    [18, width],
    [22, 1],
    [26, 1 + (24 << 16)],
  ] as const)
    buffer.writeUInt32LE(value, at);
  return { name, mimeType: 'image/bmp', buffer };
}
