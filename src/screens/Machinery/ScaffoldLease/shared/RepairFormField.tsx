import { useMemo, useState } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import type { FormRowProps } from '~/components/form/FormRow';
import type { FieldComponentProps, FieldValue } from '~/components/form/types';
import { useLateChange } from '~/components/hooks/useLateChange';
import { useStable } from '~/components/hooks/useStable';
import { CompactImageUploader, type CompactImageUploaderProps } from '~/components/media/CompactImageUploader';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { DayCell, type InputCellProps, TextareaCell, TextCell, ValueCell } from '~/screens/Material/shared/cells/cells';
import {
  getTableColumns,
  type MaterialCellProps,
  type MaterialCells,
  type MaterialTableColumn,
} from '~/screens/Material/shared/columns';
import { MaterialTable } from '~/screens/Material/shared/MaterialTable';
import type { MaterialSelectParams } from '~/screens/Material/shared/pickerParams';
import { pickMembers, withRow } from '~/screens/Material/shared/rows';
import type { MaterialRow } from '~/services/Material/material';
import { placeholderTextColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { calcTotal } from '~/utils/amounts';
import { confirm, Toast } from '~/utils/feedback';
import { formatNumber } from '~/utils/number';
import { isEmpty } from '~/utils/objects';
import { CompareInput } from './CompareInput';
import { getSpan, withPicked } from './itemRows';
import { LeaseItemNameCell } from './LeaseItemNameCell';
import { RepairItemsEditor } from './RepairItemsEditor';

type Rows = readonly MaterialRow[];

interface RepairFormFieldProps
  extends FieldComponentProps<Rows | null>,
    Omit<FormRowProps, 'value' | 'label' | 'errors' | 'children'> {
  /** How the picker is opened; its `supplierId` is the lessor. */
  materialOrigins?: MaterialSelectParams;
  columns?: readonly MaterialTableColumn[] | null;
  hasSelectMaterial?: boolean;
  isMaterialClose?: boolean;
  /** Items come from one lessor, who has to be chosen first. */
  isSupplier?: boolean;
  /** What the form calls lessor and items. */
  supplierNameKey?: string;
  materialNameKey?: string;
  /** Said when somebody wants to change an item that was picked. */
  materialNameHintText?: string;
  countKey?: string;
  amountKey?: string;
  hasSideBorder?: boolean;
  autoTableStyle?: StyleProp<ViewStyle>;
}

/** Leased items that are taken, given back or repaired; a repaired item has a row for each repair. */
export default function RepairFormField({
  value,
  onChange,
  materialOrigins,
  columns,
  hasSelectMaterial = true,
  isMaterialClose = true,
  isSupplier = false,
  supplierNameKey = '出租商',
  materialNameKey = '租赁物',
  materialNameHintText = '从租货单列表选择的租赁物信息不可修改',
  countKey = 'count',
  amountKey = 'amount',
  hasSideBorder = true,
  autoTableStyle,
  ...row
}: RepairFormFieldProps) {
  const rows = useMemo(() => (value ?? []).filter(({ materialName }) => materialName), [value]);
  /** The row whose item's repairs are edited. */
  const [repaired, setRepaired] = useState<number>();
  // An item without a key is known by its row alone.
  const isRepaired = ({ supplierMaterial }: MaterialRow, index: number) =>
    repaired !== undefined &&
    (index === repaired || Boolean(supplierMaterial && supplierMaterial === rows[repaired]?.supplierMaterial));

  const select = () => {
    if (isSupplier && !materialOrigins?.supplierId && !rows.length) {
      Toast.show(`请先选择${supplierNameKey}`);
      return;
    }
    navigate('SelectMaterial', {
      ...materialOrigins,
      initSelectList: JSON.stringify(rows),
      callBack: (chosen) => onChange?.(withPicked(rows, chosen)),
    });
  };
  const open = useStable((index: number) => {
    if (index >= rows.length) select();
    else if (rows[index].supplierMaterial) Toast.show(materialNameHintText);
  });
  const late = useLateChange(rows, (next) => onChange?.(next));
  const remove = useStable((index: number) => {
    const removed = rows[index];
    confirm('确认删除当前行么？', undefined, { isDanger: true }).then(
      () => late((now) => now.filter((one) => one !== removed)),
      () => {},
    );
  });

  const withAmount = (one: MaterialRow): MaterialRow => {
    const factors = ['price', countKey];
    const isPriced = !factors.some((key) => isEmpty(one[key]));
    return { ...one, [amountKey]: isPriced ? formatNumber(calcTotal(one, factors), '0.00') : undefined };
  };
  const change = useStable((key: string, next: FieldValue, index: number) => {
    const changed = { ...rows[index], [key]: next };
    onChange?.(withRow(rows, index, key === 'price' || key === countKey ? withAmount(changed) : changed));
  });
  const repair = (entries: Rows) => {
    setRepaired(undefined);
    const first = rows.findIndex(isRepaired);
    // What was filled in for one repair is not said of the others.
    const item = pickMembers(rows[first], (key) => !columns?.some(({ dataIndex }) => dataIndex === key));
    onChange?.([
      ...rows.slice(0, first),
      ...entries.map((entry) => withAmount({ ...item, ...entry })),
      ...rows.filter((one, index) => index > first && !isRepaired(one, index)),
    ]);
  };

  const tableColumns = useMemo(
    (): TableColumn<MaterialRow>[] => [
      {
        title: '租赁物名称',
        width: 170,
        render: (_, data, index) => {
          const rowSpan = getSpan(rows, index);
          const cell = (
            <LeaseItemNameCell
              data={data}
              materialPlaceholder="添加租赁物"
              onPress={() => open(index)}
              onClose={isMaterialClose && data.materialName ? () => remove(index) : undefined}
            />
          );
          return rowSpan === 1 ? cell : { props: { rowSpan }, children: cell };
        },
      },
      ...getTableColumns(
        columns?.map((column) =>
          column.type === 'repairContent'
            ? {
                ...column,
                render: (repairName, data, index) =>
                  data.materialName ? (
                    <RepairContentCell value={repairName} onPress={() => setRepaired(index)} />
                  ) : null,
              }
            : column,
        ),
        { cells, isFilled: ({ materialName }) => Boolean(materialName), onChange: change },
      ),
    ],
    [columns, rows, isMaterialClose, open, remove, change],
  );

  return (
    <MaterialTable
      row={row}
      rows={[...rows, {}]}
      columns={tableColumns}
      rowKey={(_, index) => index}
      rowHeight={80}
      onRow={(one) => (one.materialName ? null : { onPress: select })}
      hasSideBorder={hasSideBorder}
      style={autoTableStyle}
      onSelect={hasSelectMaterial ? select : undefined}
      selectText={`选择${materialNameKey}`}
    >
      {repaired !== undefined && (
        <RepairItemsEditor
          data={rows.filter((one, index) => isRepaired(one, index) && one.repairName)}
          affirmCallBack={repair}
          cancelCallBack={() => setRepaired(undefined)}
        />
      )}
    </MaterialTable>
  );
}

interface RepairContentCellProps {
  value?: string;
  placeholder?: string;
  onPress: () => void;
}

const RepairContentCell = ({ value, placeholder = '请选择', onPress }: RepairContentCellProps) => (
  <TouchableOpacity
    style={{ minHeight: touchSize, justifyContent: 'center' }}
    onPress={onPress}
    accessibilityRole="button"
  >
    <Text style={{ fontSize: 14, color: value ? undefined : placeholderTextColor }}>{value || placeholder}</Text>
  </TouchableOpacity>
);

/** What there is to say of a repair, once there is one. */
const NoteCell = (cell: InputCellProps) => (cell.data.repairName ? <TextCell {...cell} /> : null);

const PictureCell = ({ value, onChange, editable }: MaterialCellProps & CompactImageUploaderProps) => (
  <CompactImageUploader
    value={value}
    onChange={(pictures) => onChange([...pictures])}
    preview={!editable}
    imageSize={32}
  />
);

const cells: MaterialCells = {
  default: ValueCell,
  numberInput: CompareInput,
  singleInput: NoteCell,
  textarea: TextareaCell,
  selectDate: DayCell,
  imagePicker: PictureCell,
};
