import { atom } from 'jotai';
import { useEffect, useEffectEvent } from 'react';

import { onePerKey } from '../../state/onePerKey';
import type { PostResponseCommon } from '../../wire/records/posts';
import { createLimit } from '../files/createLimit';
import type { Change } from '../loading/source';
import type { Source } from '../loading/useSource';

type Post = PostResponseCommon;
/** Gives null to take the post out. */
type Alter = (post: Post) => Post | null;

/** The post that was written last on this device. Lists load again when it changes. */
export const newestPost = atom<Post | null>(null);

interface Place {
  change: (id: number, change: Change<Post>) => Promise<void>;
  amend: (id: number, alter: Alter) => void;
}
const places = new Set<Place>();

/** For every list or screen with posts: `changePost` and `amendPost` reach it by this. `within` finds a post in its data. */
export function useShownPosts<Data extends object>(
  source: Pick<Source<Data>, 'change' | 'amend'>,
  within: (id: number, alter: Alter) => (data: Data) => Data,
) {
  const change = useEffectEvent((id: number, { about, show, ...rest }: Change<Post>) =>
    source.change({ ...rest, about: `${about} ${id}`, show: within(id, show) }),
  );
  const amend = useEffectEvent((id: number, alter: Alter) => source.amend(within(id, alter)));
  useEffect(() => {
    const place: Place = { change: (...given) => change(...given), amend: (...given) => amend(...given) };
    places.add(place);
    return () => void places.delete(place);
  }, []);
}

/** Changes a post by an answer of the service, wherever it is shown. */
export const amendPost = (id: number, alter: Alter) => places.forEach((place) => place.amend(id, alter));

const turns = onePerKey(() => createLimit(1));
/** Sends the changes of one post one after the other, since each one begins with the result of the one before. */
export const afterOthers = <Answer>(id: number, send: () => Promise<Answer>) => turns(`post ${id}`)(send);

/** Shows a change at once wherever the post is shown, and sends it; refused, it is taken back. */
export async function changePost(id: number, change: Change<Post>) {
  const sending = afterOthers(id, change.send);
  // Whoever has asked for the change hears of a refusal.
  for (const place of places) place.change(id, { ...change, send: () => sending }).catch(() => {});
  await sending;
}
