import { useRunning } from '~/components/hooks/useRunning';
import { useStable } from '~/components/hooks/useStable';
import { pickerType } from '~/components/pickers/picker';
import type { MachineRegisterSheet, PickedMachine, Workload } from '~/services/Machinery/machinery';
import { confirm } from '~/utils/feedback';
import { SheetOtherItemsRow } from './OtherItemsEditor';
import { SheetMachineRow, SheetSupplierRow } from './SheetChoiceRows';
import { SheetVoucherRow } from './SheetPhotoRows';
import { SheetGrid, SheetInputRow, SheetRegistrantRow, SheetSelectRow } from './SheetRows';
import { affectingTypes, withMachine, withSchedules, withWorkload, workloadOf } from './sheetRules';
import { WorkScheduleTable } from './WorkScheduleTable';

interface MachineSheetRowsProps {
  sheet: MachineRegisterSheet;
  index?: number;
  isEdit?: boolean;
  showsCreator?: boolean;
  /** Hears what is still being typed. */
  onLocalChange?: (fields: MachineRegisterSheet) => void;
  /** Hears what is to be saved. */
  onChange?: (fields: MachineRegisterSheet) => void;
}

const noMachine = {
  materialName: '',
  category: '',
  specification: '',
  unit: '',
  supplierMaterial: '',
  unitPriceTax: undefined,
  priceType: undefined,
  totalPrice: undefined,
};

export function MachineSheetRows({
  sheet,
  index,
  isEdit,
  showsCreator,
  onChange,
  onLocalChange,
}: MachineSheetRowsProps) {
  const [, run] = useRunning();
  const workload = workloadOf(sheet);
  const mode = affectingTypes.find(({ id }) => id === (workload.periodType ?? sheet.periodType));
  // Pickers answer later, when the sheet may have changed.
  const changeWorkload = useStable((fields: Workload) => onChange?.(withWorkload(sheet, fields)));
  const mayDropPeriods = async () => {
    if (workload.schedules?.length)
      await confirm('已填写的工作内容和照片将清空，确定切换登记方式吗？', undefined, { isDanger: true });
  };
  const pickMode = async () => {
    const picked = await pickerType({ pickerData: affectingTypes, selectedValue: mode?.label });
    if (!picked || picked === mode) return;
    await mayDropPeriods();
    changeWorkload({ periodType: picked.id, schedules: [], workingHours: undefined, totalPrice: undefined });
  };
  const takeMachine = async (machine: PickedMachine) => {
    const next = withMachine(workload, machine);
    if (!next.schedules?.length) await mayDropPeriods();
    changeWorkload(next);
  };
  return (
    <SheetGrid>
      <SheetSupplierRow
        itemData={sheet}
        index={index}
        isEdit={isEdit}
        onChange={(supplier) =>
          onChange?.({ ...supplier, ...(supplier.supplierId !== sheet.supplierId && withWorkload(sheet, noMachine)) })
        }
      />
      <SheetMachineRow
        itemData={sheet}
        machine={workload}
        isEdit={isEdit}
        onChange={(machine) => run(() => takeMachine(machine))}
      />
      <SheetSelectRow
        title="登记方式"
        hiddenBottowLine={Boolean(mode)}
        isEdit={isEdit}
        showData={mode?.label}
        onSelect={() => run(pickMode)}
      />
      {mode && (
        <WorkScheduleTable
          periodType={mode.id}
          value={workload.schedules}
          isEdit={isEdit}
          onChange={(rows) => changeWorkload(withSchedules(rows, workload))}
        />
      )}
      <SheetOtherItemsRow
        itemData={sheet.otherFees}
        isEdit={isEdit}
        onChange={(otherFees) => onChange?.({ otherFees })}
      />
      <SheetVoucherRow itemData={sheet} isEdit={isEdit} onChange={onChange} />
      <SheetInputRow
        title="备注"
        emptyMark="无"
        isEdit={isEdit}
        showData={workload.content}
        onChange={(content) => onLocalChange?.(withWorkload(sheet, { content }))}
        onBlur={() => onChange?.({})}
      />
      {showsCreator && sheet.creatorName ? <SheetRegistrantRow creatorName={sheet.creatorName} /> : null}
    </SheetGrid>
  );
}
