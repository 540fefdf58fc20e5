import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { FooterButton } from '~/components/controls/FooterButton';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Row } from '~/components/layout/Row';
import { PagedListView } from '~/components/lists/PagedListView';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { quietly } from '~/utils/quietly';

const sources: Record<number, string | undefined> = { 1: '零星', 2: '叫料', 3: '其他' };

/** The orders of a project that wait for their delivery. */
export default function WaitingReceiveList({ route }: ScreenProps<'WaitingReceiveList'>) {
  const { projectId, projectName } = route.params;
  const { receiveReceiptsStore: list } = useStores().receivingMaterialStore;
  useShownAgain(() => quietly(list.refreshList()));

  const receive = (detailId: string) =>
    navigate('ReceiveMaterial', { projectId, projectName, detailId, fromType: 'waitingReceive' });

  return (
    <View style={styles.page}>
      <PagedListView
        store={list}
        params={{ projectId }}
        emptyTitle="暂无内容"
        emptyProps={{ bold: true }}
        renderRow={({ item }) => <OrderCard order={item} onReceive={() => receive(item.id as string)} />}
      />
      <FooterButton
        bordered
        text="手动收料"
        subText="无叫料单或零星采购单收料"
        onPress={() => navigate('ReceiveMaterial', { projectId, projectName })}
      />
    </View>
  );
}

interface OrderCardProps {
  order: { supplierName?: string | null; source?: number | null; approachDate?: string | null };
  onReceive: () => void;
}

const OrderCard = ({ order: { supplierName, source, approachDate }, onReceive }: OrderCardProps) => (
  <Row style={styles.card}>
    <View style={styles.facts}>
      <Text style={styles.supplier}>{supplierName || '-'}</Text>
      <Text style={styles.fact}>{`来源：${sources[source ?? 0] ?? ''}`}</Text>
      <Text style={styles.fact}>{`要求进场时间：${approachDate ? formatDate(approachDate) : '--'}`}</Text>
    </View>
    <Button rounded onPress={onReceive} style={styles.receive}>
      收料
    </Button>
  </Row>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  card: {
    gap: spaces.edge,
    marginTop: spaces.edge,
    marginHorizontal: spaces.edge,
    padding: spaces.m,
    borderWidth: 1,
    borderColor: dividerColor,
    borderRadius: 8,
  },
  facts: { flex: 1, gap: spaces.xs },
  supplier: { marginBottom: spaces.xs, fontSize: fontSizes.title, fontWeight: 'bold' },
  fact: { fontSize: 14, color: grayTextColor },
  receive: { width: 66, height: 66, alignSelf: 'center', paddingHorizontal: 0 },
});
