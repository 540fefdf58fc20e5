import {
  actionsOf,
  faultOfBasics,
  faultOfConfirmation,
  flagged,
  fromOrder,
  newSheet,
  type Sheet,
  withAmount,
} from './sheetRules';

const recorded = { fromType: 'alreadyReceive' } as const;

test.each<[Partial<Parameters<typeof actionsOf>[0]>, string[]]>([
  [{}, ['register', 'confirm']],
  [{ fromType: 'waitingReceive', status: 1, mayConfirm: false }, ['register']],
  [{ maySave: false }, ['confirm']],
  [{ maySave: false, mayConfirm: false }, []],
  [{ fromType: 'detail', status: 1 }, []],
  [{ ...recorded, status: 1 }, ['cancel', 'confirmRecorded']],
  [{ ...recorded, status: 1, mayConfirm: false }, ['cancel']],
  [{ ...recorded, status: 2, isSettled: true }, []],
  [{ ...recorded, status: 2, mayConfirm: false }, ['cancel', 'edit']],
  [{ ...recorded, status: 2, mayConfirm: false, isEdit: true }, ['saveChanges']],
  [{ ...recorded, status: 3 }, []],
])('the footer of %j offers %j', (situation, actions) => {
  const usual = { fromType: undefined, maySave: true, mayConfirm: true, isSettled: false, isEdit: false };
  expect(actionsOf({ ...usual, ...situation })).toEqual(actions);
});

const photos = [{ name: 'a.jpg', url: 'a' }];
const complete: Sheet = {
  supplierName: '恒固',
  signerId: 'u1',
  deliverWatermarkImages: photos,
  approachImages: photos,
  itemInfoList: [{ receiptCount: '2.' }],
};
const costing = (...receiptCostRemarkList: object[]) => ({ receiptRemark: { receiptCostRemarkList } });

test.each<[Sheet, string | undefined]>([
  [{}, undefined],
  [{ supplierName: '', deliverWatermarkImages: [] }, '请选择供应商'],
  [{ deliverWatermarkImages: [], approachImages: [] }, '请选择送货单照片'],
  [{ approachImages: [], itemInfoList: [] }, '请选择车辆进场照'],
  [{ itemInfoList: [], signerId: '' }, '请至少添加一种材料'],
  [{ signerId: '', itemInfoList: [{}] }, '请选择收料人'],
  [{ itemInfoList: [{ receiptCount: '' }, {}] }, '必须填写材料数量'],
  [{ itemInfoList: [{ receiptCount: '' }], ...costing({}) }, '材料数量不合法'],
  [costing({ remarkName: '吊车' }, { remarkCost: '1' }), '额外费用名称不能为空'],
  [costing({ remarkName: '吊车', remarkCost: '-1' }, { remarkName: '卸车' }), '额外费用金额不能为空'],
  [costing({ remarkName: '吊车', remarkCost: '-1' }), '额外费用金额不合法'],
])('confirming with %j says %s', (change, problem) => {
  const sheet = { ...complete, ...change };
  expect(faultOfBasics(sheet, undefined) ?? faultOfConfirmation(sheet, { needTotalImage: true })).toBe(problem);
});

test('a recorded sheet needs no delivery note, which can no longer be added', () => {
  expect(faultOfBasics({ supplierName: '恒固' }, 'alreadyReceive')).toBeUndefined();
});

test.each<[Sheet, string]>([
  [{ itemInfoList: [{ receiptCount: '1', price: 5 }] }, '5.00'],
  [{ itemInfoList: [{ receiptCount: '1000', price: '1.005' }] }, '1005.00'],
  [
    {
      itemInfoList: [
        { receiptCount: 2, price: '10.5' },
        { receiptCount: 3, price: '面议' },
      ],
      thirdAmount: { totalPrice: 100 },
      ...costing({ remarkCost: '5' }, { remarkCost: '若干' }),
    },
    '26.00',
  ],
])('the amount of %j is %s', (change, amount) => {
  expect(withAmount({ isCalculate: true }, change).deliverOrderAmount).toBe(amount);
});

test('photos alone are a quality problem; flags without content go', () => {
  expect(flagged({ qualityImages: photos })).toMatchObject({ isHaveQuality: true, qualityImages: photos });
  expect(flagged({ isHaveCost: true, isHaveQuality: true, remark: '已核对' })).toEqual({
    isHaveCost: false,
    receiptCostRemarkList: [],
    isHaveQuality: false,
    qualityRemark: '',
    qualityImages: [],
    remark: '已核对',
  });
});

test('what an order leaves empty is taken from the new sheet', () => {
  const blank = { ...newSheet('陈国强', 'u1'), projectId: 'p1' };
  const order = { id: 'o1', signTime: null, signer: null, signerId: null, projectId: null, imageList: null };
  expect(fromOrder(blank, { ...order, supplierName: '恒固' })).toMatchObject({
    ...blank,
    receiptType: 2,
    supplierName: '恒固',
    calledOrderId: 'o1',
    imageList: [],
  });
});
