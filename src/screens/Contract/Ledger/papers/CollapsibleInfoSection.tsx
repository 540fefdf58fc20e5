import Boxes from 'lucide-react-native/icons/boxes';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import FileText from 'lucide-react-native/icons/file-text';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Users from 'lucide-react-native/icons/users';
import Wallet from 'lucide-react-native/icons/wallet';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { DashLine } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { pressPreview } from '~/components/media/previews';
import { Text } from '~/components/text/Text';
import { dividerColor, grayColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { ExpandableText } from './ExpandableText';
import { MaterialLineCard, MaterialPriceCompareCard } from './materialCards';
import type { InfoItem, InfoSection } from './sections';

const icons = { contract: FileText, payment: Wallet, signatory: Users, deposit: ShieldCheck, material: Boxes };

export function CollapsibleInfoSection({ title, icon, items }: InfoSection) {
  const [isOpen, setOpen] = useState(true);
  const Icon = icons[icon];
  const Arrow = isOpen ? ChevronDown : ChevronUp;
  return (
    <View style={styles.section}>
      <TouchableOpacity
        style={styles.header}
        onPress={() => setOpen(!isOpen)}
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen }}
      >
        <Icon size={17} color={primaryColor} />
        <Text style={styles.title}>{title}</Text>
        <Arrow size={18} color={grayColor} />
      </TouchableOpacity>
      {isOpen && (
        <View style={styles.body}>
          <DashLine />
          {items.map((item, index) => (
            <Item key={index} item={item} items={items} />
          ))}
        </View>
      )}
    </View>
  );
}

function Item({ item, items }: { item: InfoItem; items: InfoItem[] }) {
  if (item.type === 3) {
    const { type: _, isApprovalDetail, ...line } = item;
    return isApprovalDetail ? <MaterialPriceCompareCard {...line} /> : <MaterialLineCard {...line} />;
  }
  if (item.type === 4) return <AttachmentLinkItem item={item} items={items.filter((one) => one.type === 4)} />;
  return item.type === 1 ? (
    <Row style={styles.row}>
      <Text style={styles.label}>{item.label}</Text>
      <Text style={styles.value} numberOfLines={2}>
        {item.value || '-'}
      </Text>
    </Row>
  ) : (
    <View>
      <Text style={styles.label}>{item.label}</Text>
      <View style={styles.box}>
        <ExpandableText numberOfLines={3} style={styles.long}>
          {item.value}
        </ExpandableText>
      </View>
    </View>
  );
}

type FileItem = Extract<InfoItem, { type: 4 }>;

const fileOf = ({ label, value }: FileItem) => ({ name: label, url: value });

const AttachmentLinkItem = ({ item, items }: { item: FileItem; items: FileItem[] }) => (
  <TouchableOpacity hitSlop={6} onPress={() => pressPreview(items.map(fileOf), fileOf(item))} accessibilityRole="link">
    <Text style={styles.link}>{item.label}</Text>
  </TouchableOpacity>
);

const line = StyleSheet.hairlineWidth;
const styles = StyleSheet.create({
  section: {
    marginTop: 10,
    paddingHorizontal: 16,
    borderTopWidth: line,
    borderBottomWidth: line,
    borderColor: dividerColor,
    backgroundColor: whiteColor,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 47 },
  title: { flex: 1, fontSize: 18 },
  body: { gap: 12, paddingBottom: 16 },
  row: { alignItems: 'flex-start', gap: 16 },
  label: { fontSize: 15, color: grayTextColor },
  value: { flex: 1, fontSize: 15, fontWeight: 'bold', textAlign: 'right' },
  box: { marginTop: 8, padding: 10, backgroundColor: '#F2F2F2' },
  long: { fontSize: 13, lineHeight: 17 },
  link: { paddingVertical: 6, fontSize: 15, color: primaryColor },
});
