import { Language } from '../accounts';
import { VideoProgressViewStatus } from '../contents';
import type { NumericText } from './common';
import { IsBoolean, IsEnum, IsNumber, IsNumberString, IsOptional, IsString } from './rules';

/** A video by the id that its host gave it. */
export class VideoCreateDto {
  @IsNumber() vimeoId!: number;
  @IsBoolean() hasUserProgress!: boolean;
  @IsBoolean() isSpeedRestricted!: boolean;
  @IsString() name!: string;
}

/** A video by the service's own id. */
export class VideoV2CreateDto {
  @IsNumber() videoId!: number;
}

/** What the host of a video knows of it. */
export interface VimeoFilesDto {
  /** The renditions, such as "1080p". */
  files: { height?: number; rendition: string; link: string }[];
}

export class VideoProgressQueryDto {
  @IsOptional() @IsNumberString() take?: NumericText;
  @IsOptional() @IsNumberString() skip?: NumericText;
  @IsEnum(Language) language!: Language;
  @IsEnum(VideoProgressViewStatus) status!: VideoProgressViewStatus;
}

export class VideoLogCreateDto {
  @IsString() data!: string;
}

export class VimeoUploadDto {
  @IsString() name!: string;
  @IsNumber() size!: number;
  @IsOptional() @IsNumber() instituteId?: number;
}

export interface VimeoUploadResponseDto {
  /** Takes the file. */
  uploadLink: string;
  videoId: number;
  vimeoId: number;
}

export class VimeoTokenCreateDto {
  @IsString() value!: string;
}
