import Funnel from 'lucide-react-native/icons/funnel';
import Maximize from 'lucide-react-native/icons/maximize';
import Minimize from 'lucide-react-native/icons/minimize';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { normalColor, primaryColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { getItem, setItem } from '~/utils/storage';
import { useTurnedScreen } from '../hooks/useTurnedScreen';
import { ColumnFilterMenu, type FilterValue } from './ColumnFilterMenu';
import { FixedColumnTable, type FixedColumnTableProps } from './FixedColumnTable';
import { leavesOf, sum, widthOf } from './tableLayout';
import type { AnyRow, TableColumn } from './tableProps';
import { VirtualTable, type VirtualTableProps } from './VirtualTable';

export interface EnhancedTableProps<Row = AnyRow> extends FixedColumnTableProps<Row>, VirtualTableProps<Row> {
  /** Offers to turn the screen. */
  hasFullScreen?: boolean;
  /** Offers to hide columns. */
  hasFilter?: boolean;
  /** Names the table in what is remembered about its columns. */
  filterKey?: string;
  /** Whether its screen is the one in view. */
  isFocused?: boolean;
  useFlat?: boolean;
}

/** A table that can be turned to full screen and lets the person choose its columns. */
export function EnhancedTable({
  columns,
  hasFullScreen,
  hasFilter,
  filterKey,
  isFocused,
  useFlat,
  ...table
}: EnhancedTableProps) {
  const { isPortrait, isTurning, turn } = useTurnedScreen();
  const [chosen, choose] = useChosenColumns(columns, hasFilter, filterKey);
  const shownColumns = useMemo(
    () => (hasFilter ? withoutHidden(columns, chosen) : columns),
    [columns, hasFilter, chosen],
  );
  const shown = { ...table, columns: shownColumns, disabled: isFocused === false };
  const FullScreenIcon = isPortrait ? Maximize : Minimize;
  return (
    <SafeAreaView edges={['top', 'left']} style={table.scrollY ? styles.filling : styles.fitting}>
      <View style={styles.tools}>
        {hasFullScreen ? (
          <TouchableOpacity
            style={styles.tool}
            onPress={turn}
            accessibilityRole="button"
            accessibilityLabel={isPortrait ? '全屏' : '退出全屏'}
          >
            <FullScreenIcon size={20} color={normalColor} />
          </TouchableOpacity>
        ) : null}
        {hasFilter ? (
          <ColumnFilterMenu actions={choicesOf(columns)} value={chosen} onChange={choose}>
            <View style={styles.tool}>
              <Funnel size={20} color={primaryColor} />
            </View>
          </ColumnFilterMenu>
        ) : null}
      </View>
      {isTurning ? null : useFlat ? <VirtualTable {...shown} /> : <FixedColumnTable {...shown} />}
    </SafeAreaView>
  );
}

/** What the device remembers of a table; columns that are new to it are shown. */
interface Remembered {
  hidden?: readonly FilterValue[];
}

/** The columns that the person chose to see: all but those hidden before, in this table or an earlier one of its name. */
function useChosenColumns(columns: readonly TableColumn[], hasFilter?: boolean, filterKey?: string) {
  const [hidden, setHidden] = useState<readonly FilterValue[]>();
  const storageKey = `table_filter_key_${filterKey}`;

  useEffect(() => {
    if (!hasFilter) return;
    let isCurrent = true;
    getItem<Remembered>(storageKey).then((stored) => {
      if (isCurrent) setHidden(Array.isArray(stored?.hidden) ? stored.hidden : []);
    });
    return () => {
      isCurrent = false;
    };
  }, [hasFilter, storageKey]);

  const all = useMemo(() => leavesOf(columns).flatMap(({ dataIndex }) => dataIndex ?? []), [columns]);
  const chosen = useMemo(() => (hidden ? all.filter((one) => !hidden.includes(one)) : []), [all, hidden]);
  const choose = (next: FilterValue[]) => {
    const elsewhere = hidden?.filter((one) => !all.includes(one)) ?? [];
    const now = [...elsewhere, ...all.filter((one) => !next.includes(one))];
    setItem(storageKey, { hidden: now } satisfies Remembered);
    setHidden(now);
  };
  return [chosen, choose] as const;
}

const choicesOf = (columns: readonly TableColumn[]) =>
  leavesOf(columns)
    .filter((column) => column.hasFilter || column.fixedFilter)
    .map(({ dataIndex = '', title, fixedFilter }) => ({
      value: dataIndex,
      label: typeof title === 'function' ? title() : title,
      disabled: fixedFilter,
    }));

function withoutHidden(columns: readonly TableColumn[], chosen: readonly FilterValue[]): TableColumn[] {
  return columns.flatMap((column) => {
    const { children, dataIndex, hasFilter, fixedFilter } = column;
    if (!children?.length) {
      return dataIndex === undefined || !hasFilter || fixedFilter || chosen.includes(dataIndex) ? column : [];
    }
    const left = withoutHidden(children, chosen);
    return left.length ? { ...column, children: left, width: sum(left.map(widthOf)) } : [];
  });
}

const styles = StyleSheet.create({
  filling: { flexGrow: 1, flexShrink: 1 },
  fitting: { flexShrink: 1 },
  tools: { flexDirection: 'row', justifyContent: 'flex-end' },
  tool: { width: touchSize, height: touchSize, alignItems: 'center', justifyContent: 'center' },
});
