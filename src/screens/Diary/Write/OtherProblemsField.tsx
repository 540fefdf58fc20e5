import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { FieldRow } from '~/components/form/FieldRow';
import type { FieldComponentProps } from '~/components/form/types';
import { useHere } from '~/components/hooks/useHere';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { useStable } from '~/components/hooks/useStable';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { navigate, push } from '~/navigation/navigate';
import { sectionsOf } from '~/screens/Diary/shared/problemSections';
import type { SiteProblem } from '~/services/Diary/diary';
import { useStores } from '~/stores/useStores';
import { fontSizes, spaces } from '~/theme/sizes';
import { confirm, refuse } from '~/utils/feedback';
import { freeNumber, identityOf, isSame, withProblem } from './problemRules';
import { SiteProblemRow } from './SiteProblemRow';

interface OtherProblemsFieldProps extends FieldComponentProps<readonly SiteProblem[] | null> {
  projectId?: string;
  projectName?: string;
  /** A saved diary is being changed. */
  update?: boolean;
  /** Whose orders can be taken over. */
  date?: string | null;
}

/** What else was wrong on the site: taken over from the day's orders, or entered here. */
export function OtherProblemsField({
  label,
  value,
  onChange,
  projectId,
  projectName,
  update,
  date,
}: OtherProblemsFieldProps) {
  const { diaryStore } = useStores();
  const problems = value ?? [];
  // The list as it is when the problem comes back.
  const put = useStable((problem: SiteProblem) => onChange?.(withProblem(problems, problem)));
  const edit = (currentInfo: SiteProblem) =>
    push('OtherProblemCreate', { projectId, projectName, currentInfo, callBackInfo: put });
  const [, run] = useRunning();
  const here = useHere();
  const loadOrders = async () => (date ? diaryStore.fetchSynchroData({ projectId, date }) : []);
  const orders = useLoaded(loadOrders, { projectId, date });
  const synchronise = () =>
    run(async () => {
      const synchroData = orders.loading === 0 && orders.data ? orders.data : await here(loadOrders());
      if (!synchroData.length) refuse('今日没有可同步的整改单');
      push('SynchProblemList', { synchroData, initSelectList: problems, callBack: (list) => onChange?.(list) });
    });
  const remove = (problem: SiteProblem) =>
    run(async () => {
      await confirm('删除后施工日志将不同步该条数据，是否确认删除？', '提示', { confirm: '删除', isDanger: true });
      onChange?.(problems.filter((one) => !isSame(one, problem)));
    });

  return (
    <View>
      {sectionsOf(problems).map(({ title, list }) => (
        <FieldRow key={title} label={title} inline={false}>
          <View style={styles.list}>
            {list.map((problem, index) => (
              <SiteProblemRow
                key={identityOf(problem)}
                item={problem}
                index={index}
                update={update}
                onDelete={remove}
                onItem={({ sourceId }) => sourceId && navigate('RectifyDetails', { id: sourceId })}
                onChange={edit}
              />
            ))}
          </View>
        </FieldRow>
      ))}
      <Row style={styles.add}>
        <Text style={styles.label}>{label}</Text>
        <Button bordered style={!orders.data?.length && styles.pale} onPress={synchronise}>
          同步整改单问题
        </Button>
      </Row>
      <FieldRow
        hasArrow
        label="材料、进度、安全、质量或其他问题"
        labelStyle={styles.kinds}
        placeholder="请填写"
        onPress={() => edit({ idx: freeNumber(problems) })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { width: '100%' },
  add: { alignItems: 'center', justifyContent: 'space-between', paddingVertical: spaces.edge },
  kinds: { fontSize: fontSizes.body },
  label: { fontSize: 18, fontWeight: 'bold', color: '#121212' },
  pale: { opacity: 0.5 },
});
