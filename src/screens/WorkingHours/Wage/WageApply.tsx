import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { FieldRow } from '~/components/form/FieldRow';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useRunning } from '~/components/hooks/useRunning';
import { pickerMonth, pickerType } from '~/components/pickers/picker';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { TeamPicker } from '~/screens/Workforce/shared/TeamPicker';
import type { TeamRecord } from '~/services/Workforce/team';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { refuse } from '~/utils/feedback';
import { type LabelOption, wageTypes } from '~/utils/labels';
import { overlaid } from '~/utils/objects';

/** Begins an application for wages: of which kind, for which month and team? */
export default function WageApply({ route }: ScreenProps<'WageApply'>) {
  const { projectId } = useFormProject();
  const [paymentType, setPaymentType] = useState<LabelOption>();
  const [month, setMonth] = useState('');
  const [team, setTeam] = useState<TeamRecord>();
  const [, run] = useRunning();

  const chooseType = async () =>
    setPaymentType(await pickerType({ pickerData: wageTypes, selectedValue: paymentType }));
  const chooseMonth = async () =>
    setMonth(await pickerMonth({ maxYear: dayjs().year(), selectedValue: month || dayjs().format('YYYY-MM') }));
  const goOn = () => {
    if (!paymentType) refuse('请选择发放类型');
    if (!month) refuse('请选择月份');
    if (!team?.teamId) refuse('请选择班组信息');
    navigate('WageApplySelectWorkers', {
      teamInfo: overlaid({ projectId }, team),
      paymentType,
      month,
      firstKey: route.key,
    });
  };

  return (
    <View style={styles.page}>
      <View style={styles.rows}>
        <FieldRow
          label="发放类型"
          value={paymentType?.label}
          hasArrow
          noBorder={false}
          isSpace={false}
          onPress={() => void run(chooseType)}
        />
        <FieldRow
          label="选择月份"
          value={month || undefined}
          hasArrow
          noBorder={false}
          isSpace={false}
          onPress={() => void run(chooseMonth)}
        />
        <TeamPicker defaultValue={team?.teamId} onSelect={setTeam}>
          <FieldRow label="选择班组" value={team && (team.teamName || team.name || '-')} hasArrow />
        </TeamPicker>
      </View>
      <View style={styles.rest} />
      <FooterButton text="下一步" onPress={goOn} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  rows: { marginTop: spaces.edge, paddingHorizontal: spaces.m, backgroundColor: whiteColor },
  rest: { flex: 1 },
});
