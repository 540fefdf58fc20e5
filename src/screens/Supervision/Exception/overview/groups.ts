import { LaunchType } from '~/screens/Supervision/shared/exceptionKinds';
import type { ProjectExceptions } from '~/services/Supervision/exception';

type Group = [title: string, list: keyof ProjectExceptions];

const MATERIAL: Group = ['材料异常', 'purchaseListVO'];
const CONTRACT: Group = ['合同异常', 'contractListVO'];
const PAYMENT: Group = ['支付异常', 'inOutListVO'];
const QUALITY: Group = ['质量与安全异常', 'qualityListVO'];
const OTHER: Group = ['其他异常', 'otherListVO'];

const single: Record<string, Group> = {
  [LaunchType.CLYC]: MATERIAL,
  [LaunchType.HTYC]: CONTRACT,
  [LaunchType.ZFYC]: PAYMENT,
  [LaunchType.ZLYAQYC]: QUALITY,
};

/** The groups that a project's overview shows; reminders (`isEliminate` 2) know only three. */
export function groupsOf(excType: string = LaunchType.YCQD, isEliminate = 1): Group[] {
  if (excType !== LaunchType.YCQD) return single[excType] ? [single[excType]] : [];
  return isEliminate === 2 ? [MATERIAL, CONTRACT, PAYMENT] : [MATERIAL, CONTRACT, PAYMENT, QUALITY, OTHER];
}
