import { settings } from '../platform/settings';
import { apiRequest } from './request';

export const Log = {
  /** A server of its own; `record` is the enciphered watch record. */
  POST_video_log: (body: { record: string }) => apiRequest('POST', `${settings.VIDEO_LOG_URL}/video/logs`, body),
};
