import type { FilterGroup } from '~/services/Approval/approval';
import { get, post } from '~/utils/ApiClient';

type Text = string | null;

export interface DirectoryWorker {
  workerId: string;
  headPhoto?: Text;
  name?: Text;
  teamName?: Text;
  phone?: Text;
}

type Texts<Name extends string> = { [Field in Name]?: Text };

export type WorkerCredential = Texts<
  'name' | 'opTypeText' | 'credentialNo' | 'issuingOffice' | 'effectiveBeginDate' | 'effectiveEndDate'
> & { credentialUrls?: readonly Text[] | null };
export type WorkerFootprint = Texts<'projectName' | 'teamName' | 'approachDate' | 'departureDate'>;
export type WorkerTraining = Texts<'projectName' | 'dateStr' | 'typeText'>;

export interface WorkerHours {
  yesterdayDuration?: number | Text;
  monthAvgDuration?: number | Text;
  avgDuration?: number | Text;
}

export interface DirectoryWorkerDetail {
  teamId?: Text;
  baseId?: Text;
  /** The misspelt name is the service's own; `idCardPhoto` is a JPEG in base64. */
  baseInfo?: Texts<
    | 'idCardPhoto'
    | 'name'
    | 'genderText'
    | 'nation'
    | 'birthday'
    | 'idCard'
    | 'address'
    | 'lssuingOffice'
    | 'effectiveBeginDate'
    | 'effectiveEndDate'
  > | null;
  approachInfo?:
    | (Texts<
        | 'headPhoto'
        | 'teamName'
        | 'phone'
        | 'workerCategoryText'
        | 'attributeName'
        | 'approachTime'
        | 'departureTime'
        | 'unitName'
      > & { isForman?: boolean | null })
    | null;
  attendanceInfo?: WorkerHours | null;
  credentialList?: readonly WorkerCredential[] | null;
  footList?: readonly WorkerFootprint[] | null;
  activityList?: readonly WorkerTraining[] | null;
}

export const fetchWorkerList = (projectId?: string) =>
  get<{ list?: readonly DirectoryWorker[] | null } | null>('/worker/app/roster/list/v1', { projectId });
export const fetchWorkerDetail = (workerId: string) =>
  get<DirectoryWorkerDetail | null>('/worker/app/roster/detail/v1', { workerId });

export interface ManagerEntry {
  id: string;
  avatar?: Text;
  positionName?: Text;
  userName?: Text;
  phone?: Text;
}

export interface ManagerSection {
  title?: Text;
  data?: readonly ManagerEntry[] | null;
}

export const newLaunchManagerFliterList = (projectId?: string) =>
  get<readonly FilterGroup[] | null>('organization/app/project/units/typeByProject/v1', { projectId });
/** `unitsType` "-1" asks for the managers of every unit. */
export const fetchManagerRosterDetail = (body: { projectId?: string; unitsType: string }) =>
  post<readonly ManagerSection[] | null>('organization/app/project/units/usersByType/v1', body);
