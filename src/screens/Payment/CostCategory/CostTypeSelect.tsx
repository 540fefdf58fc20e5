import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { StockQuantityInput } from '~/components/controls/StockQuantityInput';
import { CostCategoryPickerRow } from '~/components/form/business/CostCategoryPickerRow';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { CostCategoryLine } from '~/services/Expense/invoice';
import { dangerColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { clearNoNumDot } from '~/utils/amounts';
import { confirm, Toast } from '~/utils/feedback';
import { checkSplit, getUnallocated } from './split';

const emptyLine: CostCategoryLine = { amount: '' };

/** Splits an amount over several cost categories. */
export default function CostTypeSelect({ route }: ScreenProps<'CostTypeSelect'>) {
  const { params } = route;
  const { selectCategoryList, categoryList, costTotal = 0, amountName = '合同金额', callBack } = params;
  const hasAmount = params.hasAmount === 1;
  const [lines, setLines] = useState(selectCategoryList);
  const unallocated = getUnallocated(costTotal, lines);

  useHeaderButton('清空', () =>
    confirm('确定清空全部输入吗？', undefined, { isDanger: true }).then(() => setLines([emptyLine])),
  );

  const noteChange = useUnsavedWork();

  const change = (index: number, line: CostCategoryLine) => {
    noteChange();
    setLines(lines.map((one, at) => (at === index ? line : one)));
  };
  const categorize = (index: number, line: CostCategoryLine) => {
    noteChange();
    const changed = lines.map((one, at) => (at === index ? line : one));
    setLines(index === lines.length - 1 ? [...changed, emptyLine] : changed);
  };
  const remove = (line: CostCategoryLine) =>
    confirm('确认删除当前行么', undefined, { isDanger: true }).then(
      () => setLines((all) => all.filter((one) => one !== line)),
      ignore,
    );

  const finish = () => {
    const { lines: split, message } = checkSplit(lines, { total: costTotal, hasAmount, amountName });
    if (message) {
      Toast.show(message);
      return;
    }
    callBack(split);
    closeScreen(route.key);
  };

  const category: TableColumn<CostCategoryLine> = {
    title: '成本分类',
    flex: 1,
    style: styles.cell,
    render: (_, line, index) => (
      <CostCategoryPickerRow
        data={line}
        categoryList={categoryList}
        onChange={(changed) => categorize(index, changed)}
        onDelete={() => remove(line)}
        hideClose={index === lines.length - 1}
      />
    ),
  };
  const amount: TableColumn<CostCategoryLine> = {
    title: () => (
      <View>
        <Text style={styles.title}>{`${amountName}(${costTotal}元)`}</Text>
        <Text style={[styles.title, unallocated !== 0 && styles.open]}>{`未分配金额(${unallocated}元)`}</Text>
      </View>
    ),
    flex: 1,
    render: (_, line, index) => (
      <StockQuantityInput
        value={line.amount}
        onChange={(text) => change(index, { ...line, amount: clearNoNumDot(text) })}
        keyboardType="numeric"
        unit="元"
        accessibilityLabel={`第${index + 1}行金额`}
      />
    ),
  };

  return (
    <View style={styles.page}>
      <FormScrollView style={styles.list} contentContainerStyle={styles.content}>
        <DataTable
          columns={hasAmount ? [category, amount] : [category]}
          dataSource={lines}
          rowKey={(_, index) => index}
          scrollX={false}
        />
      </FormScrollView>
      <FooterButton text="确认" onPress={finish} />
    </View>
  );
}

/** The person thought better of it. */
const ignore = () => {};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  list: { flex: 1 },
  content: { padding: spaces.edge },
  cell: { paddingVertical: 2 },
  title: { fontSize: fontSizes.note, fontWeight: '500' },
  open: { color: dangerColor },
});
