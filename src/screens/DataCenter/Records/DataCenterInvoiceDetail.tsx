/*
 * Shows a single invoice read-only. The id from the route goes to the store's loader, and
 * LoadState decides between its waiting or failed state, a gone record and the content. Only when
 * there is data does the inner component lay out the rows, so it can take the invoice as present.
 * Text fields go to RecordRow as they are and sums pass through amountText first, which leaves the
 * "--" for missing values to those two.
 */
import BuildingIcon from 'lucide-react-native/icons/building-2';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { SectionGap } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { ContractInvoice } from '~/services/DataCenter/projectData';
import { useStores } from '~/stores/useStores';
import { grayTextColor, linkColor, primaryColor, whiteColor } from '~/theme/colors';
import { findLabel } from '~/utils/labels';
import { amountText, RecordRow } from './RecordRow';

/** One invoice, with its contract and its photos. */
export default function DataCenterInvoiceDetail({ route }: ScreenProps<'DataCenterInvoiceDetail'>) {
  const { id } = route.params;
  const { dataCenterStore } = useStores();
  // The id is handed over twice: the closure uses it to fetch, and the second argument tells the
  // hook which record the result belongs to.
  const { data, loading, reload } = useLoaded(() => dataCenterStore.fetchInvoiceDetail(id), id);
  // The content is a function, so the invoice is built when LoadState calls it; the check on data
  // inside also narrows the type for the compiler.
  return (
    <View style={styles.page}>
      <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
        {() => data && <Invoice invoice={data} />}
      </LoadState>
    </View>
  );
}

/**
 * An empty remark is passed as a single space, which is truthy, so RecordRow leaves that row blank
 * where other empty fields read "--". An attachment without a URL still gets its caption but no
 * image. Remote images bring no size of their own to the layout, hence the fixed height in the
 * styles.
 */
function Invoice({ invoice }: { invoice: ContractInvoice }) {
  // Taken out as a constant so that the check for a contract still holds inside the press handler.
  // Without an id the handler is undefined and RecordRow disables the press.
  const { contractId } = invoice;
  return (
    <ScrollView>
      <Row style={styles.party}>
        <BuildingIcon size={20} color={primaryColor} />
        <Text style={styles.name}>{invoice.counterPartyName || '--'}</Text>
      </Row>
      <SectionGap />
      <RecordRow
        label="主合同"
        value={invoice.contractName}
        valueStyle={styles.link}
        onPress={contractId ? () => push('ContractDetail', { id: contractId }) : undefined}
      />
      <RecordRow label="发票性质" value={invoice.natureText} />
      <RecordRow label="开票类型" value={invoice.typeText} />
      <RecordRow label="发票类型" value={findLabel('invoiceTypes', invoice.category)?.label} />
      <RecordRow label="分类" value={invoice.classification} />
      <RecordRow label="备注" value={invoice.remarks || ' '} />
      <RecordRow label="登记人" value={invoice.creatorName} />
      <RecordRow label="登记日期" value={invoice.gmtCreate} />
      <SectionGap />
      <RecordRow label="开票日期" value={invoice.invoiceDate} />
      <RecordRow label="发票号码" value={invoice.number} />
      <RecordRow label="发票代码" value={invoice.code} />
      <RecordRow label="价税合计" value={amountText(invoice.billingAmountTax)} />
      <RecordRow label="金额" value={amountText(invoice.billingAmount)} />
      <RecordRow label="税额" value={amountText(invoice.taxAmount)} />
      {invoice.accessoryList?.map(({ contractAccessoryRealUrl: uri }, i) => (
        <View key={i}>
          <Text style={styles.caption}>发票原件</Text>
          {uri ? <Image source={{ uri }} style={styles.picture} resizeMode="contain" /> : null}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  party: { alignItems: 'center', justifyContent: 'center', gap: 8, padding: 16 },
  name: { flexShrink: 1, fontSize: 17, fontWeight: 'bold' },
  link: { color: linkColor },
  caption: { padding: 16, paddingBottom: 8, color: grayTextColor },
  picture: { width: '100%', height: 180 },
});
