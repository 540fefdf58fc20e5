import { StyleSheet } from 'react-native';
import { Button } from '~/components/controls/Button';
import { useRunning } from '~/components/hooks/useRunning';
import { Row } from '~/components/layout/Row';
import { PagedListView } from '~/components/lists/PagedListView';
import { Text } from '~/components/text/Text';
import { RoundedCard } from '~/screens/Diary/shared/RoundedCard';
import type { MaterialInquiry } from '~/services/Inquiry/materialCart';
import { useStores } from '~/stores/useStores';
import { grayTextColor, noteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { confirm, Toast } from '~/utils/feedback';
import { quietly } from '~/utils/quietly';

export function RunningInquiries() {
  const { inquiryIngStore } = useStores().materialsInquiryStore;
  return <PagedListView store={inquiryIngStore} rowKey="id" emptyTitle="暂无进行中的询价" renderRow={renderRow} />;
}

const renderRow = ({ item }: { item: MaterialInquiry }) => <InquiryCard inquiry={item} />;

function InquiryCard({ inquiry: { id, gmtCreate, itemList } }: { inquiry: MaterialInquiry }) {
  const { materialsInquiryStore: store } = useStores();
  const [, run] = useRunning();
  const cancel = async () => {
    await confirm('确定取消这次询价？', undefined, { isDanger: true });
    await store.cancelMaterial({ id });
    Toast.show('询价已取消');
    quietly(store.inquiryIngStore.refreshList(), store.todoInquiryStore.refreshList());
  };

  return (
    <RoundedCard style={styles.card}>
      <Row style={styles.line}>
        <Text style={styles.title}>{`${itemList?.length ?? 0}种材料`}</Text>
        <Text style={styles.note}>{String(formatDate(gmtCreate, 'YYYY-MM-DD HH:mm') ?? '')}</Text>
      </Row>
      {itemList?.map(({ materialName, specification, applyCount, unit, unitName }, index) => (
        <Row key={index} style={styles.line}>
          <Text style={styles.material}>{[materialName, specification].filter(Boolean).join(' ') || '-'}</Text>
          <Text style={styles.quantity}>{`${applyCount ?? '-'}${unit || unitName || ''}`}</Text>
        </Row>
      ))}
      <Button bordered rounded onPress={() => run(cancel)} style={styles.cancel}>
        取消询价
      </Button>
    </RoundedCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: spaces.s, marginTop: spaces.edge, marginHorizontal: spaces.edge, padding: spaces.edge },
  line: { alignItems: 'flex-start', justifyContent: 'space-between', gap: spaces.edge },
  title: { fontSize: fontSizes.title, fontWeight: 'bold' },
  note: { fontSize: fontSizes.note, color: noteColor },
  material: { flex: 1, fontSize: 14, color: grayTextColor },
  quantity: { fontSize: 14 },
  cancel: { alignSelf: 'flex-end' },
});
