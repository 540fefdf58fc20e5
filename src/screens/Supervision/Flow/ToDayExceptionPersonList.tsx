/*
 * Lists the people involved in today's exceptions, each with their nodes on one line. A single
 * load for the project supplies the rows directly, without totals or a chart.
 */
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { RefreshList } from '~/components/lists/RefreshList';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor } from '~/theme/colors';
import { ExceptionListHeader } from './ExceptionListHeader';
import { ExceptionPersonRow } from './ExceptionPersonRow';

/** Who had to do with today's exceptions. */
export default function ToDayExceptionPersonList({ route: { params } }: ScreenProps<'ToDayExceptionPersonList'>) {
  const { superviseStore } = useStores();
  const { projectId } = useFormProject(params);
  const load = useLoaded(() => superviseStore.fetchSupervisionTodayPerson({ projectId }), projectId);
  // Joining turns 采购 and 收料 into 采购/收料, while a person without a nodes list gets undefined as
  // text. The header is given no onPress, so rows stay in the order delivered.
  return (
    <RefreshList
      load={load}
      data={load.data}
      style={{ backgroundColor: newBackgroundColor }}
      renderHeader={<ExceptionListHeader leftText="异常人员" rightText="异常节点" />}
      renderRow={({ item }) => <ExceptionPersonRow person={item} text={item.nodes?.join('/')} />}
    />
  );
}
