import { ScrollView, StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { FormatNumber } from '~/components/text/FormatNumber';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { dividerColor, primaryColor, whiteColor } from '~/theme/colors';
import { DINProBoldFont, fontSizes, spaces } from '~/theme/sizes';
import { formatNumber } from '~/utils/number';

/** One worker's wage of a month, and what it is made of. */
export default function WagePersonalDetail({ route }: ScreenProps<'WagePersonalDetail'>) {
  const { wage } = useStores();
  const { info, teamId, month } = route.params;
  const baseId = info?.baseId;
  const { data, loading, reload } = useLoaded(
    () => wage.getWorkerSummaryDetail({ teamId, baseId, month }),
    [teamId, baseId, month],
  );
  return (
    <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
      {() =>
        data && (
          <ScrollView>
            <View style={styles.band}>
              <Row style={styles.top}>
                <FormatNumber value={data.paymentTotal} noneText="0" style={styles.total} />
                <Text style={styles.white}>{data.month}</Text>
              </Row>
              <Text style={styles.white}>总工资（元）</Text>
            </View>
            <View style={styles.rows}>
              <Row style={styles.row}>
                <Text style={styles.half}>{`基本工资：${formatNumber(data.baseWages, '0,0.[0000]', '0')}元`}</Text>
                <Text style={styles.half}>{`绩效奖金：${formatNumber(data.achBonus, '00.00', '00.00')}元`}</Text>
              </Row>
              <Text style={styles.row}>{`姓名：${data.name || '-'}`}</Text>
              <Row style={styles.row}>
                <Text>绩效来源：</Text>
                <Text style={styles.half}>{data.subitemList?.map(({ name }) => name).join('\n') || '-'}</Text>
              </Row>
            </View>
          </ScrollView>
        )
      }
    </LoadState>
  );
}

const styles = StyleSheet.create({
  band: { padding: spaces.l, backgroundColor: primaryColor },
  top: { alignItems: 'center', justifyContent: 'space-between' },
  total: { fontFamily: DINProBoldFont, fontSize: 34, lineHeight: 42, color: whiteColor },
  white: { fontSize: fontSizes.note, color: whiteColor },
  rows: { paddingLeft: spaces.m, backgroundColor: whiteColor },
  row: {
    paddingVertical: spaces.m,
    paddingRight: spaces.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  half: { flex: 1 },
});
