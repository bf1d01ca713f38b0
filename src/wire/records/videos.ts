import { IsBoolean, IsNumber, IsString } from './rules';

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
