import type { ReactNode } from 'react';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import type { MomentContent } from '~/services/SiteCircle/siteCircle';
import { dangerColor, grayTextColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import type { LabelTable } from '~/utils/labels';
import { isEmpty } from '~/utils/objects';

interface BusinessOrigin {
  /** What the publisher did. */
  title: string | ((content: MomentContent) => string);
  status?: { field: string; types: LabelTable };
  columns: TableColumn<MomentContent>[] | ((content: MomentContent) => TableColumn<MomentContent>[]);
  /** The record itself unless it holds several. */
  rows?: (content: MomentContent) => readonly MomentContent[];
}

const textOf = (value: unknown) => (isEmpty(value) ? '' : String(value));
const orSlash = (text: string) => text || '/';

const column = (
  title: string,
  dataIndex: string,
  more?: Partial<TableColumn<MomentContent>>,
): TableColumn<MomentContent> => ({
  title,
  dataIndex,
  width: 110,
  render: (value) => orSlash(textOf(value)),
  ...more,
});
const formatted = (format: 'date' | 'price') => (title: string, dataIndex: string) =>
  column(title, dataIndex, { format, render: undefined });
const date = formatted('date');
const amount = formatted('price');
const drawn = (title: string, key: string, render: (content: MomentContent) => ReactNode) =>
  column(title, key, { render: (_, content) => render(content) });
const withUnit = (title: string, field: string, unit: string) =>
  drawn(title, field, (content) => (isEmpty(content[field]) ? '/' : `${content[field]}${textOf(content[unit])}`));

/** How costs or days were adjusted: red where they went down. */
const adjustment = (title: string, field: string, valueField: string) =>
  drawn(title, field, (content) => {
    const text = textOf(content[`${field}Text`]) + (content[field] === 0 ? '' : textOf(content[valueField]));
    return <Text style={content[field] === -1 && { color: dangerColor }}>{orSlash(text)}</Text>;
  });

const registered = (dateColumn?: TableColumn<MomentContent>) => [
  column('供应商', 'supplierName'),
  ...(dateColumn ? [dateColumn] : []),
  column('材料种类', 'itemTypeNumber'),
  column('材料摘要', 'materialNameJoin'),
];

const hoursWorked = ({ workingHours, periodType, otherUnit, periodTypeText }: MomentContent) =>
  isEmpty(workingHours) ? '/' : `${workingHours}${textOf(periodType === 8 ? otherUnit : periodTypeText)}`;

const machineName = ({ materialName, specification, unit }: MomentContent) =>
  isEmpty(materialName) ? (
    '/'
  ) : (
    <Text>
      {`${materialName}\n`}
      <Text style={{ fontSize: fontSizes.small, color: grayTextColor }}>
        {`规格型号：${orSlash(textOf(specification))} 单位：${orSlash(textOf(unit))}`}
      </Text>
    </Text>
  );

const otherFees = ({ otherFees: fees }: MomentContent) =>
  orSlash(
    Array.isArray(fees)
      ? fees.map(({ remarkName, remarkCost }) => `${textOf(remarkName)}：${textOf(remarkCost)}`).join('\n')
      : '',
  );

const taxRate = ({ taxRate: rate }: MomentContent) => (isEmpty(rate) ? '/' : `${Math.round(Number(rate))}%`);

/** The business records that the service posts, by their origin. */
export const businessOrigins: Readonly<Record<string, BusinessOrigin>> = {
  invoice: {
    title: ({ natureText }) => `发布了${textOf(natureText)}`,
    status: { field: 'auditStatus', types: 'auditStatuses' },
    columns: [
      column('交易方', 'counterPartyName'),
      date('入账时间', 'enterDate'),
      amount('发票总额', 'billingAmountTax'),
      amount('发票税额', 'taxAmount'),
    ],
  },
  contract: {
    title: ({ categoryText }) => textOf(categoryText),
    status: { field: 'effectiveStatus', types: 'contractEffectiveStatuses' },
    columns: [
      column('合同名称', 'contractName'),
      column('交易方', 'partyBUnit'),
      amount('合同额', 'amountTaxIncluded'),
      amount('不含税金额', 'amountTaxFree'),
      drawn('合同税率', 'taxRate', taxRate),
    ],
  },
  contact_list: {
    title: '发布了联系单',
    columns: [
      column('联系单编号', 'contactNo'),
      column('审核状态', 'statusText'),
      date('联系日期', 'contactTime'),
      adjustment('费用调整（元）', 'costAdjust', 'costAdjustAmount'),
      adjustment('工期调整（天）', 'durationAdjust', 'durationAdjustDays'),
    ],
  },
  purchasing_list: {
    title: '发布了采购申请',
    columns: [column('材料种类', 'materialCount'), column('材料摘要', 'materialNames')],
  },
  mechanical_workload: {
    title: '进行了台班登记',
    rows: (content) =>
      Array.isArray(content.mechanicalWorkloads) ? (content.mechanicalWorkloads as MomentContent[]) : [content],
    columns: [
      drawn('品名', 'materialName', machineName),
      column('供应商', 'supplierName'),
      column('登记方式', 'periodTypeText'),
      drawn('登记内容', 'workingHours', hoursWorked),
    ],
  },
  settlement: {
    title: ({ typeText }) => `${textOf(typeText)}结算`,
    columns: [
      column('结算日期', 'settlementDay'),
      column('供应商名称', 'supplierName'),
      amount('本期结算额（元）', 'settlementAmount'),
      amount('本期结算应付额（元）', 'payableAmount'),
    ],
  },
  piecemeal_record: { title: '发布了零星登记', columns: registered() },
  called: { title: '发布了叫料登记', columns: registered() },
  receipt: { title: '发布了收料确认', columns: registered(date('收料日期', 'date')) },
  daily_lease: {
    title: '发布了租赁记录',
    columns: [
      column('品名', 'materialName'),
      withUnit('长度', 'length', 'lengthUnitName'),
      withUnit('重量', 'weight', 'weightUnitName'),
      column('供应商', 'supplierName'),
      column('进场结算', 'settlementInCount'),
      column('出场结算', 'settlementOutCount'),
    ],
  },
  stock: {
    title: ({ sourceName }) => `发布了${textOf(sourceName)}`,
    columns: ({ source }) => [
      column('仓库', 'stockName'),
      column(`${source === 1 ? '入库' : '出库'}类型`, 'typeName'),
      column('入库日期', 'date'),
      column('材料摘要', 'materialNameJoin'),
    ],
  },
  other_fees: {
    title: '发布了其他费用',
    columns: [
      column('工作内容', 'content'),
      column('供应商名称', 'supplierName'),
      column('数量', 'quantity'),
      column('单价', 'price'),
      drawn('其他费用', 'otherFees', otherFees),
      column('合计金额', 'totalPrice'),
    ],
  },
  labor_wages: {
    title: '发布了劳务工资结算记录',
    columns: [
      column('结算月份', 'month'),
      column('供应商名称', 'supplierName'),
      column('班组名称', 'teamName'),
      amount('结算金额', 'settlementWages'),
    ],
  },
};
