import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { ContractListRow } from '~/services/Contract/contract';
import { dividerColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';

interface ContractCardProps {
  contract: ContractListRow;
  amount: string | number | null | undefined;
  status?: string | null;
  onPress: () => void;
  /** In place of number and signing date. */
  children?: ReactNode;
}

export const ContractCard = ({
  contract,
  amount,
  status = contract.statusText,
  onPress,
  children,
}: ContractCardProps) => (
  <TouchableOpacity style={styles.card} onPress={onPress} activeOpacity={0.7}>
    <Row style={styles.line}>
      {contract.categoryText ? <Text style={styles.badge}>{contract.categoryText[0]}</Text> : null}
      <Text style={styles.name} numberOfLines={1}>
        {contract.contractName}
      </Text>
      <Text style={styles.note}>{status}</Text>
    </Row>
    <Row style={styles.boxes}>
      <Box value={contract.partyBUnit} caption="交易方" flex={3} />
      <Box value={amount} caption="合同金额" flex={2} />
    </Row>
    {children ?? (
      <Row style={[styles.line, styles.apart]}>
        <Text style={[styles.note, styles.number]} numberOfLines={1}>
          合同编号：{contract.contractNumber || '-'}
        </Text>
        <Text style={styles.note}>签署日期：{contract.signDate || '-'}</Text>
      </Row>
    )}
  </TouchableOpacity>
);

const Box = ({ value, caption, flex }: { value: ContractCardProps['amount']; caption: string; flex: number }) => (
  <View style={[styles.box, { flex }]}>
    <Text style={styles.value} numberOfLines={2}>
      {value || '--'}
    </Text>
    <Text style={styles.note}>{caption}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderBottomWidth: 1, borderColor: dividerColor, backgroundColor: whiteColor },
  line: { alignItems: 'center', gap: 8 },
  apart: { justifyContent: 'space-between' },
  badge: {
    overflow: 'hidden',
    paddingHorizontal: 4,
    paddingVertical: 2,
    borderRadius: 4,
    fontSize: 12,
    fontWeight: 'bold',
    color: primaryColor,
    backgroundColor: '#d8e4fc',
  },
  name: { flex: 1, fontSize: 17, fontWeight: 'bold' },
  note: { fontSize: 13, color: grayTextColor },
  number: { maxWidth: '55%', flexShrink: 1 },
  boxes: { alignItems: 'stretch', gap: 8 },
  box: { justifyContent: 'space-between', gap: 4, padding: 10, borderRadius: 4, backgroundColor: '#f6f8fd' },
  value: { fontSize: 15, fontWeight: 'bold' },
});
