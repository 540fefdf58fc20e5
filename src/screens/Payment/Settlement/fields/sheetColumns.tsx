import { StyleSheet } from 'react-native';
import ImagePickerField from '~/components/form/fields/ImagePickerField';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { MaterialNameCell, type MaterialNameCellProps } from '~/screens/Material/shared/MaterialNameCell';
import type { SettledOrder } from '~/services/Payment/settlement';
import { dangerColor } from '~/theme/colors';
import { slashDate } from './frames';

/** A column as a type's field list describes it; what it says of a table's column holds. */
export interface SheetColumn extends TableColumn {
  label: string;
  /** "numeric", "imagePicker" or "selectDate"; any other is text. */
  type?: string;
  unit?: string;
}

export const toSheetColumn = ({ label, type, unit, ...own }: SheetColumn): TableColumn => ({
  title: label,
  width: 80,
  align: type === 'numeric' ? 'flex-end' : undefined,
  render: (value, row) => {
    if (!value) return '/';
    if (type === 'imagePicker') return <ImagePickerField preview value={asFiles(value)} imageSize={{ width: 40 }} />;
    if (type === 'selectDate') return slashDate(value);
    if (type !== 'numeric') return value;
    const isOver = own.dataIndex === 'applyCount' && row.surplusCount && Number(value) > row.surplusCount;
    return (
      <Text style={[styles.number, isOver && styles.over]}>{`${value}${unit || row.unitName || row.unit || ''}`}</Text>
    );
  },
  ...own,
});

/** Pictures come as addresses or as records. */
export const asFiles = (pictures: SettledOrder['deliverImages']) =>
  (pictures ?? [])
    .filter(Boolean)
    .map((picture) => (typeof picture === 'string' ? { name: picture, url: picture } : picture));

export type MaterialTags = Pick<MaterialNameCellProps, 'hasTag' | 'hasPlanTag' | 'hasUnplannedTag' | 'hasEnquiryTag'>;

export const materialColumn = (title: string, more?: TableColumn, tags?: MaterialTags): TableColumn => ({
  title,
  dataIndex: 'materialName',
  width: 130,
  align: 'flex-start',
  render: (_, row) => <MaterialNameCell data={row} {...tags} />,
  ...more,
});

export const priceColumns = (width: number): TableColumn[] => [
  { title: '单价(元)', dataIndex: 'price', width, format: 'price' },
  { title: '小计(元)', dataIndex: 'totalPrice', width, format: 'price' },
];

const styles = StyleSheet.create({
  number: { fontSize: 14, textAlign: 'right' },
  over: { color: dangerColor },
});
