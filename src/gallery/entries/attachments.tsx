import { useState } from 'react';

import { TextInputA } from '../../components/QuorvelDesign';
import { AttachmentsRow } from '../../components/shared/attachments/AttachmentsRow';
import { ThumbnailFromUrl } from '../../components/shared/attachments/ThumbnailFromUrl';
import type { Group } from '../entry';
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

function WrittenLink() {
  const [url, setUrl] = useState('');
  return (
    <>
      <TextInputA placeholder="https://" accessibilityLabel="Link" onChangeText={setUrl} />
      <ThumbnailFromUrl attribute={{ isEditing: true }} dataSource={{ url }} />
    </>
  );
}

export const attachments: Group = {
  name: 'attachments',
  entries: [
    {
      name: 'AttachmentsRow',
      states: {
        viewing: <AttachmentsRow dataSource={{ images, documents }} />,
        preview: <AttachmentsRow attributes={{ isPreview: true }} dataSource={{ documents: many }} />,
        editing: <AttachmentsRow attributes={{ isEditing: true }} dataSource={{ images, documents }} />,
      },
    },
    {
      name: 'ThumbnailFromUrl',
      states: {
        viewing: <ThumbnailFromUrl attribute={{ margin: 16 }} dataSource={{ url: 'https://example.com/lesson' }} />,
        writing: <WrittenLink />,
        'no address yet': <ThumbnailFromUrl attribute={{ isEditing: true }} dataSource={{ url: 'exam' }} />,
      },
    },
  ],
};
