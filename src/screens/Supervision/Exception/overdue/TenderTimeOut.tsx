import { StyleSheet } from 'react-native';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { LateTender } from '~/services/Supervision/exception';
import { useStores } from '~/stores/useStores';
import { grayTextColor } from '~/theme/colors';
import { DaysCell, LinesCell } from '../cells';
import { type ExceptionColumns, UrgeTable } from '../ExceptionTable';
import { tenderTimeOut } from '../urgeKinds';

export default function TenderTimeOut({ route: { params } }: ScreenProps<'TenderTimeOut'>) {
  const { exceptionStore } = useStores();
  return (
    <UrgeTable
      kind={tenderTimeOut}
      screen={params}
      topText="当前投标节点已超过规定完成时间"
      load={() => exceptionStore.fetchTenderTimeOut()}
      columns={columns}
      rowKey="taskId"
    />
  );
}

const columns: ExceptionColumns<LateTender> = () => [
  {
    title: '任务节点名称 责任人',
    dataIndex: 'taskName',
    render: (name, { assigneeName, commonProcess }) => (
      <LinesCell
        name={
          <>
            {name || '--'}
            {assigneeName ? <Text style={styles.assignee}>{`(${assigneeName})`}</Text> : null}
          </>
        }
        note={commonProcess?.name}
      />
    ),
  },
  { title: '到期日期', width: 105, dataIndex: 'deadline', render: (date) => <DaysCell date={date} /> },
];

const styles = StyleSheet.create({ assignee: { color: grayTextColor } });
