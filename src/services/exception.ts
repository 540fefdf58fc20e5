import { post } from '~/utils/ApiClient';

/** When something late has been urged before; without `gmtCreated` it hasn't. */
export interface UrgeRecord {
  outId?: string | null;
  userId?: string | null;
  userName?: string | null;
  userMobile?: string | null;
  gmtCreated?: string | number | null;
  /** 1 once the person was called, or urged in the app. */
  whetherCall?: number | null;
  whetherUrge?: number | null;
  detailName?: string | null;
  affiliatedInfo?: string | null;
}

export interface UrgeLookup {
  /** The late record. */
  outId?: string;
  projectId?: string | null;
  /** A code of the exception kinds. */
  exceptionType: string;
}

export const getUrgeDetail = (lookup: UrgeLookup) => post<UrgeRecord | null>('/office/urge/detail', lookup);
