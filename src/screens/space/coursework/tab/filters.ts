import { CategoryColors, SubColor, type IconName } from '../../../../components/QuorvelDesign';
import type { TextKey } from '../../../../i18n';
import type { ContentsFilter } from '../../../../state/ScreenAtom';
import { LectureStatus, LectureType } from '../../../../wire/contents';
import { kinds } from '../contentFacts';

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

const colors = [
  [LectureType.ZoomExternal, SubColor['sub-blue']],
  [LectureType.VOD, CategoryColors.greenPurple[400]],
  [LectureType.Url, CategoryColors.emeraldGreen[400]],
  [LectureType.Quiz, SubColor['sub-peach']],
  [LectureType.Note, CategoryColors.palePink[300]],
] as const;

const ofAll: readonly Group[] = [
  {
    title: 'menu_header_title_content_type',
    choices: colors.map(([type, color]) => ({ ...kinds[type], filter: { type }, color })),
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
