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

/** The host's answer about a right: only the text "true" grants it. */
export interface Right {
  isPermission?: 'true' | 'false';
}

/** What the person chose in the host's own dialog. */
export interface ChosenProject {
  projectId?: string;
  fullName?: string;
  /** Android's name. */
  projectName?: string;
  /** The iPhone's name. */
  name?: string;
}

/** What the camera, the watermark camera or the host tells of a picture or file on the phone. */
export interface LocalFile {
  /** Where an iPhone uploads it from. */
  uri?: string;
  /** Where Android uploads it from. */
  path?: string;
  name?: string;
  lastModified?: unknown;
  /** The same picture without its watermark. */
  originalPath?: string;
  /** What the watermark shows. */
  watermarkData?: object;
}
