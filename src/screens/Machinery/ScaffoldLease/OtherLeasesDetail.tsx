import { ScrollView, StyleSheet, View } from 'react-native';
import { ActionBar } from '~/components/controls/ActionBar';
import DetailRow from '~/components/form/fields/DetailRow';
import PictureUploadField from '~/components/form/fields/PictureUploadField';
import { useLoaded } from '~/components/hooks/useLoaded';
import { BorderedFrame } from '~/components/layout/Frames';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { closeScreen, push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ExtraFeesRow } from '~/screens/Receiving/shared/ExtraFeesRow';
import type { ScaffoldLeaseDoc } from '~/services/Machinery/lease';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { confirm, Toast } from '~/utils/feedback';
import { kindOf, TypeConfig } from './kinds';
import { LeaseItemsTable } from './LeaseItemsTable';

/** A scaffold document, from where it is changed or deleted. */
export default function OtherLeasesDetail({ route }: ScreenProps<'OtherLeasesDetail'>) {
  const { id, onRefresh, noEditButton } = route.params;
  const { leasesStore } = useStores();
  const { data, loading, reload } = useLoaded(() => leasesStore.fetchLeasesDetail({ id }), id);

  const edit = () =>
    push('ScaffoldLeaseForm', {
      id,
      onRefresh: () => {
        reload();
        onRefresh?.();
      },
    });
  const remove = async () => {
    await confirm('确定删除该单据吗？', undefined, { isDanger: true });
    await leasesStore.fetchLeasesDelete({ id });
    Toast.show('删除成功');
    onRefresh?.();
    closeScreen(route.key);
  };

  return (
    <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
      {() => (
        <View style={styles.page}>
          <ScrollView>{data && <Document doc={data} />}</ScrollView>
          {!noEditButton && (
            <ActionBar
              actions={[
                { text: '删除', isDanger: true, onPress: remove },
                { text: '修改', onPress: edit },
              ]}
            />
          )}
        </View>
      )}
    </LoadState>
  );
}

function Document({ doc }: { doc: ScaffoldLeaseDoc }) {
  const { label, dateText, listKey, columns } = TypeConfig[kindOf(doc)];
  const facts = {
    登记单类型: label,
    单据名称: doc.name,
    出租商: doc.supplierName,
    联系人: [doc.supplierContact, doc.supplierPhone].filter(Boolean).join(' '),
    承租方: doc.purchaseUnitName,
    登记人: doc.creatorName,
    [dateText]: formatDate(doc.date),
  };
  return (
    <BorderedFrame style={styles.frame}>
      {Object.entries(facts).map(([name, value]) => (
        <DetailRow key={name} isTable noBorder={false} label={name} value={value ? String(value) : undefined} />
      ))}
      <LeaseItemsTable value={doc[listKey]} columns={columns} materialTitle="租赁物名称" />
      <ExtraFeesRow value={doc.otherFees} isDetail />
      {doc.evidenceImage?.length ? (
        <PictureUploadField isTable preview label="单据照片" value={doc.evidenceImage} />
      ) : null}
    </BorderedFrame>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  frame: { margin: spaces.edge },
});
