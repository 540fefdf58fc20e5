import { useRunning } from '~/components/hooks/useRunning';
import { useStable } from '~/components/hooks/useStable';
import { pickerType } from '~/components/pickers/picker';
import type { MachineRegisterSheet, Workload } from '~/services/machineTeam';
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
  const pickMode = async () => {
    const picked = await pickerType({ pickerData: affectingTypes, selectedValue: mode?.label });
    if (picked && picked !== mode)
      changeWorkload({ periodType: picked.id, schedules: [], workingHours: undefined, totalPrice: undefined });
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
        onChange={(machine) => changeWorkload(withMachine(workload, machine))}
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
          onChange={(rows) => changeWorkload(withSchedules(rows, workload.unitPriceTax))}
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
