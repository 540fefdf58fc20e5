import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { StyleSheet, View } from 'react-native';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import type { ContractMaterialLine } from '~/services/Contract/contract';
import { dangerColor, placeholderTextColor } from '~/theme/colors';
import { CompareNum } from '~/utils/amounts';
import { CellHint, NameCell, textColumn } from './LineTable';
import { isGiven } from './lines';

type Column = TableColumn<ContractMaterialLine>;

export function materialColumnsOf(materialType: number, canEdit: boolean): Column[] {
  const box = (value: unknown) => (
    <Text numberOfLines={2} style={[styles.text, canEdit && styles.box, !isGiven(value) && styles.placeholder]}>
      {isGiven(value) ? String(value) : canEdit ? '请输入' : '-'}
    </Text>
  );
  const toFill = (title: string, key: string): Column => ({ ...textColumn(title, key, 125), render: box });
  const name = (title: string): Column => ({
    title,
    dataIndex: 'materialName',
    width: 150,
    fixed: true,
    render: (_, line) => <NameCell line={line} />,
  });
  const remark = textColumn('备注', 'remark', 125);
  if (materialType !== 1)
    return [name('材料类目'), toFill('数量', 'quantity'), toFill('合计价格', 'totalPriceTax'), remark];

  const price: Column['render'] = (unitPrice, { actualPrice }) => (
    <>
      {box(unitPrice)}
      {actualPrice ? <CellHint text={`预算采购价: ${actualPrice}`} /> : null}
      {Boolean(actualPrice) && (CompareNum(unitPrice, actualPrice) ?? 0) > 0 && (
        <View style={styles.corner} accessibilityLabel="超出预算采购价">
          <CircleAlert size={14} color={dangerColor} />
        </View>
      )}
    </>
  );
  return [
    name('材料名称'),
    textColumn('规格型号', 'specification', 93),
    textColumn('单位', 'unit', 93),
    toFill('品牌', 'brand'),
    toFill('数量', 'quantity'),
    { ...toFill('单价', 'unitPriceTax'), render: price },
    textColumn('合计价格', 'totalPriceTax', 125),
    remark,
  ];
}

const styles = StyleSheet.create({
  text: { alignSelf: 'stretch', fontSize: 14, textAlign: 'center' },
  box: { padding: 5, borderWidth: 1, borderRadius: 4, borderColor: '#DDE1E8' },
  placeholder: { color: placeholderTextColor },
  corner: { position: 'absolute', top: 2, right: 2 },
});
