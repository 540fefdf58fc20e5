import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SwitchToggle } from '~/components/controls/SwitchToggle';
import { FieldRow } from '~/components/form/FieldRow';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import { Row } from '~/components/layout/Row';
import { picker } from '~/components/pickers/picker';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { alertBySystem } from '~/native/systemDialog';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { WorkloadCalcRule } from '~/services/WorkingHours/workload';
import { useStores } from '~/stores/useStores';
import { grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { getTimeTextData, getWorkHourData } from '~/utils/calendar';
import { refuse, Toast } from '~/utils/feedback';
import { endDayOf, endDays, faultOfEnd, faultOfHours, type RuleForm, sayTime, toForm, toRule } from './calcRule';

/** How a team's hours are counted. */
export default function WorkloadCalcRuleSetting({ route: { params } }: ScreenProps<'WorkloadCalcRuleSetting'>) {
  const { workload } = useStores();
  const { teamId, confirm: onSaved } = params;
  const { data, isLoaded, loading, reload } = useLoaded(() => workload.getWorkloadCalcRule(teamId), teamId);
  if (!isLoaded || !data?.id) return <LoadState loading={loading} onRefresh={reload} isGone />;
  const tell = () => {
    reload();
    onSaved?.();
  };
  return <Rule key={teamId} rule={data} onSaved={tell} />;
}

function Rule({ rule, onSaved }: { rule: WorkloadCalcRule; onSaved: () => unknown }) {
  const { workload } = useStores();
  const [form, setForm] = useState(() => toForm(rule));
  const [isChanged, setChanged] = useState(false);
  const [, run] = useRunning();
  useLeaveGuard(() => isChanged && confirmLoss(), { mayHoldWork: () => isChanged });
  const change = (fields: Partial<RuleForm>) => {
    setChanged(true);
    setForm((before) => ({ ...before, ...fields }));
  };

  useHeaderButton('保存', async () => {
    if (form.isOpenOvertime && !form.overStartTime) refuse('请选择加班开始时间');
    if (form.isOpenOvertime && !form.overEndTime) refuse('请选择加班结束时间');
    await workload.updateWorkloadCalcRule(toRule(rule.id, form));
    Toast.show('保存成功');
    setChanged(false);
    onSaved();
  });

  const chooseHours = async (field: 'minHours' | 'workConvert', title: string) => {
    const [picked] = await picker({
      pickerTitleText: title,
      pickerData: getWorkHourData(0.5, 24),
      selectedValue: [`${form[field]}小时`],
    });
    const hours = Number.parseFloat(picked);
    const fault = faultOfHours({ ...form, [field]: hours }, field);
    if (fault) return alertBySystem(fault);
    change({ [field]: hours });
  };
  const chooseFactor = async () => {
    const [picked] = await picker({
      pickerTitleText: '工时换算',
      pickerData: [3, 2.5, 2, 1.5, 1].map((factor) => `${factor}倍工时`),
      selectedValue: [`${form.overCalcRule}倍工时`],
    });
    change({ overCalcRule: Number.parseFloat(picked) });
  };
  const chooseStart = async () => {
    const picked = await picker({
      pickerTitleText: '开始时间',
      pickerData: getTimeTextData(),
      selectedValue: wheelsAt(form.overStartTime),
    });
    change({ overStartTime: readTime(picked) });
  };
  const chooseEnd = async () => {
    const { overStartTime, overEndTime } = form;
    const [day, ...time] = await picker({
      pickerTitleText: '结束时间',
      pickerData: [endDays, ...getTimeTextData()],
      selectedValue: [endDayOf(overStartTime, overEndTime), ...wheelsAt(overEndTime)],
    });
    const end = readTime(time);
    const fault = faultOfEnd(overStartTime, end, day);
    if (fault) return alertBySystem(fault);
    change({ overEndTime: end });
  };

  const row = (label: string, value: string | undefined, choose: () => unknown) => (
    <FieldRow label={label} value={value} hasArrow noBorder={false} isSpace={false} onPress={() => void run(choose)} />
  );
  const { overStartTime, overEndTime } = form;
  return (
    <ScrollView>
      <View style={styles.rows}>
        <FieldRow label="工时换算规则" value={rule.workConvertText || '-'} />
      </View>
      <View style={styles.rows}>
        <SwitchRow title="上工时长设置" value={form.isOpenLimit} onChange={(isOpenLimit) => change({ isOpenLimit })} />
        {row('最小工时', `${form.minHours}小时`, () => chooseHours('minHours', '最小工时'))}
        {row('标准工时', `${form.workConvert}小时`, () => chooseHours('workConvert', '标准工时'))}
      </View>
      <Text style={styles.tip}>{rule.minHoursDesc}</Text>
      <View style={styles.rows}>
        <SwitchRow
          title="加班设置"
          value={form.isOpenOvertime}
          onChange={(isOpenOvertime) => change({ isOpenOvertime })}
        />
        {row('开始时间', overStartTime && sayTime('当天', overStartTime), chooseStart)}
        {row('结束时间', overEndTime && sayTime(endDayOf(overStartTime, overEndTime), overEndTime), chooseEnd)}
        {row('工时换算', `${form.overCalcRule}倍工时`, chooseFactor)}
      </View>
      <Text style={styles.tip}>{rule.overTimeDesc}</Text>
    </ScrollView>
  );
}

/** 18:30 as the wheels stand at it. */
const wheelsAt = (time = '00:00') => [`${time.slice(0, 2)}时`, `${time.slice(3)}分`];
const readTime = ([hour, minute]: string[]) => `${hour.slice(0, 2)}:${minute.slice(0, 2)}`;

const SwitchRow = ({ title, value, onChange }: { title: string; value: boolean; onChange: (on: boolean) => void }) => (
  <Row style={styles.switch}>
    <Text style={styles.title}>{title}</Text>
    <SwitchToggle style={styles.toggle} value={value} onValueChange={onChange} accessibilityLabel={title} />
  </Row>
);

const styles = StyleSheet.create({
  rows: { marginTop: spaces.edge, paddingHorizontal: spaces.m, backgroundColor: whiteColor },
  switch: { alignItems: 'center', justifyContent: 'space-between', minHeight: 56 },
  title: { fontSize: fontSizes.title, fontWeight: 'bold' },
  toggle: { alignSelf: 'center' },
  tip: { paddingHorizontal: spaces.m, paddingVertical: spaces.s, fontSize: fontSizes.note, color: grayTextColor },
});
