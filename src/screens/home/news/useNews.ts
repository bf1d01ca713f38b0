import { ApiModule } from '../../../api';
import { withNext } from '../../../services/loading/usePages';
import { useBackgroundSource } from '../../../services/loading/useSource';
import { StateAtoms, useAtomValue } from '../../../state';
import type { CursorPage } from '../../../wire/records/answers';
import type { NewsfeedItem } from '../../../wire/records/postAnswers';

/** Known by its post, so that a card that has not changed is not drawn again. */
export type News = NewsfeedItem & { id: number };

async function pageOf(instituteId: number, cursor?: string | number): Promise<CursorPage<News>> {
  const { list, meta } = (await ApiModule.Space.GET_posts_newsfeeds(instituteId, { cursor })).data.data;
  return { meta, list: list.map((item) => ({ ...item, id: item.post.id })) };
}

/** The posts of all spaces of the chosen organisation. Loaded again, they reach as far down as before. */
export function useNews() {
  const choice = useAtomValue(StateAtoms.InstitutesAtom.selectedInstituteAtom);
  const instituteId = choice?.selectedInstitute.id;
  const news = useBackgroundSource<CursorPage<News>>({
    of: instituteId ? [instituteId] : null,
    anew: choice,
    load: async (_, reach) => {
      let { list, meta } = await pageOf(instituteId ?? 0);
      for (let left = reach; left > 0 && meta.nextCursor; left--) {
        const next = await pageOf(instituteId ?? 0, meta.nextCursor);
        list = withNext(list, next.list);
        meta = next.meta;
      }
      return { list, meta };
    },
  });
  const more = async () => {
    const cursor = news.data?.meta.nextCursor;
    if (!instituteId || !cursor) return;
    await news.more(async () => {
      const { list, meta } = await pageOf(instituteId, cursor);
      return (shown) => ({ meta, list: withNext(shown.list, list) });
    });
  };
  return { ...news, more };
}
