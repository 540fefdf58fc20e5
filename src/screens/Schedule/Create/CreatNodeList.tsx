/*
 * Collects the nodes of a first plan in a `PlanCreation` and hands that same object on to the
 * screen for their matters. Rows are edited in place, and more are added when the end of the list
 * is reached. The summary above the table compares the planned length with the contract period and
 * follows it as the days change.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { faultOfDays } from '~/screens/Schedule/shared/days';
import { RowTable } from '~/screens/Schedule/shared/RowTable';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { refuse, Toast } from '~/utils/feedback';
import { PlanCreation } from './PlanCreation';

/** The first step of a plan: its nodes. */
export default observer(function CreatNodeList({ route: { key, params } }: ScreenProps<'CreatNodeList'>) {
  const project = useFormProject(params);
  // Held by this screen for as long as it is mounted, which is why matters entered in the next
  // step survive a step back.
  const [creation] = useState(() => new PlanCreation(project, params.projectPeriod));
  const changed = useUnsavedWork();

  const next = () => {
    // The next screen starts with the first of these nodes and so needs at least one.
    if (!creation.realNodeList.length) refuse('至少输入一个节点');
    // `creation` goes as a function, which the next screen gives to `useState` as its initializer.
    // `baseKey` names the screen that the finished plan replaces: the entry screen if its key was
    // passed, else this one.
    navigate('EditNodeItems', { creation: () => creation, baseKey: params.entryKey ?? key, nodesKey: key });
  };
  return (
    <View style={styles.page}>
      <PeriodSummary creation={creation} />
      <RowTable
        rows={creation.nodeDataList}
        nameTitle="节点名称"
        onChange={changed}
        onEndReached={() => creation.addNodeList()}
        setDays={(row, startDate, finishDate) => {
          const fault = faultOfDays({ startDate, finishDate });
          if (fault) Toast.show(fault);
          else row.setDays(startDate, finishDate);
          return !fault;
        }}
      />
      <FooterButton text="下一步" onPress={next} />
    </View>
  );
});

const PeriodSummary = observer(function PeriodSummary({ creation }: { creation: PlanCreation }) {
  const { projectPeriod, schedulePeriod } = creation;
  // With a contract of 30 days and a plan of 35 the excess is 5. A missing contract period gives 0
  // and so no notice.
  const excess = projectPeriod ? schedulePeriod - projectPeriod : 0;
  return (
    <Row style={styles.summary}>
      <View style={styles.fill}>
        <Text style={styles.heading}>请根据项目情况设置节点</Text>
        {excess > 0 && <Text style={[styles.notice, styles.excess]}>{`该项目延期${excess}天`}</Text>}
      </View>
      <View>
        <Text style={styles.period}>{`合同工期：${projectPeriod ?? ''}天`}</Text>
        <Text style={styles.period}>
          计划工期：<Text style={[styles.period, excess > 0 && styles.excess]}>{schedulePeriod}</Text>天
        </Text>
      </View>
    </Row>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  summary: { minHeight: 65, alignItems: 'center', gap: spaces.s, paddingHorizontal: spaces.edge },
  fill: { flex: 1 },
  heading: { fontSize: 20, fontWeight: '500' },
  notice: { fontSize: 13, marginTop: spaces.xs },
  period: { fontSize: 11, lineHeight: 18, color: '#121212' },
  excess: { color: '#FF1515' },
});
