import { LecturePresence, ViewProgressStatus } from '../contents';
import { PolicyValue } from '../limits';
import type { AuthorProfile } from './authors';
import { PaginationQueryDto } from './common';
import type { RoleDto } from './roles';
import { IsEnum, IsNotEmpty, IsNumber, IsOptional, Length, Max, Min, ReadAsNumber } from './rules';

export class LectureProgressCreateDto {
  /** Seconds from the start of the video. */
  @IsNumber() time!: number;
  @IsNumber() videoId!: number;
}

export class LectureProgressQueryDto extends PaginationQueryDto {
  @IsOptional() @IsEnum(ViewProgressStatus) status?: ViewProgressStatus;
  @IsOptional() @IsNotEmpty() @Length(0, PolicyValue.COMMON_SEARCH_MAX_LENGTH) search?: string;
}

/** The user's own progress. */
export interface LectureProgressDto {
  /** Percent: 100 means completed. */
  progress: number;
  /** Seconds that the user has reached. */
  maxPlayTime: number;
  completedAt?: string | null;
}

export interface MemberProgressDto {
  user?: Pick<AuthorProfile, 'id' | 'displayName' | 'pictureUrl'> | null;
  role?: RoleDto | null;
  progress: number;
  completedAt?: string | null;
  isDeletedUser: boolean;
}

export interface MembersProgressDto {
  data: MemberProgressDto[];
  /** A missing number counts as 0. */
  count: { finished?: number; not_yet_started?: number; in_progress?: number };
}

export class LectureEvaluationCreateDto {
  @IsNumber() @Min(1) @Max(5) satisfactionScore!: number;
  @IsOptional() @Length(0, 250) opinion?: string;
}

export type LectureParticipantProfile = Pick<AuthorProfile, 'id' | 'email' | 'displayName' | 'pictureUrl'>;

export class LectureParticipantQueryDto {
  @IsOptional() @ReadAsNumber() take?: number;
  @IsOptional() @ReadAsNumber() skip?: number;
  @IsOptional() @IsEnum(LecturePresence) presence?: LecturePresence;
}
