import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import FileText from 'lucide-react-native/icons/file-text';
import { type ReactNode, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Text } from '~/components/text/Text';
import { dividerColor, grayColor, linkColor } from '~/theme/colors';
import { Heading, Lines } from '../parts/blocks';
import { amountColumn, column, figureColumn } from '../parts/columns';
import { Litigation } from '../parts/Litigation';
import { type Fields, type List, textOf } from '../parts/values';

interface ContractPanelProps {
  contract: Fields<'contractName' | 'isLitigation'>;
  /** After the contract's name. */
  note?: string;
  startsOpen: boolean;
  children: ReactNode;
}

/** One contract of a settlement, which a tap on its name opens and folds. */
export function ContractPanel({ contract, note, startsOpen, children }: ContractPanelProps) {
  const [isOpen, setOpen] = useState(startsOpen);
  const Arrow = isOpen ? ChevronDown : ChevronUp;
  return (
    <>
      <TouchableOpacity
        style={styles.header}
        onPress={() => setOpen(!isOpen)}
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen }}
      >
        <FileText size={18} color={linkColor} />
        <Text style={styles.title}>
          合同:
          <Text style={styles.name}>{`《${textOf(contract.contractName) || '无关联合同'}》`}</Text>
          <Litigation contract={contract} />
          {note}
        </Text>
        <Arrow size={18} color={grayColor} />
      </TouchableOpacity>
      {isOpen && children}
    </>
  );
}

const otherFeeColumns = [
  column('日期', 'receiptDate', 100),
  column('工作内容', 'materialName', 120),
  figureColumn('数量', 'receiptCount', 70),
  figureColumn('单价', 'price', 80),
  amountColumn('其他费用', 'increaseCost', 100),
  amountColumn('合计金额(元)', 'totalPrice'),
];

/** What a lease costs besides its rent. */
export const OtherFees = ({ rows }: { rows: List<object> }) => (
  <>
    <Heading title="其他费用" />
    <Lines hasEmpty columns={otherFeeColumns} rows={rows} />
  </>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: dividerColor,
  },
  title: { flex: 1, fontSize: 15, lineHeight: 21 },
  name: { fontSize: 15, color: linkColor },
});
