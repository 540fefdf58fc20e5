import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { Chevron } from '~/components/layout/Chevron';
import { RefreshList } from '~/components/lists/RefreshList';
import { NoContentView } from '~/components/states/NoContentView';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { grayTextColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

/** The cards that a worker has had; whoever opened the list closes it. */
export default function WorkersBankHistory({ route: { key, params } }: ScreenProps<'WorkersBankHistory'>) {
  const { bankStore } = useStores();
  const { workerId, confirm } = params;
  const load = useLoaded(() => bankStore.getBankList(workerId), workerId);
  const [, run] = useRunning();
  return (
    <RefreshList
      load={load}
      data={load.data}
      ListEmptyComponent={<NoContentView textTips="暂无历史银行卡" />}
      contentContainerStyle={styles.page}
      renderRow={({ item }) => (
        <TouchableOpacity
          style={styles.card}
          disabled={!confirm}
          onPress={() => void run(() => confirm?.(item, key))}
          accessibilityRole="button"
        >
          <View style={styles.texts}>
            <Text style={styles.bank}>{item.openBank || '-'}</Text>
            <Text style={styles.number}>{item.bankCardNo || '-'}</Text>
          </View>
          <Chevron />
        </TouchableOpacity>
      )}
    />
  );
}

const styles = StyleSheet.create({
  page: { padding: spaces.edge, paddingTop: 0, flexGrow: 1 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: spaces.edge,
    padding: spaces.m,
    borderRadius: 8,
    backgroundColor: whiteColor,
  },
  texts: { flex: 1 },
  bank: { fontSize: 16, fontWeight: 'bold' },
  number: { marginTop: spaces.xs, fontSize: 16, fontWeight: 'bold', color: grayTextColor },
});
