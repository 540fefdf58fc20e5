import Phone from 'lucide-react-native/icons/phone';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Chevron } from '~/components/layout/Chevron';
import { Text } from '~/components/text/Text';
import { dividerColor, normalColor, primaryColor } from '~/theme/colors';
import { dial } from '~/utils/dial';

interface DetailRowProps {
  label: string;
  value?: string | number | null;
}

export const DetailInfoRow = ({ label, value, children }: DetailRowProps & { children?: ReactNode }) => (
  <View style={[styles.row, styles.line]}>
    <Text style={styles.text}>{label}</Text>
    <View style={styles.end}>{children ?? <Text style={[styles.text, styles.value]}>{value || '-'}</Text>}</View>
  </View>
);

export const DetailPhoneRow = ({ label, value }: DetailRowProps) =>
  value ? (
    <TouchableOpacity onPress={() => dial(String(value))} accessibilityRole="link">
      <DetailInfoRow label={label}>
        <Phone size={16} color={primaryColor} />
        <Text style={[styles.text, styles.link]}>{value}</Text>
      </DetailInfoRow>
    </TouchableOpacity>
  ) : (
    <DetailInfoRow label={label} />
  );

export const DetailLinkRow = ({ label, value, onPress }: DetailRowProps & { onPress: () => void }) => (
  <TouchableOpacity onPress={onPress} accessibilityRole="button">
    <DetailInfoRow label={label}>
      <Text style={styles.text}>{value}</Text>
      <Chevron />
    </DetailInfoRow>
  </TouchableOpacity>
);

export const DetailTotalRow = ({ label, value }: DetailRowProps) => (
  <DetailInfoRow label={label}>
    <Text style={[styles.text, styles.total]}>{value || '-'}</Text>
  </DetailInfoRow>
);

export const DetailRatioRow = ({ label, value }: DetailRowProps) => (
  <View style={styles.row}>
    <Text style={styles.small}>{label}</Text>
    <Text style={styles.text}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 50,
    marginHorizontal: 16,
    paddingVertical: 10,
  },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: dividerColor },
  end: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4, width: '65%' },
  text: { fontSize: 17, color: normalColor },
  small: { fontSize: 15, color: normalColor },
  value: { flexShrink: 1, textAlign: 'right' },
  link: { color: primaryColor },
  total: { fontWeight: 'bold' },
});
