import { get, post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';

/** "valid", "scaned" once a phone has it open, and anything else when it has expired. */
export const getCodeStatus = (redisKey: string) => get<string | null>('/third/file/redis/get/status', { redisKey });
export const getAddStatus = (params: { redisKey: string; status: 'scaned' }) =>
  post('/third/file/redis/add/status', params);
export const getAddImage = (params: { redisKey: string; fileUrlList: readonly (UploadedFile | string)[] }) =>
  post('/third/file/redis/add/file', params);
