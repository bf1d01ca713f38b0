import { recorded } from '../record';
import { localFile } from './localFile';
import type { Files, OnProgress } from './types';

async function fetchBlob(address: string, onProgress?: OnProgress): Promise<Blob> {
  const answer = await fetch(address);
  if (!answer.ok || !answer.body) throw new Error(`The download was answered ${answer.status}`);
  const total = Number(answer.headers.get('content-length'));
  const parts: BlobPart[] = [];
  let done = 0;
  for await (const part of answer.body) {
    parts.push(part);
    onProgress?.((done += part.length), total);
  }
  return new Blob(parts, { type: answer.headers.get('content-type') ?? undefined });
}

export const files: Files = {
  askForStorage: async () => recorded('files', 'askForStorage'),

  async upload(uri, address, headers) {
    const body = await (await fetch(uri)).blob();
    return (await fetch(address, { method: 'PUT', headers, body })).ok;
  },

  download: async (address, _folder, name, onProgress) => localFile(await fetchBlob(address, onProgress), name).uri,

  async open(uri) {
    recorded('files', 'open', uri);
    return window.open(uri, '_blank') !== null;
  },

  askToSavePhotos: async () => true,

  async savePhoto(address, name) {
    const link = document.createElement('a');
    link.href = URL.createObjectURL(await fetchBlob(address));
    link.download = name;
    link.click();
  },
};
