import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AppTextInput, type TextInputRef } from '~/components/controls/AppTextInput';
import { useLoaded } from '~/components/hooks/useLoaded';
import { DataList } from '~/components/lists/DataList';
import { Avatar } from '~/components/media/Avatar';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { TeamRecord } from '~/services/Workforce/team';
import { type MeritWageLine, PIECE_WORK } from '~/services/WorkingHours/wage';
import { useStores } from '~/stores/useStores';
import { placeholderTextColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { clearNoNumDot } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';
import { ApplicationHead, WorkerName } from './parts';
import { useApplying } from './useApplying';
import { WageRemarkFooter } from './WageRemarkFooter';
import { WageWorkerCard } from './WageWorkerCard';

/** A bonus for each of the chosen workers. */
export default function WageApplyMerit({ route: { key, params } }: ScreenProps<'WageApplyMerit'>) {
  const { wage } = useStores();
  const { teamInfo, month, checkedList, firstKey = key } = params;
  const baseIds = checkedList.map(({ baseId }) => baseId);
  const { teamId } = teamInfo;
  const { data, isLoaded, loading, reload } = useLoaded(
    () => wage.getApplyAchbonusWages({ baseIds, teamId }),
    [baseIds, teamId],
  );
  const fields = useRef<(TextInputRef | null)[]>([]);
  const apply = useApplying(firstKey);
  if (!isLoaded || !data) return <LoadState loading={loading} onRefresh={reload} />;

  return (
    <View style={styles.page}>
      <Head lines={data} month={month} team={teamInfo} />
      <DataList
        data={data}
        rowKey="baseId"
        emptyCode="content"
        keyboardShouldPersistTaps="handled"
        renderRow={({ item, index }) => (
          <WageWorkerCard
            left={
              <>
                <Avatar small isAvatar src={item.headPhoto} />
                <WorkerName name={item.name} />
              </>
            }
            right={
              <BonusField
                line={item}
                warpRef={(field) => {
                  fields.current[index] = field;
                }}
                onNext={() => fields.current[index + 1]?.focus()}
              />
            }
            lines={linesOf(item)}
          />
        )}
      />
      <WageRemarkFooter
        onConfirm={(remark) => {
          Keyboard.dismiss();
          return apply({
            total: wage.achbonusPricesTotal(data),
            count: data.filter(({ baseId }) => wage.applyAchbonusPrices.get(baseId)).length,
            send: () => wage.applyAchbonusAdd(teamInfo, month, remark, data),
          });
        }}
      />
    </View>
  );
}

interface HeadProps {
  lines: readonly MeritWageLine[];
  month: string;
  team: TeamRecord;
}

/** Its sum follows what is typed. */
const Head = observer(function Head({ lines, ...about }: HeadProps) {
  const { wage } = useStores();
  return <ApplicationHead {...about} total={wage.achbonusPricesTotal(lines)} />;
});

interface BonusFieldProps {
  line: MeritWageLine;
  warpRef: (field: TextInputRef | null) => void;
  onNext: () => void;
}

const BonusField = observer(function BonusField({ line: { baseId, name }, warpRef, onNext }: BonusFieldProps) {
  const { wage } = useStores();
  return (
    <>
      <AppTextInput
        warpRef={warpRef}
        style={styles.field}
        value={wage.applyAchbonusPrices.get(baseId) ?? ''}
        onChangeText={(text) => wage.inputAchbonusPrice(baseId, clearNoNumDot(text))}
        onSubmitEditing={onNext}
        placeholder="请输入金额"
        placeholderTextColor={placeholderTextColor}
        keyboardType="numeric"
        returnKeyType="next"
        returnKeyLabel="下一个"
        selectTextOnFocus
        accessibilityLabel={`${name ?? ''}的金额`}
      />
      <Text>元</Text>
    </>
  );
});

const money = (value: unknown) => formatNumber(value, '0,0.00', '0.00');

const linesOf = ({ salaryType, subitemList, spotTotal, paymentTotal }: MeritWageLine) => [
  ...(salaryType === PIECE_WORK
    ? (subitemList ?? []).map(({ name, declareTotal }) => `${name ?? ''}，分项累计已申报金额${money(declareTotal)}`)
    : [`点工，累计金额: ${money(spotTotal?.accumulatedTotal)}`]),
  `该用户已累计发放金额：${money(paymentTotal)}`,
];

const styles = StyleSheet.create({
  page: { flex: 1 },
  field: { width: 120, minHeight: touchSize, marginRight: spaces.xs, fontSize: fontSizes.title, textAlign: 'right' },
});
