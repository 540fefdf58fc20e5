import { processColor } from 'react-native';
import { statusBarBlueColor } from '~/theme/colors';
import { parseRecord } from '~/utils/links';
import { hostModule } from './host';
import { isAndroid } from './platform';
import type { AppInfo, BankCard, CompanyInfo, IdCard, Position, ProjectInfo } from './records';

/** Leaves the module: the host closes its view. */
export const exit = () => hostModule('NavigationModule')?.exit?.();

export const getProjectInfo = () => readRecord<ProjectInfo>('getProjectInfo');

/** A host may give the name as `companyName`. */
export async function getCompanyInfo() {
  const company = await readRecord<CompanyInfo>('getCompanyInfo');
  return { ...company, name: company.name || company.companyName };
}

/** Milliseconds after which a host that says nothing counts as having nothing: forms wait for its answer. */
const PATIENCE = 3000;

/** Android hands records over as JSON text. */
function readRecord<T extends object>(method: 'getProjectInfo' | 'getCompanyInfo'): Promise<Partial<T>> {
  const read = hostModule('StorageModule')?.[method];
  return new Promise((resolve) => {
    if (!read) return resolve({});
    const waiting = setTimeout(() => resolve({}), PATIENCE);
    read((answer) => {
      clearTimeout(waiting);
      resolve(parseRecord<T>(answer));
    });
  });
}

export const setCompanyInfo = ({ id, name, tenantId }: CompanyInfo) =>
  hostModule('StorageModule')?.setCompanyInfo?.({ id, name, tenantId });

export function setProjectInfo(project: ProjectInfo) {
  hostModule('StorageModule')?.setProjectInfo?.({
    ...project,
    managementType: -1,
    projectLeader: '',
    leaderPhone: '',
    fullName: project.fullName || '',
    positionIdNames: project.positionIdNames && [...project.positionIdNames],
  });
}

/** What a method of the host answers, or an empty record where the host lacks it. */
async function ask<T extends object>(question: (() => Promise<unknown>) | undefined): Promise<Partial<T>> {
  return ((await question?.()) ?? {}) as Partial<T>;
}

export const getAppInfo = () => ask<AppInfo>(hostModule('StorageModule')?.getAppInfo);
export const getCurrentLocation = () => ask<Position>(hostModule('StorageModule')?.getCurrentLocation);
export const identityIdCard = () => ask<IdCard>(hostModule('IdentityModule')?.identityIdCard);
export const identityBankCard = () => ask<BankCard>(hostModule('IdentityModule')?.identityBankCard);

function setStatusBarColor(color: string) {
  if (isAndroid()) hostModule('StatusBarManager')?.setColor?.(processColor(color), true);
}

export const makeAndroidStatusBarDark = () => setStatusBarColor(statusBarBlueColor);
