import type { LectureType } from '../contents';
import type { LectureProviderResponseDto, MeetingResponseDto, VodResponseDto } from './contentProviders';
import type { LecturerProfileDto } from './contents';
import type { RoleResponseDto } from './roles';

interface LectureCommon {
  id: number;
  title: string;
  description: string;
  lectureIndex: number;
  lectureType: LectureType;
  lecturerId: number;
  lecturer: LecturerProfileDto;
  courseId: number;
  sectionId: number;
  zoomMeeting?: MeetingResponseDto;
  createdAt: string;
  startedAt?: string | null;
  endedAt?: string | null;
  reservedAt?: string | null;
  deletedAt?: string | null;
  duration?: number | null;
  isVisibleForParticipants: boolean;
}

export interface LectureResponseDto extends LectureCommon {
  expiredAt?: string | null;
  chatCount: number;
  clapCount: number;
  curiousCount: number;
  members: object;
  video?: VodResponseDto;
  isScheduled: boolean;
  isNew: boolean;
  showScoreAfterFinish: boolean;
  isComplete: boolean;
  score: number | null;
  isCreatedByInstituteAdmin: boolean;
}

/** One raised hand of a live lecture. */
export interface LectureHandsDto {
  id: number;
  role: RoleResponseDto;
  user: { displayName: string; pictureUrl: string };
  createdAt: string;
}

export interface LectureDetailResponseDto extends LectureCommon {
  pinnedChat?: object;
  hands: LectureHandsDto[];
  provider?: LectureProviderResponseDto;
}
