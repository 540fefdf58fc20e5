import { StyleSheet, View } from 'react-native';
import { Spacer } from '~/components/layout/Dividers';
import { SectionCard } from '~/components/layout/SectionCard';
import { Text } from '~/components/text/Text';
import type { ProjectProfile } from '~/services/Organization/project';
import { grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** Who takes part in building the project. */
export const UnitsCard = ({ units }: { units: ProjectProfile['unitsVOS'] }) => (
  <SectionCard hasTitle label="参建单位">
    {units?.map(({ unitsName, corpCode, unitsTypeText }, index) => (
      <View key={`${index} ${corpCode}`} style={[styles.unit, index > 0 && styles.line]}>
        <View style={styles.names}>
          <Text numberOfLines={2} style={styles.name}>
            {unitsName}
          </Text>
          <Text style={styles.code}>{corpCode}</Text>
        </View>
        <Text style={styles.type}>{unitsTypeText}</Text>
      </View>
    ))}
    {!units?.length && <Text style={styles.none}>暂无参建单位</Text>}
    <Spacer height={spaces.edge} />
  </SectionCard>
);

const styles = StyleSheet.create({
  none: { paddingTop: spaces.s, fontSize: fontSizes.note, color: grayTextColor },
  unit: { minHeight: 70, flexDirection: 'row', alignItems: 'center', gap: spaces.edge },
  line: { borderTopWidth: 1, borderTopColor: '#EBEBEB' },
  names: { flex: 1, gap: spaces.xs },
  name: { fontSize: fontSizes.body, fontWeight: 'bold' },
  code: { fontSize: fontSizes.note, color: grayTextColor },
  type: { fontSize: fontSizes.note, color: grayTextColor },
});
