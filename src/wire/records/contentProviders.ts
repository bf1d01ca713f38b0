import type { AutoRecordingType } from '../contents';

export interface LectureProviderResponseDto {
  providerType: string;
}
export type ContentProviderResponseDto = LectureProviderResponseDto;

export interface VodResponseDto extends LectureProviderResponseDto {
  /** Reports of progress name the video by it. */
  id: number;
  /** Members' progress is recorded, and they can't skip forward before they have completed the video. */
  hasUserProgress: boolean;
  /** Members who have not completed the video can't change its speed. */
  isSpeedRestricted: boolean;
  size: number;
  /** Seconds; missing while the video is processed. */
  duration?: number | null;
  name: string;
  /** Its playable files are asked for by it. */
  vimeoId?: number | null;
  /** The address of a video that is only linked; null for one that the service keeps. */
  link: string | null;
  /** The user's own, in percent: 100 means completed. */
  progress: number;
  /** Seconds that the user has reached. */
  maxPlayTime: number;
  thumbnail: string;
}

interface Meeting extends ContentProviderResponseDto {
  id: string;
  hostId: number;
  joinUrl: string;
  /** Only the host may start the meeting by it. */
  startUrl: string;
  password: string;
  isRunning: boolean;
  waitingRoom: boolean;
  joinBeforeHost: boolean;
  muteUponEntry: boolean;
}

export interface MeetingProviderDto extends Meeting {
  autoRecording: AutoRecordingType;
  /** The recording becomes a video content when the meeting ends. */
  autoCreateVod: boolean;
}

export interface MeetingResponseDto extends Meeting {
  autoRecording?: boolean;
}
