import { brightBlueColor, dangerColor } from '~/theme/colors';

export type StatusConfig = Readonly<Record<number, { text: string; color: string } | undefined>>;

const open = (text: string) => ({ text, color: '#FF7D00' });
const running = (text: string) => ({ text, color: brightBlueColor });
const refused = (text: string) => ({ text, color: dangerColor });
const done = (text: string) => ({ text, color: '#00CD1D' });

const approvalSteps = { 0: open('待发起'), 1: running('审批中'), 2: refused('已拒绝'), 3: done('已通过') };

export const planStatusConfig: StatusConfig = {
  ...approvalSteps,
  4: running('询价中'),
  5: running('采购中'),
  6: refused('已作废'),
  7: done('已采购'),
};

export const procStatusConfig: StatusConfig = {
  ...approvalSteps,
  4: open('待报销/付款'),
  5: running('报销中'),
  6: done('已报销'),
  7: refused('报销已拒绝'),
  8: running('付款中'),
  9: done('已支付'),
  10: refused('申请已拒绝'),
  11: done('已登记'),
};

/** Whether a record's status, a number or its text, is one of these. */
export const isStatus = (status: unknown, ...wanted: number[]) => wanted.map(String).includes(String(status));
