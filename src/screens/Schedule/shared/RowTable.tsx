import { observer } from 'mobx-react-lite';
import { type ReactElement, type ReactNode, type Ref, useImperativeHandle, useMemo, useRef } from 'react';
import { type GestureResponderEvent, type SectionList, StyleSheet, TouchableOpacity, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { useStable } from '~/components/hooks/useStable';
import { DateRangeSheet, type DateRangeSheetProps } from '~/components/pickers/DateRangeSheet';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { dangerColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { getToday } from '~/utils/date';
import { dayText } from './days';
import type { PlanRow } from './planRows';
import { useAsked } from './useAsked';

interface RowSection<Row extends PlanRow> {
  key: string;
  data: readonly Row[];
}

export interface RowTableHandle {
  /** Scrolls to a line of the sections, be it a node or a matter. */
  show: (row: PlanRow) => void;
}

interface RowTableProps<Row extends PlanRow, Section> {
  ref?: Ref<RowTableHandle>;
  rows?: readonly Row[];
  /** In place of `rows`, under headers of their own. */
  sections?: readonly Section[];
  renderSectionHeader?: (section: Section, askDays: (row: PlanRow) => void) => ReactElement;
  /** Stays above the table. */
  head?: (askDays: (row: PlanRow) => void) => ReactElement;
  nameTitle: string;
  /** Told of everything typed or chosen. */
  onChange: () => void;
  /** Gives a row its days; answering false refuses them. */
  setDays: (row: PlanRow, start: string, finish: string) => boolean;
  onNumber?: (row: Row, event: GestureResponderEvent) => void;
  onEndReached?: () => void;
  /** How the date sheet is worded. */
  sheet?: Pick<DateRangeSheetProps, 'title' | 'startDateText' | 'endDateText'>;
  /** Below the last row. */
  footer?: ReactNode;
}

/** Beside the name, which takes the rest. */
export const columnWidths = { number: 45, days: 104, duration: 54 };

/** Rows of a plan with number, name, days and duration. A letter typed redraws its own cell only. */
export const RowTable = observer(function RowTable<Row extends PlanRow, Section extends RowSection<Row>>({
  ref,
  rows,
  sections,
  renderSectionHeader,
  head,
  nameTitle,
  onChange,
  setDays,
  onNumber,
  onEndReached,
  sheet,
  footer,
}: RowTableProps<Row, Section>) {
  const dates = useAsked<PlanRow>();
  const askDays = useStable(dates.open) as (row: PlanRow) => void;
  const changed = useStable(onChange) as () => void;
  const pressNumber = useStable(onNumber);
  const hasActions = Boolean(onNumber);
  const list = useRef<SectionList>(null);
  const goal = useRef<{ row: PlanRow; tries: number }>(undefined);

  const scroll = () => {
    const row = goal.current?.row;
    if (!row) return;
    for (const [sectionIndex, { key, data }] of (sections ?? []).entries()) {
      const at = (data as readonly PlanRow[]).indexOf(row);
      if (at >= 0 || key === row.key) return list.current?.scrollToLocation({ sectionIndex, itemIndex: at + 1 });
    }
  };
  /** The list knows only the places of what it has drawn: goes to the end of that, and on from there. */
  const comeCloser = () => {
    if (!goal.current || ++goal.current.tries > 50) return;
    list.current?.getScrollResponder()?.scrollToEnd({ animated: false });
    setTimeout(scroll, 30);
  };
  useImperativeHandle(ref, () => ({
    show: (row) => {
      goal.current = { row, tries: 0 };
      scroll();
    },
  }));

  const columns = useMemo<TableColumn<Row>[]>(
    () => [
      {
        title: ' ',
        width: columnWidths.number,
        align: 'center',
        style: styles.tight,
        render: (_, row, index) =>
          hasActions ? (
            <TouchableOpacity
              style={styles.number}
              onPress={(event) => pressNumber(row, event)}
              accessibilityRole="button"
              accessibilityLabel={`第${index + 1}行操作`}
            >
              <Text style={styles.action}>{index + 1}</Text>
            </TouchableOpacity>
          ) : (
            index + 1
          ),
      },
      {
        title: nameTitle,
        flex: 1,
        style: styles.tight,
        render: (_, row) => <NameInput row={row} label={nameTitle} onChange={changed} />,
      },
      {
        title: '起止时间',
        width: columnWidths.days,
        align: 'center',
        style: styles.tight,
        render: (_, row) => <DaysCell row={row} onPress={askDays} />,
      },
      { title: '工期', width: columnWidths.duration, align: 'center', render: (_, row) => <Duration row={row} /> },
    ],
    [nameTitle, hasActions, changed, askDays, pressNumber],
  );

  const row = dates.asked?.subject;
  const today = getToday();
  return (
    <>
      {head?.(askDays)}
      <DataTable
        useFlat
        scrollY
        listRef={list}
        onScrollToIndexFailed={comeCloser}
        isSection={Boolean(sections)}
        columns={columns as TableColumn[]}
        dataSource={sections ?? rows}
        renderSectionHeader={renderSectionHeader && (({ section }) => renderSectionHeader(section as Section, askDays))}
        stickySectionHeadersEnabled
        keyExtractor={keyOfRow}
        borderColor="#E4E5E7"
        hasSideBorder={false}
        headerBackgroundColor="#E4E5E7"
        headerStyle={styles.header}
        style={styles.table}
        onEndReached={onEndReached}
        ListFooterComponent={footer ?? <View style={styles.footer} />}
      />
      {row && (
        <DateRangeSheet
          key={dates.asked?.turn}
          visible={dates.asked?.isOpen}
          title="提交进度"
          {...sheet}
          type="day"
          hasOwnCheck
          startDate={dayText(row.startDate) || today}
          endDate={dayText(row.finishDate) || today}
          onSubmit={(start, finish) => {
            if (setDays(row, start, finish)) onChange();
            else dates.refuse(row);
          }}
          onClose={dates.close}
        />
      )}
    </>
  );
});

const keyOfRow = (row: PlanRow) => row.key;

interface NameInputProps {
  row: PlanRow;
  label: string;
  onChange: () => void;
}

export const NameInput = observer(function NameInput({ row, label, onChange }: NameInputProps) {
  return (
    <AppTextInput
      multiline
      submitBehavior="blurAndSubmit"
      style={[styles.input, asHighAsText]}
      placeholder={`请输入${row.kind}名称`}
      placeholderTextColor={row.isRefused ? dangerColor : '#bcbcbc'}
      accessibilityLabel={label}
      value={row.name}
      onChangeText={(name) => {
        if (row.rename(name)) onChange();
      }}
    />
  );
});

interface DaysCellProps {
  row: PlanRow;
  onPress: (row: PlanRow) => void;
}

export const DaysCell = observer(function DaysCell({ row, onPress }: DaysCellProps) {
  const start = dayText(row.startDate);
  const finish = dayText(row.finishDate);
  // With nothing missing it is the days that don't fit.
  const isWrong = row.isRefused && (row.isComplete || !start || !finish);
  return (
    <TouchableOpacity
      style={styles.days}
      onPress={() => onPress(row)}
      accessibilityRole="button"
      accessibilityLabel={`${row.kind}起止时间`}
    >
      {start || finish ? (
        <>
          <Text style={[styles.day, isWrong && styles.wrong]}>{start}</Text>
          <Text style={[styles.day, isWrong && styles.wrong]}>{finish}</Text>
        </>
      ) : (
        <Text style={[styles.choose, isWrong && styles.wrong]}>请选择</Text>
      )}
    </TouchableOpacity>
  );
});

export const Duration = observer(function Duration({ row }: { row: PlanRow }) {
  return <Text style={styles.duration}>{row.projectTime ?? ''}</Text>;
});

/** Phones do so by themselves; a browser would keep room for a second line. */
const asHighAsText = 'document' in globalThis ? ({ fieldSizing: 'content' } as object) : undefined;

const styles = StyleSheet.create({
  table: { flex: 1 },
  header: { minHeight: 50 },
  footer: { height: 34 },
  tight: { paddingVertical: 0, paddingHorizontal: 0 },
  number: { alignSelf: 'stretch', minHeight: touchSize, alignItems: 'center', justifyContent: 'center' },
  action: { color: primaryColor, fontSize: fontSizes.body },
  input: {
    alignSelf: 'stretch',
    minHeight: 48,
    paddingVertical: spaces.edge,
    paddingHorizontal: spaces.s,
    textAlignVertical: 'center',
  },
  days: { minHeight: 48, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  day: { fontSize: fontSizes.body, lineHeight: 20, color: '#272C45' },
  choose: { fontSize: fontSizes.body, color: '#bcbcbc' },
  wrong: { color: dangerColor },
  duration: { fontSize: fontSizes.body },
});
