import { useMemo } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { useStable } from '~/components/hooks/useStable';
import type { DataTableProps } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { type ExceptionSection, ExceptionTableFrame } from '~/screens/Supervision/shared/ExceptionTableFrame';
import { useCalling } from '~/screens/Supervision/shared/useCalling';
import { useCurrentPlace } from '~/screens/Supervision/shared/useCurrentPlace';
import { linkColor } from '~/theme/colors';
import { fontSizes, touchSize } from '~/theme/sizes';
import type { ExceptionScreen, UrgeKind } from './urgeKinds';
import { useExceptionUrge } from './useExceptionUrge';

/** What the columns of a kind are made from. */
export interface ExceptionContext extends ExceptionScreen {
  /** How many rows there are. */
  count: number;
}

export type ExceptionColumns<Row> = (context: ExceptionContext) => TableColumn<Row>[];

interface ExceptionTableProps<Row> {
  /** What the screen was opened for. Without a project its rows are those of the current company and project. */
  screen: ExceptionScreen;
  topText: string;
  load: () => Promise<readonly Row[] | { sections: readonly ExceptionSection<Row>[] }>;
  columns: ExceptionColumns<Row>;
  rowKey?: DataTableProps<Row>['rowKey'];
  action?: { text: string; width?: number; onPress: (row: Row) => unknown };
}

const isList = (data: unknown): data is readonly unknown[] => Array.isArray(data);

/** The exceptions of one kind as the screen has loaded them for itself. */
export function ExceptionTable<Row>({
  screen: { projectId, projectName },
  topText,
  load,
  columns,
  rowKey = 'id',
  action,
}: ExceptionTableProps<Row>) {
  const place = useCurrentPlace();
  const loaded = useLoaded(load, projectId ?? place);
  const { data } = loaded;
  // What was opened from a row may have been dealt with.
  useShownAgain(loaded.reload);
  const sections = isList(data) ? [{ list: data }] : (data?.sections ?? []);
  const count = sections[0]?.list.length ?? 0;

  const act = useStable(action?.onPress);
  const { text, width = 75 } = action ?? {};
  const shown = useMemo(() => {
    const own = columns({ projectId, projectName, count });
    return text ? [...own, actionColumn(text, width, act)] : own;
  }, [columns, projectId, projectName, count, text, width, act]);

  return <ExceptionTableFrame topText={topText} load={loaded} sections={sections} columns={shown} rowKey={rowKey} />;
}

interface UrgeTableProps<Row> extends Omit<ExceptionTableProps<Row>, 'action'> {
  kind: UrgeKind<Row>;
  actionWidth?: number;
}

/** Exceptions whose rows can be urged. */
export function UrgeTable<Row extends object>({ kind, actionWidth, ...table }: UrgeTableProps<Row>) {
  const [urge, sheets] = useExceptionUrge(kind, table.screen);
  return (
    <>
      <ExceptionTable {...table} action={{ text: '催一下', width: actionWidth, onPress: urge }} />
      {sheets}
    </>
  );
}

interface CallTableProps<Row> extends Omit<ExceptionTableProps<Row>, 'action'> {
  calleeOf: (row: Row) => { name?: string | null; phone?: string | null };
  actionWidth?: number;
}

/** Exceptions that are already done: one can only call whoever did it. */
export function CallTable<Row>({ calleeOf, actionWidth, ...table }: CallTableProps<Row>) {
  const [ask, dialog] = useCalling();
  return (
    <>
      <ExceptionTable
        {...table}
        action={{ text: '打电话', width: actionWidth, onPress: (row) => ask(calleeOf(row)) }}
      />
      {dialog}
    </>
  );
}

const actionColumn = <Row,>(text: string, width: number, onPress: (row: Row) => unknown): TableColumn<Row> => ({
  title: '操作',
  key: 'action',
  width,
  align: 'center',
  render: (_, row) => (
    <TouchableOpacity style={styles.action} onPress={() => onPress(row)} accessibilityRole="button">
      <Text style={styles.text}>{text}</Text>
    </TouchableOpacity>
  ),
});

const styles = StyleSheet.create({
  action: { alignSelf: 'stretch', minHeight: touchSize, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: fontSizes.body, color: linkColor },
});
