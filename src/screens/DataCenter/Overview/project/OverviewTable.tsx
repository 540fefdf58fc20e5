import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import type { Loaded } from '~/components/hooks/useLoaded';
import { RetryLine } from '~/components/states/RetryLine';
import { DataTable } from '~/components/table/DataTable';
import type { OnRow, TableColumn } from '~/components/table/tableProps';

interface OverviewTableProps<Row> {
  load: Loaded;
  rows?: readonly Row[] | null;
  columns: readonly TableColumn<Row>[];
  rowKey?: keyof Row & string;
  emptyTitle: string;
  onRow?: OnRow<Row>;
  /** Opens the whole list. */
  onMore: () => void;
}

/** As many rows of a list as the service sends for its card, and the way to all of them. */
export const OverviewTable = <Row,>({ load, rows, emptyTitle, onMore, ...table }: OverviewTableProps<Row>) => (
  <View style={styles.box}>
    {load.isLoaded && (
      <>
        <DataTable
          hasEmpty
          hasSideBorder
          large
          {...table}
          emptyCode="table"
          emptyTitle={emptyTitle}
          dataSource={rows ?? undefined}
        />
        {rows?.length ? (
          <Button block transparent onPress={onMore}>
            查看更多
          </Button>
        ) : null}
      </>
    )}
    {/* A reload has the page's own sign. */}
    {!(load.isLoaded && load.loading === 1) && <RetryLine loading={load.loading} onRetry={load.reload} />}
  </View>
);

// As high as a short table, so that the cards below stay where they are while another choice loads.
const styles = StyleSheet.create({ box: { minHeight: 160, justifyContent: 'center', paddingTop: 8 } });
