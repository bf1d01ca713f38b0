import type { AuthorProfile } from './authors';

/** The Zoom host accounts connected to a space. */
export interface CourseIntegrationsResponseDto {
  /** Absent while the user has connected none. */
  myData?: { email: string; createdAt: string; isLicensed: boolean } | null;
  others?: ZoomHostAccount[] | null;
}

export type ZoomHostAccount = Omit<AuthorProfile, 'role'>;
