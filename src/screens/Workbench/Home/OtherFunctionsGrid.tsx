import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import type { EntranceItem } from '~/services/Workbench/workbench';
import { EmptySection, type SectionLoad } from './EmptySection';
import { FunctionCell } from './FunctionCell';

/** The project's functions, as the service configures them. */
export function OtherFunctionsGrid({ data, load }: { data?: readonly EntranceItem[]; load: SectionLoad }) {
  return (
    <View style={styles.section}>
      <View style={styles.gap} />
      <Text style={styles.heading}>其他功能</Text>
      {data?.length ? (
        <View style={styles.grid}>
          {data.map((entrance, i) => (
            <FunctionCell key={`${entrance.name}${i}`} entrance={entrance} />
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
});
