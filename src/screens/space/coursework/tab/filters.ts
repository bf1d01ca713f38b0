import { CategoryColors, SubColor, type IconName } from '../../../../components/QuorvelDesign';
import type { TextKey } from '../../../../i18n';
import type { ContentsFilter } from '../../../../state/ScreenAtom';
import { LectureStatus, LectureType } from '../../../../wire/contents';

/** At most one of the three narrows the list. */
export type Filter = Omit<ContentsFilter, 'sectionId'>;

export const noFilter: Filter = {};

interface Choice {
  name: TextKey;
  icon: IconName;
  filter: Filter;
  /** The ground of its chip, under white letters; pale unless given. */
  color?: string;
}

interface Group {
  title: TextKey;
  choices: readonly Choice[];
}

const attendance: Group = {
  title: 'menu_header_title_attendance_status',
  choices: [{ name: 'word_not_completed', icon: 'ongoing', filter: { inProgress: true } }],
};

const ofAll: readonly Group[] = [
  {
    title: 'menu_header_title_content_type',
    choices: [
      {
        name: 'Word_Zoom_Session',
        icon: 'zoom',
        filter: { type: LectureType.ZoomExternal },
        color: SubColor['sub-blue'],
      },
      { name: 'Word_VOD', icon: 'vod', filter: { type: LectureType.VOD }, color: CategoryColors.greenPurple[400] },
      { name: 'Word_URL', icon: 'link', filter: { type: LectureType.Url }, color: CategoryColors.emeraldGreen[400] },
      { name: 'Word_Quiz', icon: 'quiz', filter: { type: LectureType.Quiz }, color: SubColor['sub-peach'] },
      { name: 'Word_Note', icon: 'note', filter: { type: LectureType.Note }, color: CategoryColors.palePink[300] },
    ],
  },
  {
    title: 'menu_header_title_content_status',
    choices: [
      { name: 'Word_Scheduled', icon: 'clock', filter: { status: LectureStatus.Reserved } },
      { name: 'Word_Ongoing', icon: 'clockOngoing', filter: { status: LectureStatus.OnAir } },
      { name: 'Word_Ended', icon: 'checkCircle', filter: { status: LectureStatus.Ended } },
    ],
  },
];

/** Administrators complete nothing themselves. */
export const filtersFor = (isAdmin: boolean) => (isAdmin ? ofAll : [attendance, ...ofAll]);

export const choiceOf = (filter: Filter) =>
  [attendance, ...ofAll].flatMap(({ choices }) => choices).find((choice) => choice.filter === filter);
