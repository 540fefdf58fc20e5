import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AttachmentList } from '~/components/media/AttachmentList';
import { toFile } from '~/screens/Expense/Invoice/shared/accessories';
import { spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { Cell, rule } from './cells/Cell';
import { InvoiceDateCell } from './cells/InvoiceDateCell';
import { InvoiceItemsTable } from './cells/InvoiceItemsTable';
import { InvoicePhotoCell } from './cells/InvoicePhotoCell';
import { Input, Remark, type SheetProps, Tags, tags } from './rows/bound';
import { Category } from './rows/Category';
import { InvoiceNumber } from './rows/InvoiceNumber';
import { Party } from './rows/Party';

const natures = tags(['进项发票', 1], ['销项发票', 2]);
const kinds = tags(['普通发票', 2], ['专用发票', 1]);
const payments = tags(['已收款', 1], ['未收款', 0]);
const yesNo = tags(['是', 1], ['否', 0]);

/** An invoice as a table with rules, as it is printed. */
export const InvoiceSheet = observer(function InvoiceSheet(sheet: SheetProps) {
  const { draft, edit } = sheet;
  const { invoiceInfo } = draft;
  return (
    <View style={styles.sheet}>
      <Tags
        {...sheet}
        name="nature"
        title="发票性质"
        tags={natures}
        onRefresh={(nature) => nature !== invoiceInfo.nature && draft.reSetInvoiceNature()}
      />
      <Party key={draft.partyKey} {...sheet} />
      <Tags {...sheet} name="type" title="发票种类" tags={kinds} />
      <Tags {...sheet} name="isElectronic" title="电子发票" tags={yesNo} />
      <Tags {...sheet} name="isDebits" title="是否可抵扣" tags={yesNo} />
      <Tags {...sheet} name="isPayment" title="是否已收款" tags={payments} />
      <InvoiceDateCell
        edit={edit}
        title="开票日期"
        value={formatDate(invoiceInfo.invoiceDate)?.toString()}
        onChange={(date) => draft.change('invoiceDate', date)}
      />
      <InvoiceNumber {...sheet} />
      <Input {...sheet} name="code" title="发票代码" keyboardType="numeric" />
      <Input {...sheet} name="billingAmount" title="金额合计" isPrice />
      <Input {...sheet} name="taxAmount" title="税额合计" isPrice />
      <Input {...sheet} name="billingAmountTax" title="价税合计" isPrice />
      <Category {...sheet} />
      <InvoiceItemsTable edit={edit} draft={draft} />
      <InvoicePhotoCell
        edit={edit}
        title="销货清单"
        values={draft.photoList}
        onChange={(photoList) => draft.set({ photoList })}
      />
      {draft.otherFiles.length > 0 && (
        <Cell title="其他附件">
          <AttachmentList list={draft.otherFiles.map(toFile)} style={styles.files} />
        </Cell>
      )}
      <Remark {...sheet} />
    </View>
  );
});

const styles = StyleSheet.create({
  files: { paddingTop: spaces.s, paddingBottom: spaces.s },
  sheet: { margin: spaces.edge, borderWidth: rule.width, borderBottomWidth: 0, borderColor: rule.color },
});
