import { NavigationContext } from '@react-navigation/native';
import Funnel from 'lucide-react-native/icons/funnel';
import Maximize from 'lucide-react-native/icons/maximize';
import Minimize from 'lucide-react-native/icons/minimize';
import { useContext, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Orientation from 'react-native-orientation-locker';
import { SafeAreaView } from 'react-native-safe-area-context';
import { normalColor, primaryColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { getItem, setItem } from '~/utils/storage';
import { useScreenSize } from '../hooks/useScreenSize';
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
  const { isPortrait, isTurning, turn } = useTurning();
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

/** Turns the screen. The table is away meanwhile, or it would be laid out twice. */
function useTurning() {
  const { width, height } = useScreenSize();
  const isPortrait = height >= width;
  const [isTurning, setTurning] = useState(false);

  const navigation = useContext(NavigationContext);
  const hasTurned = useRef(false);

  // Every other screen is made for an upright phone.
  useEffect(() => {
    const turnBack = () => {
      if (hasTurned.current) Orientation.lockToPortrait();
      hasTurned.current = false;
    };
    const stop = navigation?.addListener('blur', turnBack);
    return () => {
      stop?.();
      turnBack();
    };
  }, [navigation]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the screen has turned
  useEffect(() => setTurning(false), [isPortrait]);

  useEffect(() => {
    if (!isTurning) return;
    const turning = setTimeout(isPortrait ? Orientation.lockToLandscape : Orientation.lockToPortrait, 100);
    // The table comes back even if the screen doesn't turn.
    const givingUp = setTimeout(() => setTurning(false), 1500);
    return () => {
      clearTimeout(turning);
      clearTimeout(givingUp);
    };
  }, [isTurning, isPortrait]);

  const turn = () => {
    hasTurned.current = isPortrait;
    setTurning(true);
  };
  return { isPortrait, isTurning, turn };
}

/** The columns that the person chose to see, remembered on the device. */
function useChosenColumns(columns: readonly TableColumn[], hasFilter?: boolean, filterKey?: string) {
  const [chosen, setChosen] = useState<readonly FilterValue[]>([]);
  const storageKey = `table_filter_key_${filterKey}`;

  useEffect(() => {
    if (!hasFilter) return;
    let isCurrent = true;
    getItem<FilterValue[]>(storageKey).then((stored) => {
      const all = leavesOf(columns).flatMap(({ dataIndex }) => dataIndex ?? []);
      if (isCurrent) setChosen(Array.isArray(stored) ? stored : all);
    });
    return () => {
      isCurrent = false;
    };
  }, [columns, hasFilter, storageKey]);

  const choose = (next: FilterValue[]) => {
    setItem(storageKey, next);
    setChosen(next);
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
