import assert from 'node:assert/strict';
import { test } from 'node:test';

import { findVideo } from './findVideo';

test('the host of a link and the place of the id in it tell the video', () => {
  const found: [link: string, video: string | undefined][] = [
    ['https://www.youtube.com/watch?list=x&v=abc-_1&t=9', 'youtube abc-_1'],
    ['m.youtube.com/watch?v=abc#x', 'youtube abc'],
    ['https://youtu.be/abc?t=31', 'youtube abc'],
    ['https://www.youtube.com/embed/abc?start=3', 'youtube abc'],
    ['https://youtube.com/live/abc?feature=share', 'youtube abc'],
    ['https://vimeo.com/76979871', 'vimeo 76979871'],
    ['https://vimeo.com/76979871/8272103f6e?share=copy', 'vimeo 76979871 8272103f6e'],
    ['https://player.vimeo.com/video/76979871?autoplay=1&h=8272103f6e', 'vimeo 76979871 8272103f6e'],
    ['https://www.youtube.com/@channel', undefined],
    ['https://vimeo.com/channels/staffpicks', undefined],
    ['https://example.com/?next=https://youtu.be/abc', undefined],
    ['https://youtube.com.example.com/watch?v=abc', undefined],
    ['https://notvimeo.com/76979871', undefined],
    ['javascript://player.vimeo.com/video/1', undefined],
    ['https://', undefined],
  ];
  const read = found.map(([link]) => {
    const video = findVideo(link);
    return [link, video && Object.values(video).join(' ')];
  });
  assert.deepEqual(read, found);
});
