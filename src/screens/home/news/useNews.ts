import { useMemo } from 'react';

import { ApiModule } from '../../../api';
import { inRow, useBackgroundPages } from '../../../services/loading/usePages';
import { newestPost, useShownPosts } from '../../../services/posts/shownPosts';
import { StateAtoms, useAtomValue } from '../../../state';
import type { NewsfeedItem } from '../../../wire/records/postAnswers';

/** Known by its post, so that a card that has not changed is not drawn again. */
export type News = NewsfeedItem & { id: number };

/** The posts of all spaces of the chosen organisation. */
export function useNews() {
  const choice = useAtomValue(StateAtoms.InstitutesAtom.selectedInstituteAtom);
  const newest = useAtomValue(newestPost);
  const spaces = useAtomValue(StateAtoms.SpacesAtom.state);
  /** Whoever leaves one reads nothing of it any more. */
  const mine = spaces?.map(({ id }) => id).join();
  const instituteId = choice?.selectedInstitute.id ?? 0;
  const news = useBackgroundPages<News>({
    of: choice && [instituteId],
    anew: useMemo(() => ({ choice, newest, mine }), [choice, newest, mine]),
    load: async (cursor) => {
      const { list, meta } = (await ApiModule.Space.GET_posts_newsfeeds(instituteId, { cursor })).data.data;
      return { meta, list: list.map((item) => ({ ...item, id: item.post.id })) };
    },
  });
  useShownPosts(news, (id, alter) =>
    inRow(id, (row) => {
      const post = alter(row.post);
      return post && { ...row, post };
    }),
  );
  return news;
}
