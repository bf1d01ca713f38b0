import { ApiModule } from '../../../../api';
import type { SendOnce } from '../../../../services/loading/useSendOnce';
import { StateAtoms, store } from '../../../../state';
import type { LectureType } from '../../../../wire/contents';
import type { ContentDetailDto } from '../../../../wire/records/contentDetails';
import type { contentBody } from './contentBody';

const { Content } = ApiModule;
type Body = Awaited<ReturnType<typeof contentBody>>;

const listedIds = () =>
  new Set(store.get(StateAtoms.SpacesAtom.sections).sections?.flatMap(({ contents }) => contents.map(({ id }) => id)));

/** Creates a content, and only one: when the answer is lost, the service is asked whether it is there. */
export function createContent(kind: LectureType, spaceId: number, body: Body, sendOnce: SendOnce<ContentDetailDto>) {
  const olderIds = listedIds();
  const create = async () => {
    const { data } = await Content.POST_create_content({ ...body, lectureType: kind, isInstituteAdmin: false });
    return data.data.content;
  };
  const findCreated = async () => {
    const { title, sectionId } = body;
    const { data } = await Content.GET_content_list({ type: kind, sectionId, order: 'DESC', take: 100 });
    const userId = store.get(StateAtoms.UserAtom.state)?.id;
    const created = data.contents.find(
      (content) => content.title === title && content.lecturer.id === userId && !olderIds.has(content.id),
    );
    return created ? (await Content.GET_content_detail(spaceId, created.id)).data.data : null;
  };
  return sendOnce(create, findCreated, JSON.stringify(body), async (created) => {
    // Between two presses somebody has written on.
    await Content.PATCH_update_content(created.id, body);
    return created;
  });
}
