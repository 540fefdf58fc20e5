import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StockQuantityInput } from '~/components/controls/StockQuantityInput';
import { TwoButtonBar } from '~/components/controls/TwoButtonBar';
import { CostCategoryPickerRow } from '~/components/form/business/CostCategoryPickerRow';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useRunning } from '~/components/hooks/useRunning';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { closeScreen, onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { CostCategoryLine } from '~/services/Expense/invoice';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { clearNoNumDot } from '~/utils/amounts';
import { confirm, Toast } from '~/utils/feedback';
import { balanced, finishedLines, firstLines, withRest } from './split';

/** Splits an invoice over cost categories. The last line always holds what is left. */
export default function InvoiceCategoryDetail({ navigation, route }: ScreenProps<'InvoiceCategoryDetail'>) {
  const { selectCategoryList, costTotle, categoryList, callback } = route.params;
  const [lines, setLines] = useState(() => firstLines(selectCategoryList, costTotle));
  const [, run] = useRunning();
  const last = lines.length - 1;

  useHeaderButton(
    '清空',
    () => confirm('确认全部删除么', undefined, { isDanger: true }).then(() => setLines(withRest([], costTotle))),
    {
      color: whiteColor,
    },
  );

  const noteChange = useUnsavedWork();

  const change = (index: number, line: CostCategoryLine) => {
    noteChange();
    const changed = lines.map((one, at) => (at === index ? line : one));
    setLines((index === last ? withRest : balanced)(changed, costTotle));
  };
  const remove = async (line: CostCategoryLine) => {
    await confirm('确认删除当前行么', undefined, { isDanger: true });
    noteChange();
    setLines((now) =>
      balanced(
        now.filter((one) => one !== line),
        costTotle,
      ),
    );
  };
  const finish = () => {
    const finished = finishedLines(lines);
    if (!finished) return Toast.show('请完善成本分类和发票金额');
    callback?.(finished);
    closeScreen(route.key);
  };

  const columns: TableColumn<CostCategoryLine>[] = [
    {
      title: '成本分类',
      flex: 5,
      render: (_, line, index) => (
        <CostCategoryPickerRow
          data={line}
          categoryList={categoryList}
          hideClose={index === last}
          onChange={(changed) => change(index, changed)}
          onDelete={() => run(() => remove(line))}
        />
      ),
    },
    {
      title: '发票金额',
      width: 155,
      render: (_, line, index) => (
        <StockQuantityInput
          value={line.amount}
          keyboardType="numeric"
          unit="元"
          disabled={index === last}
          itemStyle={index === last && styles.rest}
          onChange={(text) => change(index, { ...line, amount: clearNoNumDot(text) })}
          accessibilityLabel={`第${index + 1}行金额`}
        />
      ),
    },
  ];

  return (
    <View style={styles.page}>
      <FormScrollView contentContainerStyle={styles.content}>
        <DataTable hasSideBorder columns={columns} dataSource={lines} rowKey={(_, index) => index} scrollX={false} />
      </FormScrollView>
      <TwoButtonBar onLeft={() => onBack(navigation)} onRight={finish} rightProps={{ style: styles.confirm }} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  content: { padding: spaces.edge },
  rest: { backgroundColor: '#D4D5DA' },
  confirm: { flex: 2, marginHorizontal: spaces.s, borderRadius: 8 },
});
