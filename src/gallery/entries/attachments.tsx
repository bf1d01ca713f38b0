import { useState } from 'react';

import { TextInputA } from '../../components/QuorvelDesign';
import { AttachmentsRow } from '../../components/shared/attachments/AttachmentsRow';
import { ThumbnailFromUrl } from '../../components/shared/attachments/ThumbnailFromUrl';
import { NewImageBubble } from '../../components/shared/images/NewImageBubble';
import { VideoFromUrl } from '../../components/shared/videos/VideoFromUrl';
import { narrow, wide } from '../entry';
import { say } from '../say';

const square = (colour: string) => ({
  url: `data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1 1"><path fill="${colour}" d="M0 0h1v1H0z"/></svg>`,
});
const images = [square('plum'), square('gold')];
const documents = [
  { url: 'demo/papers/plan.v2.pdf', size: 45_000 },
  {
    url: 'demo/papers/long.pdf',
    size: 1_234_000,
    name: say(
      'Introduction to the history of the world and its people.pdf',
      '세계의 역사와 그 속에서 살아온 사람들을 처음 만나는 시간.pdf',
    ),
  },
];
const many = Array.from({ length: 6 }, (_, index) => ({ url: `demo/papers/${index + 1}.pdf`, size: 1000 * index }));

const pictures = Array.from({ length: 9 }, (_, index) => ({ url: `gallery/${index}.png` }));
const bubble = (count: number) => (
  <NewImageBubble
    dataSource={{ attachments: pictures.slice(0, count), type: 'chat' }}
    attributes={{ size: { width: 110, height: 110 } }}
  />
);

function WrittenLink() {
  const [url, setUrl] = useState('');
  return (
    <>
      <TextInputA placeholder="https://" accessibilityLabel="Link" onChangeText={setUrl} />
      <ThumbnailFromUrl attribute={{ isEditing: true }} dataSource={{ url }} />
    </>
  );
}

export const attachments = {
  AttachmentsRow: wide({
    viewing: <AttachmentsRow dataSource={{ images, documents }} />,
    preview: <AttachmentsRow attributes={{ isPreview: true }} dataSource={{ documents: many }} />,
    editing: <AttachmentsRow attributes={{ isEditing: true }} dataSource={{ images, documents }} />,
  }),
  ThumbnailFromUrl: wide({
    viewing: <ThumbnailFromUrl attribute={{ margin: 16 }} dataSource={{ url: 'https://example.com/lesson' }} />,
    writing: <WrittenLink />,
    'no address yet': <ThumbnailFromUrl attribute={{ isEditing: true }} dataSource={{ url: 'exam' }} />,
  }),
  VideoFromUrl: wide({
    youtube: <VideoFromUrl videoLink="https://youtu.be/aqz-KE-bpKQ" />,
    vimeo: <VideoFromUrl videoLink="https://vimeo.com/76979871" heightRatio={7} />,
    'no video': <VideoFromUrl videoLink="https://example.com/?next=https://youtu.be/aqz-KE-bpKQ" />,
  }),
  NewImageBubble: narrow({ one: bubble(1), two: bubble(2), three: bubble(3), four: bubble(4), nine: bubble(9) }),
};
