/** The Zoom host accounts connected to a space. */
export interface CourseIntegrationsResponseDto {
  /** Absent while the user has connected none. */
  myData?: { email: string; createdAt: string; isLicensed: boolean } | null;
  others?: ZoomHostAccount[] | null;
}

export interface ZoomHostAccount {
  id: number;
  email: string;
  displayName: string;
  pictureUrl: string;
  isInactiveUser: boolean;
  isDeletedUser: boolean;
}
