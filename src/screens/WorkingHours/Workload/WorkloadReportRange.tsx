import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { FieldRow } from '~/components/form/FieldRow';
import TextareaField from '~/components/form/fields/TextareaField';
import { useHere } from '~/components/hooks/useHere';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { pickerDate } from '~/components/pickers/picker';
import { LoadState } from '~/components/states/LoadState';
import { NoContentView } from '~/components/states/NoContentView';
import { Text } from '~/components/text/Text';
import { alertBySystem } from '~/native/systemDialog';
import { closeScreen, navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { refuse } from '~/utils/feedback';
import { faultOfReportEnd } from './report';

/** Chooses up to which day a team's hours are reported. */
export default function WorkloadReportRange({ route: { key, params } }: ScreenProps<'WorkloadReportRange'>) {
  const { workload } = useStores();
  const { teamId } = params;
  const here = useHere();
  // What it may say at once isn't said over another screen.
  const { data, isLoaded, loading, reload } = useLoaded(() => here(workload.getWorkloadDateRange(teamId)), teamId);
  const isAuditing = Boolean(data?.isAuditing);
  useEffect(() => {
    if (isAuditing) {
      alertBySystem('您已经提交了工时上报审批，请在审批结束后再进行发起').then(() => closeScreen(key));
    }
  }, [isAuditing, key]);

  const [chosenEnd, setChosenEnd] = useState<string>();
  const [remark, setRemark] = useState('');
  const markChanged = useUnsavedWork();
  const [, run] = useRunning();
  if (!isLoaded || !data) return <LoadState loading={loading} onRefresh={reload} />;

  const start = data.startDate && !isAuditing ? String(formatDate(data.startDate)) : undefined;
  const latest = data.endDate && !isAuditing ? String(formatDate(data.endDate)) : undefined;
  const end = chosenEnd ?? latest;
  if (!isAuditing && !(start && latest && start <= latest)) return <NoContentView textTips="暂无可上报的工时" />;

  const chooseEnd = async () => {
    if (!start || !latest) return;
    const picked = await pickerDate({ selectedValue: end });
    const fault = faultOfReportEnd(picked, start, latest);
    if (fault) return alertBySystem(fault);
    setChosenEnd(picked);
  };
  const goOn = () => {
    if (!start || !end) refuse('暂无可上报的工时');
    navigate('WorkloadReportTable', { teamId, startTime: start, endTime: end, remark, pageKey: key });
  };

  return (
    <View style={styles.page}>
      <FormScrollView>
        <Text style={styles.hint}>请选择提交范围</Text>
        <View style={styles.rows}>
          <FieldRow label="开始时间" value={start} noBorder={false} isSpace={false} />
          <FieldRow label="结束时间" value={end} hasArrow onPress={() => void run(chooseEnd)} />
        </View>
        <Text style={styles.hint}>开始/结束时间不能晚于当前日期的前一日</Text>
        <View style={styles.rows}>
          <TextareaField
            label="备注"
            placeholder="请输入备注信息"
            value={remark}
            onChange={(text) => {
              markChanged();
              setRemark(text ?? '');
            }}
          />
        </View>
        <Text style={styles.hint}>提交后的工时不可再进行修改</Text>
      </FormScrollView>
      <FooterButton text="下一步" onPress={goOn} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  hint: { paddingHorizontal: spaces.m, paddingVertical: spaces.s, fontSize: fontSizes.note, color: grayTextColor },
  rows: { paddingHorizontal: spaces.m, backgroundColor: whiteColor },
});
