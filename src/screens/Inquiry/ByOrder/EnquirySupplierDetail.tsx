import ContactPhoneRow from '~/components/form/fields/ContactPhoneRow';
import InputRow from '~/components/form/fields/InputRow';
import { useLoaded } from '~/components/hooks/useLoaded';
import { GoneView } from '~/components/states/GoneView';
import { LoadState } from '~/components/states/LoadState';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { EnquiryMaterialTable } from '~/screens/Approval/Views/shared/EnquiryMaterialForm';
import { cell, FormPage } from '~/screens/Inquiry/Sheet/shared/FormPage';
import { useStores } from '~/stores/useStores';
import { dangerColor } from '~/theme/colors';
import { BuyerInfoField } from './BuyerInfoField';
import { pricedColumns } from './pricing';

const columns = pricedColumns({ comConfig: { placeholder: '请输入' } });

/** One supplier's pricing sheet as it went through approval. */
export default function EnquirySupplierDetail({ route }: ScreenProps<'EnquirySupplierDetail'>) {
  const { processId, title } = route.params;
  const { enquiryStore } = useStores();
  const loaded = useLoaded(() => enquiryStore.fetchQuoteFixedDetail({ processId }), processId);
  const sheet = loaded.data;

  if (!loaded.isLoaded) return <LoadState loading={loaded.loading} onRefresh={loaded.reload} />;
  if (!sheet) return <GoneView />;
  const { purchaseOrderId } = sheet;

  return (
    <FormPage
      text="查看比价情况"
      disabled={!purchaseOrderId}
      onPress={() => purchaseOrderId && navigate('EnquirySupplierComparisonDetail', { purchaseOrderId, title })}
    >
      <InputRow {...cell} label="供应商" editable={false} textColor={dangerColor} value={sheet.supplierName ?? '-'} />
      <ContactPhoneRow isDetail noBorder value={sheet} />
      <BuyerInfoField {...cell} label="购货商" value={sheet.purchaseInfo} />
      <EnquiryMaterialTable
        label="材料列表"
        value={sheet.itemList}
        columns={columns}
        hasSideBorder={false}
        totalTextColor={dangerColor}
      />
      <InputRow {...cell} label="备注" editable={false} value={sheet.remarks || '-'} />
    </FormPage>
  );
}
