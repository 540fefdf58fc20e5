import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import Store from 'lucide-react-native/icons/store';
import Truck from 'lucide-react-native/icons/truck';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { dividerColor, primaryColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import ProcurementList from './ProcurementList';

const entries = [
  { text: '采购列表', Icon: ClipboardList, open: () => navigate('ProcurementList') },
  { text: '供应商', Icon: Store, open: () => navigate('SupplierList') },
  { text: '收货管理', Icon: Truck, open: () => navigate('OrderList') },
];

export default function ProcurementHome() {
  return (
    <>
      <Row style={styles.bar}>
        {entries.map(({ text, Icon, open }, index) => (
          <TouchableOpacity
            key={text}
            style={[styles.entry, index > 0 && styles.apart]}
            onPress={open}
            accessibilityRole="button"
          >
            <Icon size={26} color={primaryColor} />
            <Text style={styles.text}>{text}</Text>
          </TouchableOpacity>
        ))}
      </Row>
      <Text style={styles.heading} accessibilityRole="header">
        最新采购
      </Text>
      <ProcurementList />
    </>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', paddingVertical: spaces.m, backgroundColor: whiteColor },
  entry: { flex: 1, alignItems: 'center', gap: spaces.s },
  apart: { borderLeftWidth: StyleSheet.hairlineWidth, borderColor: dividerColor },
  text: { fontSize: 14 },
  heading: { paddingHorizontal: spaces.m, paddingTop: spaces.m, fontSize: 16, fontWeight: 'bold' },
});
