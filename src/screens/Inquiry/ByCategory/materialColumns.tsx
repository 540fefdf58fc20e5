import { StyleSheet, View } from 'react-native';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import type { InquiryMaterial } from '~/services/Inquiry/categoryInquiry';
import { noteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

type Column = TableColumn<InquiryMaterial>;

export const nameColumn: Column = {
  title: '材料名称',
  flex: 3,
  render: (_, { name, specificationType, unit }) => (
    <View style={styles.cell}>
      <Text style={styles.name}>{name}</Text>
      <Text style={styles.note}>{[specificationType, unit].filter(Boolean).join('/')}</Text>
    </View>
  ),
};

export const quantityColumn: Column = { title: '数量', dataIndex: 'inquiryConsumption', width: 68, align: 'center' };

export const remarkColumn: Column = { title: '备注', dataIndex: 'remarks', flex: 2 };

const styles = StyleSheet.create({
  cell: { alignSelf: 'stretch', paddingVertical: spaces.xs },
  name: { fontSize: 14 },
  note: { fontSize: fontSizes.small, color: noteColor },
});
