// Runs all tests of pure code in one process: 100 files in about a second. Arguments pick files by a part of their name.
import fs from 'node:fs';
import path from 'node:path';
import { describe } from 'node:test';

const wanted = process.argv.slice(2);
for (const room of ['src', 'service']) {
  for (const name of fs.readdirSync(room, { recursive: true, encoding: 'utf8' })) {
    const file = path.join(room, name);
    if (file.endsWith('.test.ts') && (wanted.length === 0 || wanted.some((part) => file.includes(part))))
      // A suite of its own, so that its hooks run for its tests only.
      void describe(file, () => void require(path.resolve(file)));
  }
}
