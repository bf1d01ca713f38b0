import { ApiModule } from '../../../../api';
import { isOutage } from '../../../../api/failures';
import { createSendOnce } from '../../../../services/loading/useSendOnce';
import { StateAtoms, store } from '../../../../state';
import type { LectureType } from '../../../../wire/contents';
import type { ContentDetailDto } from '../../../../wire/records/contentDetails';
import type { contentBody } from './contentBody';

const { Content } = ApiModule;
type Body = Awaited<ReturnType<typeof contentBody>>;

const listedIds = () =>
  new Set(store.get(StateAtoms.SpacesAtom.sections).sections?.flatMap(({ contents }) => contents.map(({ id }) => id)));

export type Creation = ReturnType<typeof creationOf>;

/** Creates a content, and only one: when the answer is lost, the service is asked whether it is there. */
export function creationOf(kind: LectureType, spaceId: number) {
  const { sendOnce } = createSendOnce<ContentDetailDto>();
  const olderIds = listedIds();
  let sent: Body | undefined;

  const post = async (body: Body) => {
    sent = body;
    const creating = Content.POST_create_content({ ...body, lectureType: kind, isInstituteAdmin: false });
    const { data } = await creating.catch((error: unknown) => {
      // What was refused is nowhere to be found.
      if (!isOutage(error)) sent = undefined;
      throw error;
    });
    return data.data.content;
  };
  const findCreated = async () => {
    if (!sent) return null;
    const { title, sectionId } = sent;
    const { data } = await Content.GET_content_list({ type: kind, sectionId, order: 'DESC', take: 100 });
    const userId = store.get(StateAtoms.UserAtom.state)?.id;
    const created = data.contents.find(
      (content) => content.title === title && content.lecturer.id === userId && !olderIds.has(content.id),
    );
    return created ? (await Content.GET_content_detail(spaceId, created.id)).data.data : null;
  };

  return (body: Body) =>
    sendOnce(
      () => post(body),
      async () => {
        const created = await findCreated();
        // Between two presses somebody may have written on.
        if (created && sent !== body) await Content.PATCH_update_content(created.id, body);
        return created;
      },
    );
}
