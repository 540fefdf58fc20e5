import { StyleSheet, View } from 'react-native';
import { Divider, SectionGap } from '~/components/layout/Dividers';
import { Text } from '~/components/text/Text';
import { ApprovalSectionTitle } from '~/screens/Approval/Views/shared/ApprovalSectionTitle';
import type { ContractDetailRecord } from '~/services/Contract/contract';
import { grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { barsOf, ratiosOf } from './figures';
import { DetailRatioRow } from './rows';

export const ContractDataSection = ({ contract }: { contract: ContractDetailRecord }) => (
  <>
    <ApprovalSectionTitle title="合同数据" />
    <View style={styles.bars}>
      {barsOf(contract).map(({ title, figure, percent }) => (
        <View key={title} style={styles.entry}>
          {percent !== undefined && <AmountBar percent={percent} hasAmount={Number(figure) > 0} />}
          <Text style={styles.figure}>{`${title} ${figure}`}</Text>
        </View>
      ))}
    </View>
    <Divider />
    {ratiosOf(contract).map(([label, value]) => (
      <DetailRatioRow key={label} label={label} value={value} />
    ))}
    <SectionGap />
  </>
);

const AmountBar = ({ percent, hasAmount }: { percent: number; hasAmount: boolean }) => (
  <View style={styles.track}>
    {hasAmount && (
      <View style={[styles.bar, { minWidth: `${Math.min(Math.max(percent, 7), 100)}%` }]}>
        <Text style={styles.percent}>{`${percent}%`}</Text>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  bars: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  entry: { gap: 4 },
  figure: { fontSize: 15, color: grayTextColor },
  track: { flexDirection: 'row', height: 16, borderRadius: 8, backgroundColor: '#EDEDED' },
  bar: { alignItems: 'flex-end', paddingHorizontal: 6, borderRadius: 8, backgroundColor: primaryColor },
  percent: { fontSize: 13, lineHeight: 16, color: whiteColor },
});
