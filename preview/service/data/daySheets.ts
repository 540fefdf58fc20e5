import type { DailyLeaseSheet, MachineRegisterSheet, OtherFeeSheet } from '~/services/Machinery/machinery';
import { collection } from '../collection';
import { daysAgo } from './dates';
import { leaseMachines } from './machines';
import { me } from './people';
import { picture } from './pictures';

const lessors = [
  { supplierId: 's5', supplierName: '杭州宏力机械租赁有限公司' },
  { supplierId: 's6', supplierName: '绍兴大通塔吊租赁有限公司' },
];
const days = [1, 1, 2, 3, 5, 9];
const sheet = (prefix: string, i: number) => ({
  id: `${prefix}${i + 1}`,
  projectId: 'p1',
  jobDate: daysAgo(days[i]),
  status: 1,
  creatorName: me.userName,
  isReconciled: days[i] > 4,
  ...lessors[i % 2],
});
const towing = [{ remarkName: '拖车', remarkPrice: '300', remarkCost: '300' }];

export const machineSheets = collection<MachineRegisterSheet & { id: string }>(
  days.map((_, i) => {
    const machine = leaseMachines[i % 3];
    const isTimed = i % 3 < 2;
    const workingHours = isTimed ? 4.5 : 1;
    const period = isTimed && {
      start: '07:00',
      end: '11:30',
      startImageUrl: picture('开机', '#5B7FA6'),
      startStatus: Number(i === 0),
    };
    return {
      ...sheet('ms', i),
      isAbnormal: Number(i === 0),
      otherFees: i ? [] : towing,
      mechanicalWorkloads: [
        {
          ...machine,
          periodType: isTimed ? 1 : 5,
          workingHours,
          totalPrice: workingHours * machine.unitPriceTax,
          content: '基坑土方开挖',
          schedules: [{ id: `period${i}`, workingHours, ...period }],
        },
      ],
    };
  }),
  { name: '登记单', prefix: 'ms' },
);

export const dailyLeaseSheets = collection<DailyLeaseSheet & { id: string }>(
  days.map((day, i) => ({
    ...leaseMachines[i % 5],
    ...sheet('dl', i),
    recordDate: daysAgo(day),
    type: 1,
    price: leaseMachines[i % 5].unitPriceTax,
    lengthUnitName: '米',
    weightUnitName: '吨',
    todayInCount: '2',
    settlementInCount: '2.000',
  })),
  { name: '登记单', prefix: 'dl' },
);

export const otherFeeSheets = collection<OtherFeeSheet & { id: string }>(
  ['塔吊顶升加节', '施工电梯检测', '场内转运'].map((content, i) => ({
    ...sheet('of', i),
    content,
    usageTimeStart: daysAgo(4),
    usageTimeEnd: daysAgo(2),
    quantity: '2',
    price: '800',
    otherFees: towing,
    totalPrice: 1900,
    feeFile: [picture('凭证', '#7A8699')],
  })),
  { name: '登记单', prefix: 'of' },
);
