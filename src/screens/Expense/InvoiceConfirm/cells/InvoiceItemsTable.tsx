import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { StockQuantityInput } from '~/components/controls/StockQuantityInput';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { signedAmount } from '~/screens/Expense/Invoice/shared/invoiceItems';
import { withUnit } from '~/screens/Expense/Invoice/shared/itemColumns';
import type { InvoiceItem } from '~/services/Expense/invoice';
import { newBackgroundColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import type { InvoiceDraft } from '../InvoiceDraft';
import { rule } from './Cell';

const printed: { title: string; key: keyof InvoiceItem; isFigure?: boolean; unit?: string }[] = [
  { title: '货物或应税劳务、服务名称', key: 'name' },
  { title: '规格型号', key: 'specification' },
  { title: '单位', key: 'unitName' },
  { title: '数量', key: 'quantity', isFigure: true },
  { title: '单价', key: 'unitPrice', isFigure: true },
  { title: '金额', key: 'billingAmount', isFigure: true },
  { title: '税率', key: 'taxRate', isFigure: true, unit: '%' },
  { title: '税额', key: 'taxAmount', isFigure: true },
];

/** The goods on the invoice. Each row observes its own line, so typing redraws no other. */
export const InvoiceItemsTable = observer(function InvoiceItemsTable({
  edit,
  draft,
}: {
  edit: boolean;
  draft: InvoiceDraft;
}) {
  const columns = useMemo(
    () =>
      printed.map(
        ({ title, key, isFigure, unit }): TableColumn<InvoiceItem> => ({
          title,
          dataIndex: key,
          width: key === 'name' ? 120 : 110,
          ellipsis: false,
          render(value, _, index) {
            if (!edit) return String(value ?? '') ? withUnit(value, unit) : '--';
            return (
              <StockQuantityInput
                value={value}
                unit={unit}
                multiline={key === 'name'}
                keyboardType={isFigure ? 'numeric' : 'default'}
                onChange={(text) =>
                  // A rate may be words, such as 免税.
                  draft.editInvoiceInfoItem(index, key, isFigure && key !== 'taxRate' ? signedAmount(text) : text)
                }
                accessibilityLabel={`第${index + 1}行${title}`}
              />
            );
          },
        }),
      ),
    [edit, draft],
  );
  const items = draft.invoiceInfo.invoiceDetailsList;
  if (!items?.length) return null;
  return (
    <View style={styles.block}>
      <Text style={styles.heading}>发票明细</Text>
      <DataTable columns={columns} dataSource={items.slice()} rowKey={(_, index) => index} />
    </View>
  );
});

const styles = StyleSheet.create({
  block: { borderBottomWidth: rule.width, borderColor: rule.color },
  heading: { padding: spaces.s, fontSize: fontSizes.body, textAlign: 'center', backgroundColor: newBackgroundColor },
});
