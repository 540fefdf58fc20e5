import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import Clock from 'lucide-react-native/icons/clock';
import Undo2 from 'lucide-react-native/icons/undo-2';
import { dangerColor, grayColor, primaryColor, successColor } from '~/theme/colors';

const inProgress = { icon: Clock, color: primaryColor };
const passed = { icon: CircleCheck, color: successColor };
const rejected = { icon: CircleX, color: dangerColor };
const revoked = { icon: Undo2, color: grayColor };

const entry = (status: number, text: string, look: typeof inProgress) => ({ status, text, ...look });

export type StatusTable = Readonly<Record<string, ReturnType<typeof entry>>>;

export const ApproveStatusEnums = {
  Processing: entry(0, '审批中', inProgress),
  Success: entry(1, '已通过', passed),
  Failed: entry(2, '已拒绝', rejected),
  Canceled: entry(3, '已撤销', revoked),
};

export const CallMaterialListStatusEnums = {
  Processing: entry(0, '审批中', inProgress),
  UnReceived: entry(1, '待收料', inProgress),
  Received: entry(2, '已收料', passed),
  Failed: entry(3, '未通过', rejected),
};

export const CallMaterialDetailsStatusEnums = {
  ...CallMaterialListStatusEnums,
  UnReceived: entry(1, '未送料', inProgress),
  Received: entry(2, '已收料', inProgress),
};

/** Of a call order inside its approval. */
export const CallMaterialMergeStatusEnums = {
  ...CallMaterialListStatusEnums,
  UnReceived: entry(1, '未送料', inProgress),
  Failed: entry(3, '已拒绝', rejected),
  Canceled: entry(4, '已撤销', revoked),
};

/** Of the statuses' texts in lists. */
export const listStatusColors: Readonly<Record<number, string>> = {
  0: '#EF8839FF',
  1: '#EF8839FF',
  2: '#33C669FF',
  3: '#666666FF',
};

export const findEnumsByStatus = (status: unknown, table: StatusTable | null | undefined) =>
  Object.values(table ?? {}).find((one) => one.status === status);

/** The order's own status, unless it has ended with its approval. */
export function getCallMaterialStatus(approvalStatus: unknown, callStatus: unknown) {
  if (callStatus === 0 || callStatus === 1 || callStatus === 2) return callStatus;
  if (approvalStatus === ApproveStatusEnums.Failed.status) return CallMaterialMergeStatusEnums.Failed.status;
  if (approvalStatus === ApproveStatusEnums.Canceled.status) return CallMaterialMergeStatusEnums.Canceled.status;
  return undefined;
}
