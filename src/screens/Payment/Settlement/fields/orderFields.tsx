import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import PictureUploadField from '~/components/form/fields/PictureUploadField';
import { AccentSectionHeader } from '~/components/layout/AccentSectionHeader';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { SettledOrder } from '~/services/Payment/settlement';
import { noteColor } from '~/theme/colors';
import type { DateValue } from '~/utils/date';
import { FigureRow, NoRows, type OrdersFieldProps, OrderTitle, SheetTable, slashDate, totalOf } from './frames';
import { SettlementTextField } from './rowFields';
import {
  asFiles,
  type MaterialTags,
  materialColumn,
  priceColumns,
  type SheetColumn,
  toSheetColumn,
} from './sheetColumns';

interface TotalProps {
  totalKeys?: readonly string[];
  totalTitle?: string;
}

interface ReceiptsFieldProps extends OrdersFieldProps, TotalProps, MaterialTags {
  columns?: readonly SheetColumn[];
  fixed?: boolean;
  materialTitle?: string;
  hasTotal?: boolean;
}

/** The receipt orders, each with its materials and photos. */
export function SettlementReceiptsField({
  value,
  columns = [],
  fixed = true,
  hasSideBorder = false,
  totalKeys = ['totalPrice'],
  materialTitle = '材料/规格',
  hasTotal = true,
  totalTitle = '材料合计',
  totalStyle,
  hasTag = true,
  hasPlanTag,
  hasUnplannedTag,
  hasEnquiryTag,
}: ReceiptsFieldProps) {
  if (!value?.length) return <NoRows />;
  const table = [
    materialColumn(
      materialTitle,
      { fixed, width: fixed ? 106 : undefined },
      { hasTag, hasPlanTag, hasUnplannedTag, hasEnquiryTag },
    ),
    ...columns.map(toSheetColumn),
  ];
  return (
    <>
      {value.map((order, index) => (
        <Fragment key={index}>
          <OrderTitle
            position={`${order.label ?? ''}${index + 1}.`}
            name={`${order.name ?? ''}收料单`}
            date={order.signTime}
            onPress={() => navigate('MaterialReceiveDetail', { receiptOrderId: order.id })}
          />
          <SheetTable columns={table} dataSource={order.itemList} hasSideBorder={hasSideBorder} />
          <PictureUploadField
            label="收料照片"
            isTable
            noBorder={false}
            preview
            imageSize={54}
            value={asFiles(order.deliverImages)}
          />
        </Fragment>
      ))}
      {hasTotal && <FigureRow title={totalTitle} figure={totalOf(value, totalKeys)} style={totalStyle} />}
    </>
  );
}

const workRows = [
  ['工作内容', 'content'],
  ['完成工程量', 'receiptCount'],
  ['单位', 'unit'],
  ['单价(元)', 'price'],
  ['产值(元)', 'totalPrice'],
  ['备注', 'remark'],
];

interface OutputValueFieldProps extends OrdersFieldProps, TotalProps {
  startDateKey?: keyof SettledOrder;
  endDateKey?: keyof SettledOrder;
}

/** The sheets in which completed work was registered. */
export function SettlementOutputValueField({
  value,
  startDateKey = 'startDate',
  endDateKey = 'endDate',
  totalKeys = ['totalPrice'],
  totalTitle = '产值合计',
  totalStyle,
}: OutputValueFieldProps) {
  if (!value?.length) return <NoRows />;
  return (
    <>
      {value.map((sheet, index) => (
        <Fragment key={index}>
          <View style={styles.block}>
            <Text style={styles.title}>{`${index + 1}.${sheet.name ?? ''}${sheet.quantityTypeText ?? ''}登记单`}</Text>
            <Text style={styles.period}>
              {`(${slashDate(sheet[startDateKey] as DateValue)}~${slashDate(sheet[endDateKey] as DateValue)})`}
            </Text>
          </View>
          {sheet.itemList?.map((item, at) => (
            <Fragment key={at}>
              <Text style={[styles.block, styles.title]}>{`工程量明细${at + 1}`}</Text>
              {workRows.map(([label, key]) => (
                <SettlementTextField key={key} label={label} value={item[key] as string} />
              ))}
            </Fragment>
          ))}
        </Fragment>
      ))}
      <FigureRow title={totalTitle} figure={totalOf(value, totalKeys)} style={totalStyle} />
    </>
  );
}

const together = (...parts: unknown[]) => parts.map((part) => part ?? '').join('');

const leaseName = materialColumn('租赁物名称', { fixed: true });

const rentColumns: TableColumn[] = [
  leaseName,
  { title: '租赁数量', dataIndex: 'reducedCount', width: 90 },
  {
    title: '换算单位',
    dataIndex: 'reducedUnitValue',
    width: 90,
    render: (value, row) => together(value, row.chargeUnit, '/', row.unit),
  },
  { title: '计价数量', dataIndex: 'receiptCount', width: 90, render: (value, row) => together(value, row.chargeUnit) },
  {
    title: '起(含)~止(含)',
    dataIndex: 'startDate',
    width: 100,
    render: (start, row) => together(start, '~\n', row.endDate),
  },
  { title: '天数', dataIndex: 'days', width: 50 },
  ...priceColumns(90),
];

const repairColumns: TableColumn[] = [
  leaseName,
  { title: '维修内容', dataIndex: 'repairName', width: 90 },
  { title: '维修数量', dataIndex: 'receiptCount', width: 70 },
  ...priceColumns(90),
];

const REPAIRS = 5;

/** Rents and repairs of leased material. */
export function SettlementLeaseRentField({ value, hasSideBorder = false, totalStyle }: OrdersFieldProps) {
  if (!value?.length) return <NoRows />;
  return value.map(({ type, itemList, totalPrice }, index) => (
    <Fragment key={index}>
      <AccentSectionHeader label={type === REPAIRS ? '维修费用明细' : '租赁物租金明细'} isBottomBorder={false} />
      <SheetTable
        columns={type === REPAIRS ? repairColumns : rentColumns}
        dataSource={itemList}
        hasSideBorder={hasSideBorder}
      />
      <FigureRow title={type === REPAIRS ? '维修费用合计' : '租金合计'} figure={totalPrice} style={totalStyle} />
    </Fragment>
  ));
}

/** The lines of all documents in one table. */
export const SettlementContentDetailsField = ({
  value,
  columns = [],
  hasSideBorder = false,
}: OrdersFieldProps & { columns?: readonly SheetColumn[] }) => (
  <>
    <AccentSectionHeader label="内容明细" isBottomBorder={false} />
    {value?.length ? (
      <SheetTable
        columns={columns.map(toSheetColumn)}
        dataSource={value.flatMap((group) => group.itemList ?? [])}
        hasSideBorder={hasSideBorder}
      />
    ) : (
      <NoRows />
    )}
  </>
);

const styles = StyleSheet.create({
  block: { paddingHorizontal: 12, paddingTop: 12 },
  title: { fontSize: 16, fontWeight: 'bold' },
  period: { marginTop: 2, fontSize: 13, color: noteColor },
});
