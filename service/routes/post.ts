import { type Handler, routes } from '../route';
import { postOf } from '../school/chats';
import { tellOfReaction } from '../school/notices';
import type { Reaction } from '../state';

type OnPost = Handler<'/:id'>;

const react =
  (kind: Reaction): OnPost =>
  ({ state, me, now, ids }) => {
    const reacted = postOf(state, me, ids.id);
    if (reacted.reactions[kind].has(me.id)) return;
    reacted.reactions[kind].add(me.id);
    tellOfReaction(state, reacted, kind, me, now);
  };

const takeBack =
  (kind: Reaction): OnPost =>
  ({ state, me, ids }) =>
    void postOf(state, me, ids.id).reactions[kind].delete(me.id);

export const post = routes({
  'POST /posts/:id/clap': react('clap'),
  'DELETE /posts/:id/clap': takeBack('clap'),
  'POST /posts/:id/curious': react('curious'),
  'DELETE /posts/:id/curious': takeBack('curious'),
  'POST /posts/:id/interest': react('interest'),
  'DELETE /posts/:id/interest': takeBack('interest'),

  'POST /posts/:id/mark-as-read': ({ state, me, ids }) => void postOf(state, me, ids.id).readers.add(me.id),
});
