import { ApiModule } from '../../../../api';
import { sendOnce } from '../../../../services/loading/sendOnce';
import { getDataFromQuill } from '../../../../services/text/richText';
import { StateAtoms, store } from '../../../../state';
import type { LectureType } from '../../../../wire/contents';
import type { ContentDetailDto } from '../../../../wire/records/contentDetails';
import { contentBody } from './contentBody';
import type { Draft } from './draft';

const { Content } = ApiModule;
type Body = Awaited<ReturnType<typeof contentBody>>;

const listedIds = () =>
  new Set(store.get(StateAtoms.SpacesAtom.sections).sections?.flatMap(({ contents }) => contents.map(({ id }) => id)));

const said = ({ description, urls, attachments }: Body | ContentDetailDto) =>
  JSON.stringify([getDataFromQuill(description).plainTexts, urls ?? [], attachments?.map(({ url }) => url) ?? []]);

/** Creates a content, and only one: when the answer is lost, the service is asked whether it is there. */
export async function createContent(kind: LectureType, spaceId: number, draft: Draft) {
  const body = await contentBody(draft, kind);
  const olderIds = listedIds();
  const create = async () => {
    const { data } = await Content.POST_create_content({ ...body, lectureType: kind, isInstituteAdmin: false });
    return data.data.content;
  };
  const findCreated = async () => {
    const { title, sectionId } = body;
    const { data } = await Content.GET_content_list({ type: kind, sectionId, order: 'DESC', take: 100 });
    const userId = store.get(StateAtoms.UserAtom.state)?.id;
    const newest = data.contents.find(
      (content) => content.title === title && content.lecturer.id === userId && !olderIds.has(content.id),
    );
    const created = newest && (await Content.GET_content_detail(spaceId, newest.id)).data.data;
    return created && said(created) === said(body) ? created : null;
  };
  return sendOnce([kind, spaceId, body], create, findCreated);
}
