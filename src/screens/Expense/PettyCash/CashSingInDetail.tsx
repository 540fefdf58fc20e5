import { ScrollView, StyleSheet, View } from 'react-native';
import { ActionBar } from '~/components/controls/ActionBar';
import DetailRow from '~/components/form/fields/DetailRow';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { SectionCard } from '~/components/layout/SectionCard';
import { AttachmentSection } from '~/components/media/AttachmentList';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import BlockTextRow from '~/screens/Procurement/Piecemeal/shared/BlockTextRow';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

const rows = [
  ['事项名称', 'itemName'],
  ['发生日期', 'date'],
  ['数量', 'count'],
  ['单价', 'price'],
  ['合计金额', 'totalPrice'],
  ['是否从备用金支付', 'isPettyPayText'],
  ['经办人', 'operator'],
] as const;

/** One registered cash expense. */
export default function CashSingInDetail({ route }: ScreenProps<'CashSingInDetail'>) {
  const { id, onRefresh } = route.params;
  const { cashSingInStore } = useStores();
  const { data, loading, reload } = useLoaded(() => cashSingInStore.fetchCashSingInDetail({ id }), id);
  const save = useSaving();
  if (!data || isEmptyRecord(data)) return <LoadState loading={loading} isGone onRefresh={reload} />;

  const remove = () =>
    save({
      question: '是否确认删除?',
      isDanger: true,
      send: () => cashSingInStore.fetchDeleteCashSingIn({ id }),
      done: '删除成功',
      onSaved: onRefresh,
    });

  return (
    <View style={styles.page}>
      <ScrollView>
        <SectionCard>
          {rows.map(([label, key]) => (
            <DetailRow
              key={key}
              label={label}
              value={data[key] === '' ? null : data[key]}
              noBorder={false}
              isSpace={false}
            />
          ))}
          <BlockTextRow isDetail label="备注" value={data.remark} />
        </SectionCard>
        <SectionCard>
          <AttachmentSection label="附件" value={data.voucher} style={styles.files} />
        </SectionCard>
      </ScrollView>
      {data.isEditDelete === 1 && (
        <ActionBar
          actions={[
            { text: '删除', isDanger: true, onPress: remove },
            { text: '编辑', onPress: () => navigate('CashSingInCreate', { id, onRefresh }) },
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  files: { paddingTop: spaces.edge },
});
