import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Row } from '~/components/layout/Row';
import { EmptyView } from '~/components/states/EmptyView';
import { Text } from '~/components/text/Text';
import type { InvoiceRecord } from '~/services/Expense/invoice';
import { dividerColor, whiteColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';

const ink = '#272C47';
const orange = '#FF5D18';

interface InvoiceCellRowProps {
  title: string;
  content?: string | null;
  titleTextColor?: string;
  contentTextColor?: string;
  style?: StyleProp<ViewStyle>;
}

export const InvoiceCellRow = ({
  title,
  content,
  titleTextColor = ink,
  contentTextColor = ink,
  style,
}: InvoiceCellRowProps) => (
  <Row style={[styles.row, style]}>
    <View style={styles.title}>
      <Text style={[styles.text, { color: titleTextColor }]}>{title}</Text>
    </View>
    <Text style={[styles.text, styles.content, isLong(content) && styles.long, { color: contentTextColor }]}>
      {content || '-'}
    </Text>
  </Row>
);

/** An invoice number has 20 digits, which stay on one line. */
const isLong = (content?: string | null) => /^\d{14,}$/.test(content ?? '');

interface BandCardProps {
  title: string;
  isSelected?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** Rows under an orange band. */
export const BandCard = ({ title, isSelected, onPress, children }: BandCardProps) => (
  <TouchableOpacity
    style={[styles.card, isSelected && styles.selected]}
    activeOpacity={0.7}
    onPress={onPress}
    accessibilityRole="button"
  >
    <Text style={[styles.text, styles.band]}>{title}</Text>
    {children}
  </TouchableOpacity>
);

interface InvoiceCardProps extends Pick<BandCardProps, 'isSelected' | 'onPress'> {
  invoice: InvoiceRecord;
  index: number;
}

export const InvoiceCard = ({ invoice, index, ...card }: InvoiceCardProps) => (
  <BandCard {...card} title={`发票(${index + 1}）`}>
    <InvoiceCellRow title="发票金额" content={`¥ ${invoice.billingAmountTax ?? '-'}`} contentTextColor={orange} />
    <InvoiceCellRow title="开票时间" content={invoice.invoiceDate} />
    <InvoiceCellRow title="发票号码" content={invoice.number} />
    <InvoiceCellRow title={invoice.nature === 1 ? '销方名称' : '购方名称'} content={invoice.counterPartyName} />
    <InvoiceCellRow title="录入时间" content={invoice.gmtCreate} />
  </BandCard>
);

const styles = StyleSheet.create({
  list: { flexGrow: 1, padding: spaces.edge, gap: spaces.edge },
  card: { flexGrow: 1, flexShrink: 1, overflow: 'hidden', borderRadius: 8, backgroundColor: whiteColor },
  selected: { backgroundColor: '#E7F3FB' },
  band: {
    paddingHorizontal: spaces.edge,
    paddingVertical: spaces.s,
    fontWeight: 'bold',
    color: orange,
    backgroundColor: '#FFE9DD',
  },
  row: { minHeight: touchSize, borderTopWidth: StyleSheet.hairlineWidth, borderColor: dividerColor },
  title: {
    width: 100,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: StyleSheet.hairlineWidth,
    borderColor: dividerColor,
  },
  text: { fontSize: 16 },
  long: { fontSize: 14, paddingHorizontal: 4 },
  content: { flex: 1, alignSelf: 'center', padding: spaces.s, textAlign: 'right' },
});

/** What the lists of cards have in common. */
export const cardList = {
  contentContainerStyle: styles.list,
  ListEmptyComponent: <EmptyView code="content" title="暂无数据" />,
};
