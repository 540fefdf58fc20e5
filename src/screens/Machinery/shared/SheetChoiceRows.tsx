import Circle from 'lucide-react-native/icons/circle';
import CircleDot from 'lucide-react-native/icons/circle-dot';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { DateRangeSheet } from '~/components/pickers/DateRangeSheet';
import { Text } from '~/components/text/Text';
import type { PagedListStore } from '~/framework/PagedListStore';
import { navigate } from '~/navigation/navigate';
import type { RouteName } from '~/navigation/RouteParams';
import type { DaySheet, PickedMachine } from '~/services/Machinery/machinery';
import { dangerColor, grayColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { formatDate, getToday } from '~/utils/date';
import { rowStyles } from './rowStyles';

import { type LineProps, SheetLine, SheetSelectRow } from './SheetRows';

interface SupplierRowProps {
  itemData: DaySheet;
  isEdit?: boolean;
  index?: number;
  /** Where the chooser returns to. */
  route?: RouteName;
  onChange?: (supplier: Pick<DaySheet, 'supplierId' | 'supplierName'>) => void;
}

export function SheetSupplierRow({
  itemData,
  isEdit,
  index,
  route = 'MachineAffectingCreat',
  onChange,
}: SupplierRowProps) {
  const choose = () =>
    navigate('SupplierList', {
      route,
      allType: true,
      projectId: itemData.projectId ?? undefined,
      supplierId: itemData.supplierId ?? undefined,
      onSelect: ({ supplierId, supplierName }) => onChange?.({ supplierId, supplierName }),
    });
  return (
    <SheetSelectRow title="供应商" isEdit={isEdit} showData={itemData.supplierName} numberOfLines={3} onSelect={choose}>
      {index !== undefined && <Text style={styles.number}>{`NO.${index + 1}`}</Text>}
    </SheetSelectRow>
  );
}

interface MachineRowProps {
  itemData: DaySheet;
  machine: PickedMachine;
  isEdit?: boolean;
  historyStore?: PagedListStore<PickedMachine>;
  onChange?: (machine: PickedMachine) => void;
}

export function SheetMachineRow({ itemData, machine, isEdit, historyStore, onChange }: MachineRowProps) {
  const { supplierId, projectId, jobDate } = itemData;
  const choose = supplierId
    ? () =>
        navigate('ChooseMachineryList', {
          projectId: projectId ?? undefined,
          supplierId,
          historyStore,
          onSelect: onChange,
        })
    : undefined;
  const name = machine.materialName && `${machine.materialName}(${machine.specification || '--'})`;
  return (
    <SheetSelectRow title="品名" isEdit={isEdit} showData={name} numberOfLines={0} onSelect={choose}>
      <Text style={rowStyles.note}>{String(formatDate(jobDate, 'YYYY/MM/DD') ?? '')}</Text>
    </SheetSelectRow>
  );
}

interface RadioRowProps extends LineProps {
  list: readonly { id: number; label: string }[];
  selectId?: number;
  onChange?: (id: number) => void;
}

export const SheetRadioRow = ({ list, selectId, onChange, ...line }: RadioRowProps) => (
  <SheetLine {...line}>
    {line.isEdit ? (
      <View style={[rowStyles.select, rowStyles.atEnd]}>
        {list.map(({ id, label }) => (
          <TouchableOpacity
            key={id}
            style={styles.option}
            onPress={() => onChange?.(id)}
            accessibilityRole="radio"
            aria-checked={id === selectId}
          >
            {id === selectId ? <CircleDot size={18} color={primaryColor} /> : <Circle size={18} color={grayColor} />}
            <Text style={rowStyles.choice}>{label}</Text>
          </TouchableOpacity>
        ))}
      </View>
    ) : (
      <Text style={[rowStyles.value, rowStyles.right]}>{list.find(({ id }) => id === selectId)?.label}</Text>
    )}
  </SheetLine>
);

interface Span {
  startDate?: string | null;
  endDate?: string | null;
}

export function SheetDateRangeRow({
  showData: { startDate, endDate },
  onChange,
  ...line
}: LineProps & { showData: Span; onChange?: (span: Span) => void }) {
  const [isOpen, setOpen] = useState(false);
  const today = getToday();
  return (
    <>
      <SheetSelectRow
        {...line}
        required={false}
        spaceBetween
        emptyMark="--"
        showData={startDate && endDate && `${startDate}  ~  ${endDate}`}
        onSelect={() => setOpen(true)}
      />
      {isOpen && (
        <DateRangeSheet
          visible
          title="选择日期"
          type="day"
          startDateText="开始时间"
          endDateText="结束时间"
          startDate={startDate || today}
          endDate={endDate || today}
          onClose={() => setOpen(false)}
          onSubmit={(start, end) => {
            setOpen(false);
            onChange?.({ startDate: start, endDate: end });
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  option: { minHeight: touchSize, flexDirection: 'row', alignItems: 'center', gap: spaces.xs, marginLeft: spaces.m },
  number: { fontSize: fontSizes.body, fontWeight: 'bold', color: dangerColor },
});
