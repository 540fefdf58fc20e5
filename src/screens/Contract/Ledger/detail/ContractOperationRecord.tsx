import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { Row } from '~/components/layout/Row';
import { DataList } from '~/components/lists/DataList';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { ContractLogEntry } from '~/services/Contract/contract';
import { useStores } from '~/stores/useStores';
import { grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { formatDate } from '~/utils/date';

export default function ContractOperationRecord({ route: { params } }: ScreenProps<'ContractOperationRecord'>) {
  const { contractStore } = useStores();
  const [contract] = useState(params.contract ?? contractStore.dataDetail);
  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="light-content" backgroundColor={primaryColor} />
      <DataList
        data={contract.budgetContractsLogsList}
        emptyCode="content"
        emptyTitle="暂无操作记录"
        contentContainerStyle={styles.content}
        renderRow={({ item, last }) => (
          <>
            <LogBlock {...item} />
            {!last && <View style={styles.connector} />}
          </>
        )}
      />
    </View>
  );
}

const LogBlock = ({ creator, typeText, gmtCreate, statusChange, hisContractId: id }: ContractLogEntry) => (
  <View style={styles.block}>
    <Row style={styles.line}>
      <Text style={styles.title}>{[creator, typeText].filter(Boolean).join(' ')}</Text>
      <Text style={styles.note}>{gmtCreate ? String(formatDate(gmtCreate, 'MM-DD  HH:mm')) : ''}</Text>
    </Row>
    <Row>
      <Text style={[styles.note, styles.change]}>{statusChange}</Text>
      {id ? (
        <TouchableOpacity
          hitSlop={14}
          onPress={() => push('ContractDetail', { id, pageSource: 'ContractOperationRecord' })}
          accessibilityRole="link"
        >
          <Text style={styles.link}>{' 查看原合同'}</Text>
        </TouchableOpacity>
      ) : null}
    </Row>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#EDEDED' },
  content: { paddingTop: 11, paddingBottom: 10, paddingHorizontal: 12 },
  block: { gap: 8, padding: 16, borderRadius: 6, backgroundColor: whiteColor },
  line: { alignItems: 'center', gap: 8 },
  title: { flex: 1, fontSize: 17, fontWeight: 'bold' },
  note: { fontSize: 14, color: grayTextColor },
  change: { flexShrink: 1 },
  link: { fontSize: 14, color: primaryColor },
  connector: { width: 2, height: 40, marginLeft: 16, backgroundColor: '#CCC' },
});
