import { StyleSheet } from 'react-native';
import CostCategoryField from '~/components/form/business/CostCategoryField';
import { FieldRow } from '~/components/form/FieldRow';
import FileUploadField from '~/components/form/fields/FileUploadField';
import { BorderedFrame } from '~/components/layout/Frames';
import { Text } from '~/components/text/Text';
import { type InvoiceRecord, InvoiceStatus } from '~/services/Expense/invoice';
import { dangerColor, normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { toFile } from './accessories';
import { InvoiceChoiceField } from './InvoiceChoiceField';
import { InvoiceItemsView } from './InvoiceItemsView';
import { InvoiceOptionField } from './InvoiceOptionField';
import { InvoicePhotoField } from './InvoicePhotoField';
import { itemColumns } from './itemColumns';
import { costCategoryList, ElectronicOptions, isDebitsList, NatureOptions, TypeOptions } from './options';

/** An invoice of either generation, to be read. */
export default function InvoiceCommitView({ value }: { value?: InvoiceRecord | null }) {
  const invoice = value ?? {};
  const { projectId, costCategory } = invoice;
  const isV1 = invoice.version === 'V1';
  const isRefunded = invoice.status === InvoiceStatus.REFUNDED;

  return (
    <BorderedFrame style={styles.frame}>
      <InvoicePhotoField
        {...cell}
        label="发票照片"
        preview
        value={isV1 ? invoice.accessoryList?.map(toFile) : invoice.invoiceFile}
      />
      <InvoiceChoiceField {...cell} label="发票性质" preview options={NatureOptions} value={invoice.nature} />
      {isV1 && <InvoiceOptionField {...cell} label="是否可抵扣" options={isDebitsList} value={invoice.isDebits} />}
      {isV1 && (
        <InvoiceOptionField {...cell} label="成本分类" options={costCategoryList} value={costCategory || null} />
      )}
      {isV1 && costCategory ? (
        <CostCategoryField
          {...cell}
          noBorder
          label="分类明细"
          editable={false}
          projectId={projectId ?? undefined}
          costCategory={costCategory}
          value={invoice.costCategoryInfo}
        />
      ) : null}
      <Line label="交易方" value={invoice.counterPartyName} />
      {projectId ? <Line label="合同名称" value={invoice.contractName || '无'} /> : null}
      <Line label="纳税人识别号" value={invoice.counterRegisterNum} />
      <Line label="开户银行" value={invoice.counterPartyBank} />
      <Line label="银行账号" value={invoice.counterPartyBankAccount} />
      <InvoiceChoiceField {...cell} label="开票类型" preview options={TypeOptions} value={invoice.type} />
      <InvoiceChoiceField {...cell} label="发票类型" preview options={ElectronicOptions} value={invoice.isElectronic} />
      <Line label="开票日期" value={formatDate(invoice.invoiceDate)} />
      <Line label="入账日期" value={formatDate(invoice.enterDate)} />
      <Line label="发票号码" value={invoice.number} />
      <Line label="发票代码" value={invoice.code} />
      <Line label="金额合计(元)" value={invoice.billingAmount} />
      <Line label="税额合计(元)" value={invoice.taxAmount} tail={isRefunded && '(已退税)'} />
      <Line label="价税合计(元)" value={invoice.billingAmountTax} />
      <InvoiceItemsView {...cell} label="发票明细" columns={itemColumns} value={invoice.invoiceDetailsList} />
      <FileUploadField
        {...cell}
        label="上传附件(如:销货清单)"
        preview
        imageSize={54}
        value={isV1 ? invoice.salesList?.map(toFile) : invoice.files}
      />
      <FieldRow {...cell} noBorder label="备注" inline={false} value={invoice.remarks || '/'} />
    </BorderedFrame>
  );
}

const Line = ({ label, value, tail }: { label: string; value: unknown; tail?: string | false }) => (
  <FieldRow {...cell} label={label}>
    <Text selectable style={styles.value}>
      {String(value ?? '') || '/'}
      {tail && <Text style={styles.tail}>{tail}</Text>}
    </Text>
  </FieldRow>
);

const styles = StyleSheet.create({
  frame: { margin: spaces.edge, backgroundColor: whiteColor },
  text: { fontSize: fontSizes.body, color: normalColor },
  value: { flexShrink: 1, fontSize: fontSizes.body, textAlign: 'right' },
  tail: { fontSize: fontSizes.body, color: dangerColor },
});

const cell = { isTable: true, noBorder: false, labelStyle: styles.text, valueStyle: styles.text };
