import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import Clock from 'lucide-react-native/icons/clock';
import { StyleSheet, View } from 'react-native';
import type { FieldItem } from '~/components/filter/FilterBar';
import ImagePickerField from '~/components/form/fields/ImagePickerField';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { MaterialNameCell } from '~/screens/Material/shared/MaterialNameCell';
import type { MaterialRow } from '~/services/Material/material';
import { grayColor, successColor, warningColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** What has become of an applied material. */
const purchaseMethodList = [
  { value: 0, label: '待采购', icon: Clock, color: warningColor },
  { value: 1, label: '已零星采购', icon: CircleCheck, color: successColor },
  { value: 2, label: '已叫料', icon: CircleCheck, color: successColor },
  { value: 3, label: '已取消采购', icon: CircleX, color: grayColor },
  { value: 4, label: '老数据', icon: CircleX, color: grayColor },
];

export const nameFilter: FieldItem = { key: 'materialName', label: '材料名称', comType: 'input' };

export const dateFilter = (label: string): FieldItem => ({
  key: 'date',
  label,
  comType: 'date',
  keys: ['startDate', 'endDate'],
});

export const methodFilter: FieldItem = {
  key: 'purchaseMethod',
  label: '状态',
  comType: 'list',
  list: purchaseMethodList,
  labelKey: 'label',
  rowKey: 'value',
  isShowSearchInput: false,
};

type Column = TableColumn<MaterialRow>;

/** The columns that the tables of applied materials share. */
export const lineColumns = {
  category: {
    title: '材料类目',
    dataIndex: 'materialSubjectName',
    width: 76,
    render: (name) => name || '未分类',
  } as Column,
  material: {
    title: '材料/规格',
    width: 140,
    render: (_, row) => <MaterialNameCell data={row} hasTag={false} />,
  } as Column,
  brand: { title: '品牌', dataIndex: 'brand', width: 76 } as Column,
  arrival: { title: '期望进场时间', dataIndex: 'arrivalDate', width: 106 } as Column,
  photos: {
    title: '材料照片',
    dataIndex: 'files',
    width: 80,
    align: 'center',
    render: (files) => <ImagePickerField preview value={files} imageSize={{ width: 44, height: 44 }} />,
  } as Column,
  method: ({ marksWaiting = false } = {}): Column => ({
    title: '状态',
    dataIndex: 'purchaseMethodText',
    width: 108,
    render(text, { purchaseMethod }) {
      const entry = purchaseMethodList.find(({ value }) => String(value) === String(purchaseMethod));
      return text ? (
        <View style={styles.method}>
          {entry && (entry.value > 0 || marksWaiting) && <entry.icon size={14} color={entry.color} />}
          <Text style={styles.text}>{text}</Text>
        </View>
      ) : null;
    },
  }),
};

const styles = StyleSheet.create({
  method: { flexDirection: 'row', alignItems: 'center', gap: spaces.xs },
  text: { fontSize: fontSizes.note },
});
