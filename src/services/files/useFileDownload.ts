import { useState } from 'react';

import { fileBase } from '../../api/bases';
import { files, type OnProgress } from '../../platform/files';
import { tell } from '../overlays/tell';
import { storedFileName } from './fileFacts';

async function fetchAndShow(path: string, name: string, onProgress: OnProgress) {
  const address = `${fileBase()}/${encodeURIComponent(path)}`;
  const file = await files.download(address, name, onProgress).catch(() => undefined);
  if (!file) tell('total_alert_serverError');
  else if (!(await files.open(file).catch(() => false))) tell('attachment_file_cannot_be_opened');
}

/** Two downloads into one file would spoil it. */
const underWay = new Set<string>();

/**
 * Fetches files of the service by their stored path and shows them with the system's viewer. While one comes,
 * `percent` says how much of it is there: 0 as well when the server does not tell its size.
 */
export function useFileDownload() {
  const [percent, setPercent] = useState<number>();

  const open = async (path: string) => {
    const name = storedFileName(path);
    if (underWay.has(name)) return;
    underWay.add(name);
    setPercent(0);
    await fetchAndShow(path, name, (done, total) => setPercent(total && Math.floor((done * 100) / total)));
    setPercent(undefined);
    underWay.delete(name);
  };
  return { percent, open };
}
