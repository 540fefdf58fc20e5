import type { PageQuery } from '~/framework/PagedListStore';
import type { OrganizationMember } from '~/services/Organization/organization';
import { get, post } from '~/utils/ApiClient';
import type { RectificationDraft, RectifierSelected, SitePicture } from './rectify';

/** One patrol over a site, as its form sends it. */
export interface NewInspection extends RectificationDraft {
  /** 1 all is well, 0 something has to be put right. */
  result: number;
  rectifierSelected: RectifierSelected;
}

/** A patrol as the lists have it. */
export interface PatrolInspection {
  id: string;
  date?: string | null;
  inspector?: string | null;
  /** 0 waits to be put right, 1 is put right, 2 was all right, others are closed. */
  status?: number | null;
  problemDesc?: string | null;
  photos?: readonly SitePicture[] | null;
  rectifierName?: string | null;
  expiryDate?: string | null;
  /** The rectification order that it has led to. */
  sourceId?: string | null;
}

export interface InspectionRecordDetail {
  id?: string;
  photos?: readonly SitePicture[] | null;
  status?: number | null;
  statusText?: string | null;
  inspector?: string | null;
  time?: string | null;
  requiredProcessor?: string | null;
  requiredTime?: string | null;
  /** What was done about it, by whom and when. */
  processCaption?: string | null;
  processPhotos?: readonly SitePicture[] | null;
  processor?: string | null;
  processTime?: string | null;
}

export interface InspectionStatusTab {
  desc?: string | null;
  code: number;
  count?: number | null;
}

/** What the lists can be narrowed by. */
export interface InspectionFilter {
  mineType?: number;
  timeType?: number;
  requiredProcessors?: readonly string[];
  processors?: readonly string[];
  inspectors?: readonly string[];
}

export interface InspectionUser {
  userId: string;
  userName?: string | null;
}

export interface InspectionMeasure {
  processCaption?: string;
  processPhotos?: readonly SitePicture[];
}

type InProject = { projectId?: string };

export const getInspectionTypes = (params: InProject & InspectionFilter & { status?: number }) =>
  post<readonly InspectionStatusTab[] | null>('workflow/app/inspection/status/title/v2', params);
export const getInspectionList = (query: PageQuery) => post('workflow/app/inspection/page/v2', query);
/** The people by whom the list of that status can be narrowed. */
export const getInspectionUsers = (params: InProject & { status?: number }) =>
  post<{ list?: readonly InspectionUser[] | null } | null>('workflow/app/inspection/user/list/v1', params);
export const getInspectionAdd = (inspection: NewInspection) => post('workflow/app/inspection/add/v2', inspection);
/** The signed-in person. */
export const getInspection = () => get<OrganizationMember | null>('/account/user/getCurrent/v1');
export const getInspectionDetail = (params: { id: string }) =>
  get<InspectionRecordDetail | null>('workflow/app/inspection/get/v1', params);
export const getInspectionProcess = (params: InspectionMeasure & { id: string }) =>
  post('workflow/app/inspection/process/v1', params);
