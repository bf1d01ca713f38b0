import { routes } from '../route';
import { memberOf, spaceOf } from '../school/members';

/** Spaces: "course" is the service's word for them. */
export const course = routes({
  'PATCH /courses/:id/visit': ({ state, me, now, ids }) => {
    memberOf(spaceOf(state, ids.id), me).visitedAt = now;
  },
});
