import { atom } from 'jotai';
import { useEffect, useEffectEvent } from 'react';

import type { PostResponseCommon } from '../../wire/records/posts';
import { createLimit } from '../files/createLimit';
import type { Change } from '../loading/source';
import type { Source } from '../loading/useSource';
import { atPlaces } from '../writing/writing';

type Post = PostResponseCommon;
/** Null for one that is gone. */
type Alter = (post: Post) => Post | null;

/** The post that was written last on this phone: the lists ask for it at once. */
export const newestPost = atom<Post | null>(null);

interface Place {
  change: (id: number, change: Change<Post>) => Promise<void>;
  amend: (id: number, alter: Alter) => void;
}
const places = new Set<Place>();

/** For whatever shows posts: what becomes of one elsewhere is drawn here too. `within` finds it in the data. */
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

/** Draws what the service has said of a post wherever it shows. */
export const amendPost = (id: number, alter: Alter) => places.forEach((place) => place.amend(id, alter));

const turns = atPlaces(() => createLimit(1));
/** Two changes of one post go out one after the other: each begins with what the one before has made of it. */
export const afterOthers = <Answer>(id: number, send: () => Promise<Answer>) => turns(`post ${id}`)(send);

/** Shows a change at once wherever the post shows, and sends it. Refused, it is gone again. */
export async function changePost(id: number, change: Change<Post>) {
  const sending = afterOthers(id, change.send);
  // Whoever has asked for the change hears of a refusal.
  for (const place of places) place.change(id, { ...change, send: () => sending }).catch(() => {});
  await sending;
}
