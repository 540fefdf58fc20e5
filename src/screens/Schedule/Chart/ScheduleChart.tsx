import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { useStable } from '~/components/hooks/useStable';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import type { ScheduleDelay, ScheduleMatter, ScheduleNode } from '~/services/Schedule/schedule';
import type { ChartPlace } from './ChartPlace';
import { RowLayers, ScheduleNodeRow } from './RowLayers';
import { getColumns } from './ScheduleColumns';
import { filterScheduleNodes, type ShownNode } from './scheduleFilter';
import { COLUMN_WIDTH, FIXED_WIDTH, ROW_HEIGHT, type Scale, TimeAxis } from './TimeAxis';

interface ScheduleChartProps {
  nodes: readonly ScheduleNode[] | null | undefined;
  delayList: readonly ScheduleDelay[] | null | undefined;
  filterValue: string;
  scale: Scale;
  place: ChartPlace;
  onMatter: (matter: ScheduleMatter) => void;
}

const none: readonly ScheduleDelay[] = [];

/** The matters of a plan as bars over time. Whoever draws it gives it the scale as its key. */
export function ScheduleChart({ nodes, delayList, filterValue, scale, place, onMatter }: ScheduleChartProps) {
  const { width } = useScreenSize();
  const press = useStable(onMatter);
  const { list, start, finish } = useMemo(() => filterScheduleNodes(nodes, filterValue), [nodes, filterValue]);
  const [from, to] = [start.valueOf(), finish.valueOf()];
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same days make the same columns
  const axis = useMemo(
    () => new TimeAxis(scale, start, finish, Math.ceil((width - FIXED_WIDTH) / COLUMN_WIDTH) + 1),
    [scale, from, to, width],
  );
  const columns = useMemo(() => getColumns(axis, place), [axis, place]);
  const stripes = { delayList: delayList ?? none, axis };

  return (
    <DataTable
      isSection
      scrollY
      zebra
      bordered={false}
      columns={columns as TableColumn[]}
      dataSource={list}
      keyExtractor={keyOfMatter}
      renderSectionHeader={({ section }) => <ScheduleNodeRow node={section as ShownNode} />}
      rowHeight={ROW_HEIGHT}
      headerBackgroundColor="#d8e6ff"
      initialNumToRender={12}
      onHorizontalScroll={({ nativeEvent }) => place.follow(nativeEvent.contentOffset.x, axis)}
      renderExtraHeader={() => <RowLayers {...stripes} />}
      renderExtraItem={({ item, index, section }) => (
        <RowLayers {...stripes} matter={item} hasRemark={index === 0 && section?.index === 0} />
      )}
      onRow={(matter) => ({ onPress: () => press(matter), accessibilityRole: 'button' })}
      style={styles.table}
    />
  );
}

const keyOfMatter = (matter: ScheduleMatter, index: number) => matter.id ?? String(index);

const styles = StyleSheet.create({ table: { flex: 1 } });
