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

/** The newest download of each name: two into one file at the same time would spoil it. */
const latest = new Map<string, Promise<void>>();

async function download(path: string, name: string) {
  const address = `${fileBase()}/${encodeURIComponent(path)}`;
  const onProgress = (done: number, total: number) => setPercent(path, total && Math.floor((done * 100) / total));
  const file = await files.download(address, name, onProgress).catch(() => undefined);
  setPercent(path);
  if (!file) tell('total_alert_serverError');
  else if (!(await files.open(file).catch(() => false))) tell('attachment_file_cannot_be_opened');
}

async function fetchAndShow(path: string) {
  if (store.get(percents).has(path)) return;
  setPercent(path, 0);
  const name = storedFileName(path);
  const mine = (latest.get(name) ?? Promise.resolve()).then(() => download(path, name)).finally(holdRestart());
  latest.set(name, mine);
  await mine;
  if (latest.get(name) === mine) latest.delete(name);
}

/**
 * Fetches a file of the service by its stored path and shows it with the system's viewer. While it comes, `percent` says
 * how much of it is there, in every row that shows it: 0 as well when the server does not tell its size.
 */
export function useFileDownload(path: string) {
  const percent = useAtomValue(useMemo(() => atom((get) => get(percents).get(path)), [path]));
  return { percent, open: () => fetchAndShow(path) };
}
