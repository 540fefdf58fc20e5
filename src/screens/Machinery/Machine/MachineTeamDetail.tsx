import Building from 'lucide-react-native/icons/building';
import { useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { CheckBox } from '~/components/controls/CheckBox';
import { useLoaded } from '~/components/hooks/useLoaded';
import { EmptyView } from '~/components/states/EmptyView';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { MachineSheetRows } from '~/screens/Machinery/shared/MachineSheetRows';
import { useCompanyName } from '~/screens/Machinery/shared/useCompanyName';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { groupBy } from '~/utils/ArrayHelper';
import { formatDate } from '~/utils/date';

export default function MachineTeamDetail({ route }: ScreenProps<'MachineTeamDetail'>) {
  const { machineTeamStore } = useStores();
  const companyName = useCompanyName();
  const { supplierId, supplierMaterial, startDate, endDate } = route.params;
  const [isAbnormal, setAbnormal] = useState(false);
  const query = { supplierId, supplierMaterial, startDate, endDate, status: 1, isAbnormal: isAbnormal ? 1 : undefined };
  const { data, loading, reload } = useLoaded(() => machineTeamStore.fetchMachineAffectingData(query), query);
  const days = groupBy(data, ({ jobDate }) => String(formatDate(jobDate))).sort((a, b) => b.key.localeCompare(a.key));
  return (
    <View style={styles.page}>
      <View style={styles.head}>
        <Building size={18} color={primaryColor} />
        <Text style={styles.company}>{companyName}</Text>
        {(isAbnormal || data?.some((sheet) => sheet.isAbnormal === 1)) && (
          <CheckBox checked={isAbnormal} onPress={() => setAbnormal(!isAbnormal)}>
            只看异常
          </CheckBox>
        )}
      </View>
      <LoadState loading={loading} onRefresh={reload}>
        {() =>
          days.length ? (
            <SectionList
              sections={days}
              renderItem={({ item, index }) => (
                <View style={styles.sheet}>
                  <MachineSheetRows sheet={item} index={index} showsCreator />
                </View>
              )}
            />
          ) : (
            <EmptyView code="machine" note="暂无内容" />
          )
        }
      </LoadState>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  head: {
    minHeight: touchSize,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    marginTop: spaces.s,
    paddingHorizontal: spaces.edge,
    backgroundColor: whiteColor,
  },
  company: { flex: 1, fontSize: fontSizes.body, fontWeight: 'bold' },
  sheet: { marginBottom: spaces.s, padding: spaces.edge, backgroundColor: whiteColor },
});
