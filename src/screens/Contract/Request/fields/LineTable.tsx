import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { ButtonListBar } from '~/components/controls/ButtonListBar';
import { FieldRow } from '~/components/form/FieldRow';
import type { FieldComponentProps } from '~/components/form/types';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import type { ContractMaterialLine } from '~/services/Contract/contract';
import { primaryColor, warningColor, whiteColor } from '~/theme/colors';

/** The frame of a field that holds a list. */
export const ListFrame = ({
  label,
  required,
  errors,
  children,
}: Pick<FieldComponentProps, 'label' | 'required' | 'errors'> & { children: ReactNode }) => (
  <FieldRow inline={false} label={label} required={required} errors={errors}>
    <View style={styles.fill}>{children}</View>
  </FieldRow>
);

interface LineTableProps<Line> {
  columns: readonly TableColumn<Line>[];
  lines: readonly Line[];
  /** What a line has once it is filled in; an empty one invites to do so there. */
  nameKey?: keyof Line & string;
  /** Without it the table is only read. `byRow` tells a tap on the row from one on its button. */
  onEdit?: (index: number, byRow: boolean) => void;
  addText: string;
  onAdd: () => void;
}

/** Lines are told apart by their position: those that were typed have no id. */
export function LineTable<Line>({ columns, lines, nameKey, onEdit, addText, onAdd }: LineTableProps<Line>) {
  const inviting = columns.map((column): TableColumn<Line> => {
    if (!onEdit || !nameKey || column.dataIndex !== nameKey) return column;
    const { render = (value) => value } = column;
    return {
      ...column,
      render: (value, row, index) =>
        value ? render(value, row, index) : <Text style={styles.invitation}>点击填写</Text>,
    };
  });
  const action: TableColumn<Line> = {
    title: '操作',
    key: 'action',
    width: 125,
    align: 'center',
    render: (_, __, index) => <CellButton text="编辑" onPress={() => onEdit?.(index, false)} />,
  };
  return (
    <>
      <DataTable
        columns={onEdit ? [...inviting, action] : columns}
        dataSource={lines}
        rowKey={(_, index) => index}
        borderColor="#DDE1E8"
        onRow={onEdit && ((_, index) => ({ onPress: () => onEdit(index, true) }))}
      />
      {onEdit && <ButtonListBar buttonList={[{ buttonName: addText, onPress: onAdd }]} style={styles.bar} />}
    </>
  );
}

export const positionColumn: TableColumn = {
  title: '',
  key: 'position',
  width: 40,
  fixed: true,
  align: 'center',
  render: (_, __, index) => index + 1,
};

export const textColumn = (title: string, dataIndex: string, width: number): TableColumn => ({
  title,
  dataIndex,
  width,
  align: 'center',
});

export const CellButton = ({ text, bordered, onPress }: { text: string; bordered?: boolean; onPress?: () => void }) => (
  <Button
    bordered={bordered}
    transparent={!bordered}
    onPress={onPress}
    style={styles.button}
    textStyle={styles.buttonText}
  >
    {text}
  </Button>
);

export const CellHint = ({ text }: { text: string }) => <Text style={styles.hint}>{text}</Text>;

export function NameCell({ line }: { line: ContractMaterialLine }) {
  const { materialName, origin, source, consumption } = line;
  const wasAppliedFor = line.isPurchaseRequisitions || line.isMaterialApply;
  const isBeyondBudget = Boolean(materialName) && !wasAppliedFor && origin === 1 && (source === 2 || source === 3);
  return (
    <View style={styles.name}>
      {isBeyondBudget && <Text style={styles.badge}>预算外</Text>}
      <Text numberOfLines={3} style={styles.text}>
        {materialName}
      </Text>
      {consumption ? <CellHint text={`预算量: ${consumption}个`} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: { backgroundColor: whiteColor },
  button: { alignSelf: 'center', height: 32, minHeight: 32 },
  buttonText: { fontSize: 14 },
  invitation: { fontSize: 14, color: primaryColor },
  name: { alignSelf: 'stretch', alignItems: 'flex-start', gap: 2 },
  text: { fontSize: 14 },
  hint: { fontSize: 11, color: warningColor },
  badge: {
    overflow: 'hidden',
    paddingHorizontal: 4,
    borderRadius: 3,
    fontSize: 10,
    lineHeight: 15,
    color: whiteColor,
    backgroundColor: warningColor,
  },
});
