import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import moreIcon from '../../assets/home/home_more_icon.png';
import { Text } from '../../components/Text';
import type { EntranceItem } from '../../services/home';
import { useStores } from '../../stores/useStores';
import { EmptySection, type SectionLoad } from './EmptySection';

/** The project's functions, as the service configures them. */
export function OtherFunctionsGrid({ data, load }: { data?: readonly EntranceItem[]; load: SectionLoad }) {
  const { redirect } = useStores();
  return (
    <View style={styles.section}>
      <View style={styles.gap} />
      <Text style={styles.heading}>其他功能</Text>
      {data?.length ? (
        <View style={styles.grid}>
          {data.map(({ icon, name, scheme, isMore }, i) => (
            <TouchableOpacity
              key={`${name}${i}`}
              style={styles.cell}
              disabled={!scheme}
              onPress={() => scheme && redirect(scheme)}
              accessibilityRole="button"
            >
              <Image source={isMore ? moreIcon : { uri: icon }} style={styles.icon} />
              <Text style={styles.label} numberOfLines={2}>
                {isMore ? '更多' : name}
              </Text>
            </TouchableOpacity>
          ))}
        </View>
      ) : (
        <EmptySection load={load} text="该项目暂未配置功能选项" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingBottom: 24 },
  gap: { height: 6, backgroundColor: '#EDEDED' },
  heading: { fontSize: 17, fontWeight: 'bold', color: '#333333', marginHorizontal: 16, marginTop: 14 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 4 },
  cell: { width: '25%', alignItems: 'center', paddingVertical: 10 },
  icon: { width: 44, height: 44, borderRadius: 8 },
  label: { width: 75, marginTop: 6, fontSize: 14, fontWeight: 'bold', textAlign: 'center' },
});
