import Share from 'lucide-react-native/icons/share-2';
import SquarePen from 'lucide-react-native/icons/square-pen';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Row } from '~/components/layout/Row';
import { AttachmentSection } from '~/components/media/AttachmentList';
import { Text } from '~/components/text/Text';
import { NativeShare } from '~/native/NativeShare';
import { navigate } from '~/navigation/navigate';
import type { ContactSheet } from '~/services/Contract/contactSheet';
import { useStores } from '~/stores/useStores';
import { dangerColor, primaryColor, whiteColor } from '~/theme/colors';
import { type Adjustment, costOf, durationOf, wordsOf } from './adjustments';

/** A sheet as it looks on paper. */
export function ContactSheetCard({ data, onRefresh }: { data: ContactSheet; onRefresh: () => void }) {
  const stores = useStores();
  const { id = '' } = data;
  const share = () => NativeShare.shareWeb(`来自${stores.orgName ?? ''}的分享`, `/contactList.html?id=${id}`, '联系单');
  return (
    <TouchableOpacity
      style={styles.card}
      activeOpacity={0.8}
      onPress={() => navigate('ContactSheetDetail', { id, onRefresh })}
    >
      <Text style={styles.title}>工程联系单</Text>
      <Row style={styles.heading}>
        <Text style={styles.note}>
          联系日期：<Text style={[styles.note, styles.bold]}>{data.contactTime}</Text>
        </Text>
        <Text style={[styles.note, styles.red, styles.number]}>NO.{data.contactNo}</Text>
      </Row>
      <View style={styles.table}>
        <ContactCardCell label="发起人" value={data.promoter} />
        <Row style={styles.pair}>
          <AdjustmentCell label="费用调整" adjustment={costOf(data)} flex={6} />
          <AdjustmentCell label="工期调整" adjustment={durationOf(data)} flex={5} />
        </Row>
        <ContactCardCell label="状态" value={data.statusText} />
        {data.accessories?.length ? (
          <ContactCardCell label="联系单">
            <AttachmentSection value={data.accessories} style={styles.files} />
          </ContactCardCell>
        ) : null}
        {data.remark ? <ContactCardCell label="备注" value={data.remark} /> : null}
      </View>
      <Row style={styles.actions}>
        {data.isCanEdit === 1 && (
          <Action text="更改状态" icon={SquarePen} onPress={() => navigate('ContactCreate', { id, onRefresh })} />
        )}
        <Action text="分享" icon={Share} onPress={share} />
      </Row>
    </TouchableOpacity>
  );
}

interface ContactCardCellProps {
  label: string;
  value?: string | null;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const ContactCardCell = ({ label, value, style, children }: ContactCardCellProps) => (
  <View style={[styles.cell, style]}>
    <View style={styles.label}>
      <Text style={styles.note}>{label}</Text>
    </View>
    <View style={styles.content}>{value ? <Text style={styles.value}>{value}</Text> : children}</View>
  </View>
);

const AdjustmentCell = ({ label, adjustment, flex }: { label: string; adjustment: Adjustment; flex: number }) => (
  <ContactCardCell label={label} style={{ flex }}>
    <Text style={[styles.value, styles.small, adjustment.way === -1 && styles.red]}>{wordsOf(adjustment)}</Text>
  </ContactCardCell>
);

const Action = ({ text, icon: Icon, onPress }: { text: string; icon: typeof Share; onPress: () => void }) => (
  <TouchableOpacity style={styles.action} onPress={onPress} accessibilityRole="button">
    <View style={styles.icon}>
      <Icon size={20} color={primaryColor} />
    </View>
    <Text style={[styles.note, styles.bold]}>{text}</Text>
  </TouchableOpacity>
);

const borderColor = '#DDE1E8';
const styles = StyleSheet.create({
  card: { gap: 12, marginHorizontal: 12, marginTop: 10, padding: 12, borderRadius: 8, backgroundColor: whiteColor },
  title: { fontSize: 22, fontWeight: 'bold', textAlign: 'center' },
  heading: { justifyContent: 'space-between', gap: 12 },
  number: { flexShrink: 1 },
  note: { fontSize: 14 },
  bold: { fontWeight: 'bold' },
  red: { color: dangerColor },
  table: { borderTopWidth: 1, borderLeftWidth: 1, borderColor },
  pair: { alignItems: 'stretch' },
  cell: { flexDirection: 'row', minHeight: 44, borderRightWidth: 1, borderBottomWidth: 1, borderColor },
  label: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 80,
    borderRightWidth: 1,
    borderColor,
    backgroundColor: '#F4F8FF',
  },
  content: { flex: 1, justifyContent: 'center', paddingVertical: 6, paddingLeft: 6 },
  value: { fontSize: 16, fontWeight: 'bold' },
  small: { fontSize: 14 },
  files: { paddingTop: 0, paddingBottom: 0, marginBottom: 0 },
  actions: { justifyContent: 'space-evenly' },
  action: { alignItems: 'center', gap: 4, minWidth: 64 },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: '#EAF1FE',
  },
});
