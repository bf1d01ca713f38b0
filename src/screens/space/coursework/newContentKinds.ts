import type { TextKey } from '../../../i18n';
import { LectureType } from '../../../wire/contents';

export interface Kind {
  contentType: LectureType;
  title: TextKey;
  subTitle: TextKey;
  detailTitle: TextKey;
  details: readonly TextKey[];
}

/** The kinds of a new content. */
export const newKinds: readonly Kind[] = [
  {
    contentType: LectureType.ZoomExternal,
    title: 'F010_010_zoom_session_title',
    subTitle: 'F010_010_zoom_session_description',
    detailTitle: 'F010_010_modal_zoom_session_title',
    details: [
      'F010_010_modal_zoom_session_content_1',
      'F010_010_modal_zoom_session_content_2',
      'F010_010_modal_zoom_session_content_3',
    ],
  },
  {
    contentType: LectureType.Url,
    title: 'Word_URL',
    subTitle: 'F010_010_url_description',
    detailTitle: 'Word_URL',
    details: ['F010_010_modal_url_content_1'],
  },
  {
    contentType: LectureType.Note,
    title: 'Word_Note',
    subTitle: 'F010_010_note_description',
    detailTitle: 'Word_Note',
    details: ['F010_010_modal_note_content_1'],
  },
  {
    contentType: LectureType.VOD,
    title: 'F010_010_vod_title',
    subTitle: 'F010_010_vod_description',
    detailTitle: 'F010_010_modal_vod_title',
    details: ['F010_010_modal_vod_content_1', 'F010_010_modal_vod_content_2', 'F010_010_modal_vod_content_3'],
  },
  {
    contentType: LectureType.Quiz,
    title: 'Word_Quiz',
    subTitle: 'F010_010_quiz_description',
    detailTitle: 'Word_Quiz',
    details: ['F010_010_modal_quiz_content_1'],
  },
];
