import { Image, StyleSheet, TouchableOpacity } from 'react-native';
import moreIcon from '~/assets/home/home_more_icon.png';
import { Text } from '~/components/text/Text';
import type { EntranceItem } from '~/services/Workbench/workbench';
import { useStores } from '~/stores/useStores';

export function FunctionCell({ entrance: { icon, name, scheme, isMore } }: { entrance: EntranceItem }) {
  const { redirect } = useStores();
  return (
    <TouchableOpacity
      style={styles.cell}
      disabled={!scheme}
      onPress={() => scheme && redirect(scheme)}
      accessibilityRole="button"
    >
      <Image source={isMore ? moreIcon : { uri: icon ?? undefined }} style={styles.icon} />
      <Text style={styles.label} numberOfLines={2}>
        {isMore ? '更多' : name}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  cell: { width: '25%', alignItems: 'center', paddingVertical: 10 },
  icon: { width: 44, height: 44, borderRadius: 8 },
  label: { width: 75, marginTop: 6, fontSize: 14, fontWeight: 'bold', textAlign: 'center' },
});
