import { AttachmentType } from '../contents';
import { IsEnum, IsNumberOrNumberString, IsString, ReadAsNumber } from './rules';

export class AttachmentDto {
  /** Bytes. */
  @IsNumberOrNumberString() @ReadAsNumber() size!: number;

  /** The path that the upload gave back, relative to the file base. */
  @IsString() url!: string;
}

export class AttachmentV2Dto extends AttachmentDto {
  @IsEnum(AttachmentType) type!: AttachmentType;
}
