import { post } from '~/utils/ApiClient';
import type { PermittedProject } from './countdown';

/** A photo taken with the watermark camera. */
export interface WatermarkPhoto {
  /** By which it's shared and deleted. */
  key: string;
  url?: string | null;
  thumbnail?: string | null;
  /** Who took it. */
  orgName?: string | null;
  avatar?: string | null;
  formatDate?: string | null;
  /** Whether the person took it himself, which an absent value means as well. */
  self?: boolean | null;
}

export interface PhotoDayGroup {
  date: string;
  count?: number | null;
  images?: readonly WatermarkPhoto[] | null;
}

/** What is left out limits nothing. */
export interface AlbumFilters {
  /** "my" for the person's own photos. */
  watermarkType?: string;
  projectId?: string;
  userId?: string;
  /** One day, or the first and the last of several. */
  gmtCreate?: string | { startTime?: string; endTime?: string };
}

interface PhotoPerson {
  id: string;
  userId?: string | null;
  avatar?: string | null;
  orgName?: string | null;
  count?: number | null;
}

export interface UserPhotoTotal extends PhotoPerson {
  positions?: readonly string[] | null;
}

export interface HourCount {
  time: string;
  count?: number | null;
}

export interface UserPhotoHours extends PhotoPerson {
  timeCounts?: readonly HourCount[] | null;
}

export interface PhotoCategory {
  id: string;
  title?: string | null;
  count?: number | null;
  watermarkType?: string | null;
}

const businessType = 'MOMENT';

export const getResourceList = (query: object) =>
  post<{ records?: readonly PhotoDayGroup[] | null; nextDay?: string | null; allCount?: number | null } | null>(
    '/third/business/resource/query',
    { businessType, ...query },
  );
export const getResourceStatistical = (filters: AlbumFilters) =>
  post<{ users?: readonly UserPhotoTotal[] | null } | null>('/third/business/resource/statistical/total', {
    businessType,
    filters,
  });
export const getResourceStatisticalTimeWindow = (filters: AlbumFilters) =>
  post<{ users?: readonly UserPhotoHours[] | null } | null>('/third/business/resource/statistical/timeWindow', {
    businessType,
    filters,
  });
export const getStatisticalCategory = () =>
  post<readonly PhotoCategory[] | null>('/third/business/resource/statistical/category', { businessType });
/** Answers with the name of a web page that shows these photos. */
export const shareResource = (imageKeys: readonly string[]) =>
  post<{ token?: string } | null>('/third/business/resource/share', { businessType, filters: {}, imageKeys });
export const deleteResource = (imageKey: string) => post('/third/business/resource/delete', { businessType, imageKey });
export const shareQueryFromToken = (query: object) => post('/third/business/resource/queryFromToken', query);

/** The projects of a company in which the person has a right. */
export const getProjectListAuth = (params: { companyId?: string; code: string }) =>
  post<readonly PermittedProject[] | null>('/organization/department/user/listProjectByCodeUserId/v1', params);
