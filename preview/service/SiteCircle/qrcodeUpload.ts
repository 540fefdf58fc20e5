/*
 * Tracks in memory the status and photos of upload sessions by code, and treats an unknown code as
 * expired.
 */
import { type Endpoints, Refusal } from '../types';

/** The web pages that wait for photos, by their codes. */
const sessions: Record<string, { status: string; photos: unknown[] }> = {
  web1: { status: 'valid', photos: [] },
};

export const qrcodeUpload: Endpoints = {
  'GET /third/file/redis/get/status': ({ redisKey }) => sessions[redisKey]?.status ?? 'expired',
  'POST /third/file/redis/add/status': ({ redisKey, status }) => {
    // An unknown code is ignored here, while adding files to it is refused.
    if (sessions[redisKey]) sessions[redisKey].status = status;
  },
  'POST /third/file/redis/add/file': ({ redisKey, fileUrlList }) => {
    if (!sessions[redisKey]) throw new Refusal('二维码已过期，请刷新网页后重新扫码');
    sessions[redisKey].photos.push(...fileUrlList);
  },
};
