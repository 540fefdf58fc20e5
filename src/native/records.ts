/** Records that the host keeps and hands over. */

export interface ProjectInfo {
  id?: string;
  name?: string;
  projectId?: string;
  projectName?: string;
  fullName?: string;
  tenantId?: string;
  type?: number;
  managementType?: number;
  projectLeader?: string;
  leaderPhone?: string;
  positionIdNames?: readonly string[];
  address?: string;
}

export interface CompanyInfo {
  id?: string;
  name?: string;
  companyName?: string;
  tenantId?: string;
}

/** "PROJECT" works inside the current project, "COMPANY" company-wide. */
export type Identity = 'PROJECT' | 'COMPANY' | '';

export interface AppInfo {
  identity: Identity;
  workType: string;
  username: string;
  userId: string;
  orgName: string;
  phone: string;
  htmlHost: string;
}

/** What the host starts the module with. */
export interface InitParams {
  projectId: string;
  projectName: string;
  companyId: string;
  companyName: string;
  identity: Identity;
  username: string;
  phone: string;
  orgName: string;
  htmlHost: string;
  workType: string;
}

export interface Position {
  latitude: number;
  longitude: number;
  [field: string]: unknown;
}

export interface IdCard {
  id: string;
  name: string;
}

export interface BankCard {
  card: string;
}
