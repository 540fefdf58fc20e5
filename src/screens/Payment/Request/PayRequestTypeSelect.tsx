import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { LoadFailure } from '~/components/states/LoadFailure';
import { Text } from '~/components/text/Text';
import { replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { grayColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { PayType, TypeConfig } from './vocabulary';

const always = [PayType.SUPPLIER, PayType.LABOR, PayType.SUBCONTRACT, PayType.ADVANCE, PayType.PURCHASE, PayType.OTHER];

/** A new request begins with its type, which decides what the form asks for. */
export default function PayRequestTypeSelect({ route }: ScreenProps<'PayRequestTypeSelect'>) {
  const { paymentRequestStore } = useStores();
  const { data: invoiceConfig, loading, reload } = useLoaded(() => paymentRequestStore.fetchInvoiceConfig());
  const types = String(invoiceConfig) === '1' ? [...always, PayType.TAX_REFUND] : always;

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Text style={styles.title} accessibilityRole="header">
        请先选择款项类型
      </Text>
      <Text style={styles.note}>不同的款项类型填写内容不同</Text>
      {types.map((type) => (
        <TouchableOpacity
          key={type}
          style={styles.card}
          onPress={() => replaceScreen(route.key, 'PayRequestCreate', { type })}
          accessibilityRole="button"
        >
          <Text style={styles.label}>{TypeConfig[type]?.typeText}</Text>
          <ChevronRight size={22} color={grayColor} />
        </TouchableOpacity>
      ))}
      <LoadFailure of={{ loading, reload }} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: whiteColor },
  content: { gap: spaces.edge, padding: spaces.l },
  title: { marginTop: spaces.m, fontSize: 20, fontWeight: 'bold', textAlign: 'center' },
  note: { marginBottom: spaces.m, fontSize: fontSizes.body, color: grayTextColor, textAlign: 'center' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingHorizontal: spaces.m,
    borderWidth: 1,
    borderColor: '#DCDEE0',
    borderRadius: 8,
  },
  label: { flex: 1, fontSize: fontSizes.title },
});
