import Boxes from 'lucide-react-native/icons/boxes';
import FileText from 'lucide-react-native/icons/file-text';
import HardHat from 'lucide-react-native/icons/hard-hat';
import Split from 'lucide-react-native/icons/split';
import Truck from 'lucide-react-native/icons/truck';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Chevron } from '~/components/layout/Chevron';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ContractListRow } from '~/services/Contract/contract';
import { grayColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';

const statusColors: Record<number, string> = { 1: '#71C871', 4: '#71C871', 2: '#A0A0A0', 5: '#A0A0A0' };

interface ContractStatusTagProps {
  text?: string | null;
  type?: number | null;
  isLitigation?: number | null;
}

const ContractStatusTag = ({ text, type, isLitigation }: ContractStatusTagProps) => (
  <Row style={styles.tag}>
    {isLitigation === 1 && <Dotted color="#E80000" text="存在诉讼" />}
    <Dotted color={statusColors[type ?? 0] ?? '#EF9849'} text={text} />
  </Row>
);

const Dotted = ({ color, text }: { color: string; text?: string | null }) => (
  <>
    <View style={[styles.dot, { backgroundColor: color }]} />
    <Text style={styles.note}>{text}</Text>
  </>
);

const categoryIcons: Record<number, typeof Truck> = { 1: Truck, 2: Split, 3: HardHat, 4: Boxes };

function ContractCategoryIcon({ type }: { type?: number | null }) {
  const Icon = categoryIcons[type ?? 0] ?? FileText;
  return <Icon size={19} color={primaryColor} />;
}

/** Rows are drawn in the search too, so they bring their own way to the detail. */
const Card = ({ contract: { id, category }, onRefresh, children }: SideRowProps & { children: ReactNode }) => (
  <TouchableOpacity style={styles.card} onPress={() => navigate('ContractDetail', { id, category, onRefresh })}>
    {children}
  </TouchableOpacity>
);

interface SideRowProps {
  contract: ContractListRow;
  onRefresh: () => void;
}

export const ClientContractRow = ({ contract, onRefresh }: SideRowProps) => (
  <Card contract={contract} onRefresh={onRefresh}>
    <Row style={styles.line}>
      <Text style={styles.name}>{contract.contractName}</Text>
      <ContractStatusTag type={contract.status} text={contract.statusText} />
      <Chevron />
    </Row>
    {contract.partyBUnit ? <Text style={[styles.note, styles.party]}>{contract.partyBUnit}</Text> : null}
    <Text style={styles.amount}>合同金额 ￥{contract.contractAmount}</Text>
  </Card>
);

export const ExpenditureContractRow = ({ contract, onRefresh }: SideRowProps) => (
  <Card contract={contract} onRefresh={onRefresh}>
    <Row style={styles.line}>
      <Text style={styles.name}>{contract.contractName}</Text>
      <ContractCategoryIcon type={contract.category} />
    </Row>
    <Row style={styles.line}>
      <Text style={[styles.note, styles.fill]}>{contract.partyBUnit}</Text>
      <ContractStatusTag type={contract.status} text={contract.statusText} isLitigation={contract.isLitigation} />
    </Row>
  </Card>
);

const styles = StyleSheet.create({
  card: { gap: 10, marginHorizontal: 12, marginTop: 10, padding: 14, borderRadius: 8, backgroundColor: whiteColor },
  line: { alignItems: 'center', gap: 8 },
  name: { flex: 1, fontSize: 17, fontWeight: 'bold' },
  fill: { flex: 1 },
  note: { fontSize: 13, color: grayTextColor },
  party: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 3,
    borderColor: grayColor,
  },
  amount: { fontSize: 15 },
  tag: { alignItems: 'center', gap: 4 },
  dot: { width: 6, height: 6, marginLeft: 4, borderRadius: 3 },
});
