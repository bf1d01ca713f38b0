import assert from 'node:assert/strict';
import { test } from 'node:test';

import { calculateFileSize, checkFileLimit, contentTypeOf, imageAttachmentValidator } from './fileFacts';

test('sizes read as people write them', () => {
  const sizes = [
    [0, '0 Byte'],
    [1, '1 Byte'],
    [999, '999 bytes'],
    [1500, '1.5 KB'],
    [12_345, '12 KB'],
    [1_000_000, '1.0 MB'],
    [50_000_000, '50 MB'],
    [2_000_000_000_000, '2000 GB'],
  ] as const;
  for (const [bytes, text] of sizes) assert.equal(calculateFileSize(bytes), text);
});

test('the service learns what kind of file comes', () => {
  assert.equal(contentTypeOf('file:///a/b.pdf', 'document'), 'application/pdf');
  assert.equal(contentTypeOf('file:///a/b.hwp', 'document'), 'application/vnd.hancom.*');
  assert.equal(contentTypeOf('file:///a/b.jpg', 'image'), 'jpg');
  assert.equal(contentTypeOf('file:///com.example/README', 'document'), 'application/octet-stream');
});

test('pictures are told by the extension of the last part', () => {
  assert.ok(imageAttachmentValidator('posts/u1-5/Photo.JPG'));
  assert.ok(!imageAttachmentValidator('posts.png/notes.pdf'));
});

test('only a space known to have the small quota limits a file', () => {
  const files = [{ size: 50_000_000 }, { size: 50_000_001 }];
  assert.ok(checkFileLimit(files, false));
  assert.ok(!checkFileLimit(files.slice(0, 1), false));
  assert.ok(!checkFileLimit(files, undefined));
});
