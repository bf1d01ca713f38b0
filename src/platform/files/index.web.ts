import { recorded } from '../record';
import { localFile } from './localFile';
import type { Files, OnProgress } from './types';

async function fetchBlob(address: string, onProgress?: OnProgress): Promise<Blob> {
  const answer = await fetch(address);
  if (!answer.ok || !answer.body) throw new Error(`The download was answered ${answer.status}`);
  const total = Number(answer.headers.get('content-length'));
  let done = 0;
  const counted = answer.body.pipeThrough(
    new TransformStream<Uint8Array, Uint8Array>({
      transform(part, controller) {
        done += part.length;
        onProgress?.(done, total);
        controller.enqueue(part);
      },
    }),
  );
  return new Response(counted, { headers: answer.headers }).blob();
}

export const files: Files = {
  askForStorage: async () => recorded('files', 'askForStorage'),

  async upload(uri, address, headers) {
    const body = await (await fetch(uri)).blob();
    return (await fetch(address, { method: 'PUT', headers, body })).ok;
  },

  download: async (address, name, onProgress) => localFile(await fetchBlob(address, onProgress), name).uri,

  async open(uri) {
    recorded('files', 'open', uri);
    return window.open(uri, '_blank') !== null;
  },

  async savePhoto(address, name) {
    const link = document.createElement('a');
    link.href = URL.createObjectURL(await fetchBlob(address));
    link.download = name;
    link.click();
  },
};
