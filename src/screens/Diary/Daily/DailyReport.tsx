import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import type { ProjectDailyReport } from '~/services/Diary/projectDaily';
import { containerBackgroundColor, grayTextColor, whiteColor } from '~/theme/colors';
import { DINProBoldFont, fontSizes, spaces } from '~/theme/sizes';

const tiles = [
  ['新增收料', 'receiptCount', 'receiptTotal'],
  ['新增结算', 'reconciliationCount', 'reconciliationTotal'],
  ['新增付款', 'paymentCount', 'paymentTotal'],
  ['新增采购', 'procurementCount', 'procurementTotal'],
  ['新增合同', 'contractCount', 'contractTotal'],
  ['整改安全问题', 'securityCount', 'securityTotal'],
] as const;

/** A day of a project's business: what came that day, and what there is in all. */
export const DailyReport = ({ report }: { report: ProjectDailyReport }) => (
  <View style={styles.report}>
    <Text style={styles.day}>{`${report.gmtCreated ?? ''} 项目日报`}</Text>
    <View style={styles.tiles}>
      {tiles.map(([title, count, total]) => (
        <View key={title} style={styles.tile}>
          <Text style={styles.title}>{title}</Text>
          <Text>
            <Text style={styles.count}>{report[count] ?? ''}</Text>
            {' 项'}
          </Text>
          <Text style={styles.total}>{`共计 ${report[total] ?? ''} 项`}</Text>
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  report: { marginTop: 1, padding: spaces.edge, backgroundColor: whiteColor },
  day: { marginBottom: spaces.s, fontSize: fontSizes.title, fontWeight: 'bold' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces.s },
  tile: {
    flexGrow: 1,
    flexBasis: '45%',
    gap: spaces.xs,
    padding: spaces.edge,
    borderRadius: 6,
    backgroundColor: containerBackgroundColor,
  },
  title: { fontSize: fontSizes.body, fontWeight: 'bold' },
  count: { fontSize: 24, fontFamily: DINProBoldFont },
  total: { fontSize: fontSizes.note, color: grayTextColor },
});
