import { atom } from 'jotai';
import { useMemo } from 'react';

import { fileBase } from '../../api/bases';
import { files } from '../../platform/files';
import { store, useAtomValue } from '../../state';
import { keyedAtom } from '../../state/keyedAtom';
import { tell } from '../overlays/tell';
import { holdRestart } from '../unfinished';
import { storedFileName } from './fileFacts';

/** How much has come of each file that is on its way, by its stored path. */
const percents = keyedAtom<ReadonlyMap<string, number>>('downloads', new Map());

function setPercent(path: string, percent?: number) {
  if (store.get(percents).get(path) === percent) return;
  const others = [...store.get(percents)].filter(([one]) => one !== path);
  store.set(percents, new Map(percent === undefined ? others : [...others, [path, percent]]));
}

async function download(path: string) {
  const address = `${fileBase()}/${encodeURIComponent(path)}`;
  const folder = path.split('/').at(-2) ?? '';
  const onProgress = (done: number, total: number) => setPercent(path, total && Math.floor((done * 100) / total));
  const file = await files.download(address, folder, storedFileName(path), onProgress).catch(() => undefined);
  setPercent(path);
  if (!file) tell('total_alert_serverError');
  else if (!(await files.open(file).catch(() => false))) tell('attachment_file_cannot_be_opened');
}

async function fetchAndShow(path: string) {
  if (store.get(percents).has(path)) return;
  setPercent(path, 0);
  await download(path).finally(holdRestart());
}

/**
 * Fetches a file of the service by its stored path and shows it with the system's viewer. While it comes, `percent` says
 * how much of it is there, in every row that shows it: 0 as well when the server does not tell its size.
 */
export function useFileDownload(path: string) {
  const percent = useAtomValue(useMemo(() => atom((get) => get(percents).get(path)), [path]));
  return { percent, open: () => fetchAndShow(path) };
}
