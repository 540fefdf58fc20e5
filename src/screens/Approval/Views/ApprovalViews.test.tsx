import { useState } from 'react';
import { View } from 'react-native';
import type { FormFieldSchema, FormValues } from '~/components/form/types';
import * as records from '~/preview/service/data/approvalRecords';
import { businessApprovalIds } from '~/preview/service/data/businessApprovals';
import { approvals, instanceOf } from '~/preview/service/workflow';
import { act, fireEventAsync, openAlone, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { ApprovalFormView } from './shared/ApprovalFormView';
import { ApprovalWarningBanner } from './shared/ApprovalWarningBanner';

const unavailable = '暂时无法显示该审批的明细';

const showForm = (template: FormFieldSchema[], inputData: FormValues) =>
  openAlone(<ApprovalFormView data={{ template, inputData }} processId="wf-test" />);

const showRecord = (type: string, inputData: FormValues) => showForm([{ id: type, type }], inputData);

const showSample = (id: string) =>
  openAlone(<ApprovalFormView data={instanceOf(approvals.find(id)).header} processId={id} />);

/** Every text on the screen, in order, with a bar between them. */
function page() {
  const textsOf = (node: unknown): string[] => {
    if (typeof node === 'string') return [node];
    if (Array.isArray(node)) return node.flatMap(textsOf);
    const { type, children } = (node ?? {}) as { type?: string; children?: unknown };
    const texts = children ? textsOf(children) : [];
    return type === 'Text' ? [texts.join('')] : texts;
  };
  return textsOf(screen.toJSON()).join('|');
}

const expectPage = (text: string) => waitFor(() => expect(page()).toContain(text));

test('suites that have an id alone and the fields of cards are read, too', async () => {
  const inner = { comType: 'suite', id: 's2', children: [{ id: 'days', label: '天数' }] };
  await showForm(
    [
      { comType: 'suite', id: 's1', label: '请假', children: [{ id: 'reason', label: '事由' }, inner] },
      { type: 'card', label: '交接', children: [{ dataKey: 'to', label: '交接人' }, { label: '电话' }] },
      { comType: 'suite', type: 'card', id: 'c', label: '住宿', children: [{ dataKey: 'hotel', label: '酒店' }] },
      {
        type: 'suiteCard',
        id: 'car',
        label: '用车',
        children: [{ id: 'n', dataKey: 'plate', label: '车牌' }, { label: '司机' }],
      },
      { comType: 'suite', type: 'cardArray', id: 'legs', label: '行程', children: [{ id: 'place', label: '地点' }] },
    ],
    {
      s1: { reason: '探亲', s2: { days: 3 } },
      to: '赵敏',
      电话: '13800010002',
      hotel: '望湖',
      car: { plate: '浙A12345', 司机: '老周' },
      legs: [{ place: '宁波' }, { place: '绍兴' }],
    },
  );
  await expectPage('事由|探亲|天数|3');
  await expectPage('交接人|赵敏|电话|13800010002');
  await expectPage('住宿|酒店|望湖|用车|车牌|浙A12345|司机|老周|行程1|地点|宁波|行程2|地点|绍兴');
});

const loseNetwork = () => jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Network request failed'));

describe('the fields of a template', () => {
  const options = [
    { label: '事假', value: 1 },
    { label: '病假', value: 2 },
  ];
  const range = { label1: '开始', label2: '结束', totalTitle: '天数' };

  test.each<[string, FormFieldSchema['comConfig'], unknown, string]>([
    ['singleInput', undefined, 0, '项|0'],
    ['singleInput', undefined, null, '项|'],
    ['anything', undefined, {}, '项|'],
    ['anything', undefined, { name: '记录' }, `项|${unavailable}`],
    ['anything', undefined, [{ name: '记录' }], `项|${unavailable}`],
    ['constructor', undefined, '文字', '项|文字'],
    ['radio', { options }, 2, '项|病假'],
    ['radio', { options }, '2', '项|'],
    ['select', { options }, 2, '项|病假'],
    ['radioButton', { options }, 3, '项|3'],
    ['checkbox', { options }, [2, 1], '项|事假,病假'],
    ['checkbox', { options }, '年假', '项|年假'],
    ['personSelect', undefined, [{ orgName: '赵敏' }, { orgName: '王建军' }], '项|赵敏，王建军'],
    ['personSelect', undefined, [{ userName: '赵敏' }], '项|赵敏'],
    ['personSelect', undefined, '赵敏', '项|'],
    ['selectAddress', undefined, { provinceName: '浙江省', street: '文一西路' }, '项|浙江省文一西路'],
    ['selectProject', undefined, { projectName: '一期' }, '项|一期'],
    ['supplierInput', undefined, { supplierName: '恒固钢材' }, '项|恒固钢材'],
    ['imagePicker', undefined, [{ url: 'a.jpg' }], '项'],
    ['rangePicker', range, { startTime: '1日', endTime: '3日', duration: 3 }, '开始|1日|结束|3日'],
    ['rangePicker', { ...range, isCalculate: true }, { duration: 3 }, '开始||结束||天数|3'],
    ['rangePicker', undefined, { startTime: '1日', endTime: '3日' }, '开始时间|1日|结束时间|3日'],
    ['contractUpload', undefined, [{ contractAccessoryName: '合同.pdf' }], '项|合同.pdf'],
    ['fileUpload', undefined, null, '项'],
  ])('%s with %j shows %j as %s', async (type, comConfig, value, shown) => {
    await showForm(
      [
        { id: 'a', type, label: '项', comConfig },
        { id: 'end', label: '完' },
      ],
      { a: value, end: '' },
    );
    expect(page()).toContain(`${shown}|完`);
  });

  test('keep their order around records, suites and rows, and absent ones take no room', async () => {
    const place = [{ id: 'place', label: '地点' }];
    await showForm(
      [
        { id: 'reason', label: '事由' },
        { id: 'absent', label: '没填' },
        { id: 'anything', type: 'rectification' },
        { dataKey: 'trip', comType: 'suite', label: '出差', comConfig: { hasTitle: true }, children: place },
        { id: 'legs', type: 'cardArray', label: '行程', children: place },
        { id: 'stays', type: 'cardArray', label: '住宿', children: place },
        { id: 'none', type: 'cardArray', label: '空的', children: place },
      ],
      {
        reason: '考察',
        place: '别处',
        trip: { place: '宁波' },
        legs: [{ place: '甲' }, { place: '乙', version: 'V2' }],
        stays: [{}],
        none: [],
      },
    );
    expect(page()).toMatch(
      new RegExp(`事由\\|考察\\|${unavailable}\\|出差\\|地点\\|宁波\\|行程1\\|地点\\|甲\\|行程2\\|地点\\|乙\\|住宿$`),
    );
  });
});

describe('business records', () => {
  test.each([
    ['contract', '1|直接费,材料费,钢材|401,000.00元'],
    ['contract-change', '变更原因|地下车库顶板设计变更'],
    ['contact', '费用调整|增加 36800 元|工期调整|缩短 3 天'],
    ['supplier', '注册资本|5,000.00万元|企业地址|浙江省杭州市余杭区仁和街道东山路88号'],
    ['earnest-fee', '保证金申请方式|银行保函'],
    ['enter-fee', '报名费金额|800.50元|捌佰元伍角'],
    ['plan', '供应商名称(8)|排款金额|326000'],
    ['expense', '发票核销|1,000.50'],
    ['sporadic', '成本分类|直接费,材料费,商品混凝土'],
    ['quote', '总价(元)|123200.00'],
    ['stock', '吴思远的领用出库单'],
    ['stock-rejected', '合计金额：360.00'],
    ['sub-quantity', '劳务班组|防水班组'],
    ['quantity', '本期产值|54,000.00'],
    ['wages', '结算金额|18,160.00'],
    ['point-work', '合计金额|1,340.00'],
    ['fine', '奖罚类型|处罚|金额|500.00'],
    ['injury', '性别|男'],
    ['receipt-sheet', '其他费用合计(元)|500'],
    ['labor-sheet', '产值合计(元)|54000'],
    ['day-work-sheet', '工具损耗(元)|200'],
    ['lease-sheet', '维修费用合计(元)|60'],
    ['pr1', '付款方式|银行转账'],
    ['invoice', '纳税人识别号'],
    ['order2', '采购方式|大宗采购'],
    ['plan2', '材料名称(4)'],
    ['pay2', '塔吊租金付款申请单'],
  ])('the sample %s shows %s', async (id, text) => {
    await showSample(`wf-${id}`);
    await expectPage(text);
  });

  const hollow = (value: unknown): unknown => {
    if (Array.isArray(value)) return value.map(hollow);
    if (typeof value !== 'object' || !value) return value === 'V2' ? value : null;
    return Object.fromEntries(
      Object.entries(value).map(([key, one]) => [key, /^(type|category)$/.test(key) ? one : hollow(one)]),
    );
  };

  test.each(businessApprovalIds)('%s can be read without its values, and without its record', async (id) => {
    const { template, inputData } = approvals.find(id);
    await openAlone(
      <>
        <ApprovalFormView data={{ template, inputData: hollow(inputData) as FormValues }} processId={id} />
        <ApprovalFormView data={{ template }} processId={id} />
      </>,
    );
    await act(async () => {});
    expect(page()).not.toMatch(/undefined|null|NaN|\[object|Invalid Date/);
  });

  test.each([
    ['contractApply', 3860, '超价：60.00|预算价：3,860.00'],
    ['contractApply', 0, '超价：--|预算价：0.00'],
    ['contractChangeApply', 0, '超价：3,920.00|预算价：0.00'],
    ['contractChangeApply', null, '超价：--|预算价：--'],
  ])('%s at a budget price of %s shows %s', async (key, actualPrice, text) => {
    const budgetMaterialList = [{ origin: 1, source: 1, unitPriceTax: 3920, actualPrice }];
    await showRecord(key, { [key]: { category: 2, budgetMaterialList } });
    await expectPage(text);
  });

  test('a lease line lists its extra costs', async () => {
    await showSample('wf-lease-contract');
    await expectPage('10月|468000|28000|查看');
    await tap('查看');
    await expectPage('减扣|2000|春节停工减免');
  });

  test.each([
    ['EXPENSE', { attribute: '1', isDeduction: 1 }, '报销类型|公司|报销金额||报销内容'],
    ['SPORADIC_EXPENSE', { attribute: 2, isDeduction: 0 }, '是否备用金抵扣|否|报销内容'],
    ['SPORADIC_EXPENSE', { attribute: '1' }, '报销类型|公司|报销金额'],
    ['SPORADIC_EXPENSE', { attribute: '2', isDeduction: '1' }, '是否备用金抵扣|是|备用金用途'],
    ['EXPENSE', { attribute: 2, isDeduction: 0, isPettyApply: 1 }, '报销金额||申请备用金额||申请备用金用途||报销内容'],
    [
      'EXPENSE',
      { attribute: '2', isDeduction: '1', costCategory: 2 },
      '是否同时申请备用金|否|成本分类|多分类|报销内容',
    ],
  ])('%s of %j shows %s', async (key, expense, text) => {
    await showRecord(key, { expense });
    await expectPage(text);
  });

  test('a batch warns only of what is above the reconciled amount, in cents', async () => {
    const list = [
      { applyAmount: 0.1, contractPaidAmount: 0.2, accumulateSettlementAmount: 0.3, paymentRatio: 0.256 },
      { applyAmount: 100, accumulateSettlementAmount: 0 },
      { applyAmount: 100, contractPaidAmount: 50, accumulateSettlementAmount: 120 },
    ];
    await showRecord('batchPayApply', { batchAmount: {}, list });
    expect(await screen.findAllByLabelText('超对账金额')).toHaveLength(1);
    await fireEventAsync.press(screen.getAllByText('查看资金详情')[0]);
    await expectPage('支付比例|25.60%');
  });

  test("a payment's history never shows that of the one before", async () => {
    await showSample('wf-confirm');
    await fireEventAsync.press((await screen.findAllByText('查看付款确认历史'))[0]);
    await expectPage('本期未支付|80,000.00元');
    await fireEventAsync.press(screen.getAllByLabelText('关闭')[0]);
    loseNetwork();
    await fireEventAsync.press(screen.getAllByText('查看付款确认历史')[1]);
    await expectPage('加载失败，点击重试');
    expect(page()).not.toContain('本期未支付');
  });

  test('an application shows its own materials or none, never those of the one before', async () => {
    const first = await showSample('wf-apply2');
    await expectPage('可申请:');
    await first.unmountAsync();
    loseNetwork();
    await showSample('wf-apply3');
    await expectPage('加载失败，点击重试');
    expect(page()).not.toContain('材料明细');
  });

  test('a stock document shows its quantities by either of their names', async () => {
    const itemInfoVOList = [{ materialName: '水泥', unitName: '吨', count: 12 }];
    await showRecord('stock', { stock: { opType: 1, itemInfoVOList } });
    await expectPage('12 吨');
  });

  test('contracts fold one by one, and the first starts open', async () => {
    await showSample('wf-reconciliation');
    await expectPage('扣减|锈蚀扣款|500');
    expect(page()).not.toContain('基础清理');
    await tap(/塔吊租赁合同/);
    expect(page()).toMatch(/锈蚀扣款.*基础清理.*多分类/);
  });

  test("a statement's figure opens the sheets behind it", async () => {
    await showSample('wf-statement');
    await tap('本期点工金额');
    await expectPage('钢筋班组、木工班组');
  });

  test('a final statement hides its contracts', async () => {
    await showRecord('settlement', { settlement: { ...records.statement, isFinal: 1 } });
    await expectPage('43,872.00|结算单附件');
  });

  test('a material settlement leads to its summary', async () => {
    await showSample('wf-receipt-sheet');
    await tap('查看材料维度汇总');
    await expectPage('|200|465.5|93100|');
  });

  test('a cash purchase shows the account only when the company pays', async () => {
    const cashProcurement = { supplierName: '顺达', cashBank: '农商银行' };
    await openAlone(
      <View>
        {['1', 1, 2].map((settlementMethod, index) => (
          <ApprovalFormView
            key={index}
            data={{ template: [{ type: 'cashProcurement' }], inputData: { cashProcurement, settlementMethod } }}
          />
        ))}
      </View>,
    );
    await expectPage('个人现金支付');
    expect(page().match(/公司账户支付|农商银行|个人现金支付/g)).toEqual([
      '公司账户支付',
      '农商银行',
      '公司账户支付',
      '农商银行',
      '个人现金支付',
    ]);
  });

  test('a small purchase marks what exceeds the application', async () => {
    const items = [
      { count: 0.3, applyCount: 0.1, procurementPrice: 10.5 },
      { count: 1, applyCount: 1, procurementPrice: 1000 },
    ];
    await showRecord('PIECEMEAL_ORDER', { piecemealApprove: { supplierName: '顺达', items } });
    await expectPage('合计：2种材料；1,010.50元');
    expect(page().match(/超出待采[\d.]*/g)).toEqual(['超出待采0.2']);
  });
});

test('a warning belongs to its record, also when the next lookup fails', async () => {
  let show = (_id: string) => {};
  function Banner() {
    const [id, setId] = useState('ct1');
    show = setId;
    return <ApprovalWarningBanner businessType="contract" businessId={id} />;
  }
  const found = { title: '发现2项异常', success: false, abnormalMsg: ['数量超出预算', '单价偏高'] };
  watchRequests({ businessWarning: found });
  await openAlone(<Banner />);
  await expectPage('异常提示：发现2项异常 存在以下异常：|1、数量超出预算|2、单价偏高');
  loseNetwork();
  await act(async () => show('ct2'));
  expect(page()).not.toContain('异常');
});

test("a template's list of materials has the columns that the template names, without their placeholders", async () => {
  const columns = [
    { label: '数量', dataIndex: 'count' },
    { label: '用途', dataIndex: 'use', comConfig: { placeholder: '请输入' } },
  ];
  await showForm([{ id: 'items', dataKey: 'items', type: 'materialList', comConfig: { columns } }], {
    items: [{ materialName: '钢筋', count: 0 }],
  });
  await expectPage('材料名称(1)');
  expect(['数量', '用途', '钢筋', '0', '请输入'].map((text) => page().split('|').includes(text))).toEqual([
    true,
    true,
    true,
    true,
    false,
  ]);
});
