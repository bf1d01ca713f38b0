export const APIMetaData = {
  CurrentVersion: 'v3',
  TrustedAPIVersion: '3.0.0',
} as const;
export type APIMetaData = (typeof APIMetaData)[keyof typeof APIMetaData];

export const ResponseMessage = {
  PostNotFoundException: 'No post with given identifier found.',
} as const;
export type ResponseMessage = (typeof ResponseMessage)[keyof typeof ResponseMessage];
