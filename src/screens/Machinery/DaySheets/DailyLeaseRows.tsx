import { useStable } from '~/components/hooks/useStable';
import { SheetMachineRow, SheetRadioRow, SheetSupplierRow } from '~/screens/Machinery/shared/SheetChoiceRows';
import { SheetPhotoTextRow } from '~/screens/Machinery/shared/SheetPhotoRows';
import type { SheetValue } from '~/screens/Machinery/shared/SheetRows';
import { SheetDualInputRow, SheetGrid, SheetInputRow } from '~/screens/Machinery/shared/SheetRows';
import type { DailyLeaseSheet, Figure, PickedMachine } from '~/services/Machinery/machinery';
import { useStores } from '~/stores/useStores';
import { ungrouped } from '~/utils/number';
import { dailyTypes, settled } from './rules';
import type { RowsProps } from './SheetCard';

type Typed =
  'price' | 'length' | 'lengthUnitName' | 'weight' | 'weightUnitName' | 'todayInCount' | 'todayOutCount' | 'remark';

const clean = (figure: Figure) => ungrouped(figure) as Figure;

export function DailyLeaseRows({ sheet, index, isEdit, onChange }: RowsProps<DailyLeaseSheet>) {
  const { dailyLeaseHistoryStore } = useStores().machineTeamStore;
  const change = useStable((fields: DailyLeaseSheet) => onChange?.({ ...fields, ...settled({ ...sheet, ...fields }) }));
  const text = (title: string, key: Typed): SheetValue => ({
    title,
    showData: sheet[key],
    onChange: (typed) => change({ [key]: typed }),
  });
  const figure = (title: string, key: Typed, info?: string): SheetValue => ({
    ...text(title, key),
    keyboardType: 'numeric',
    info,
  });
  const result = (title: string, showData: Figure, info: string) => ({ title, showData, info, editable: false });
  const pick = ({
    supplierMaterial,
    materialName,
    unit,
    specification,
    unitPriceTax,
    length,
    lengthUnitName,
    weight,
    weightUnitName,
  }: PickedMachine) =>
    change({
      supplierMaterial,
      materialName,
      unit,
      specification,
      price: clean(unitPriceTax),
      length: clean(length),
      lengthUnitName,
      weight: clean(weight),
      weightUnitName,
    });
  return (
    <SheetGrid>
      <SheetSupplierRow route="DailyLeaseCreat" itemData={sheet} index={index} isEdit={isEdit} onChange={change} />
      <SheetMachineRow
        itemData={sheet}
        machine={sheet}
        isEdit={isEdit}
        historyStore={dailyLeaseHistoryStore}
        onChange={pick}
      />
      <SheetRadioRow
        title="租赁类型"
        isEdit={isEdit}
        list={dailyTypes}
        selectId={sheet.type ?? 1}
        onChange={(type) => change({ type })}
      />
      <SheetInputRow {...figure('单价', 'price')} required isEdit={isEdit} unit="元" spaceBetween />
      <SheetDualInputRow
        isEdit={isEdit}
        left={figure('长度', 'length', '如对应品类不需要长度字段，请不要填写或填写1')}
        right={text('长度单位', 'lengthUnitName')}
      />
      <SheetDualInputRow
        isEdit={isEdit}
        left={figure('重量', 'weight', '如对应品类不需要重量字段，请不要填写或填写1')}
        right={text('重量单位', 'weightUnitName')}
      />
      <SheetDualInputRow
        isEdit={isEdit}
        left={figure('今日进场', 'todayInCount')}
        right={figure('今日出场', 'todayOutCount')}
      />
      <SheetDualInputRow
        isEdit={isEdit}
        left={result('进场结算', sheet.settlementInCount, '进场结算数量 = 长度 * 重量 * 今日进场数量')}
        right={result('出场结算', sheet.settlementOutCount, '出场结算数量 = 长度 * 重量 * 今日出场数量')}
      />
      <SheetPhotoTextRow
        title="凭证"
        isEdit={isEdit}
        imgList={sheet.evidenceImage}
        onChangeImg={(evidenceImage) => change({ evidenceImage })}
      />
      <SheetInputRow {...text('备注', 'remark')} isEdit={isEdit} vertical />
    </SheetGrid>
  );
}
