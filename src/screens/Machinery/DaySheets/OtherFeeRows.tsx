import { SheetOtherItemsRow } from '~/screens/Machinery/shared/OtherItemsEditor';
import { SheetDateRangeRow, SheetSupplierRow } from '~/screens/Machinery/shared/SheetChoiceRows';
import { SheetPhotoTextRow } from '~/screens/Machinery/shared/SheetPhotoRows';
import { SheetDualInputRow, SheetGrid, SheetInputRow } from '~/screens/Machinery/shared/SheetRows';
import type { OtherFeeSheet } from '~/services/Machinery/machinery';
import { feeTotal } from './rules';
import type { RowsProps } from './SheetCard';

export function OtherFeeRows({ sheet, index, isEdit, onChange }: RowsProps<OtherFeeSheet>) {
  const reckon = (fields: OtherFeeSheet) => onChange?.({ ...fields, totalPrice: feeTotal({ ...sheet, ...fields }) });
  return (
    <SheetGrid>
      <SheetSupplierRow route="OtherFeesCreat" itemData={sheet} index={index} isEdit={isEdit} onChange={onChange} />
      <SheetInputRow
        title="工作内容"
        vertical
        required
        isEdit={isEdit}
        showData={sheet.content}
        onChange={(content) => onChange?.({ content })}
      />
      <SheetDateRangeRow
        title="使用日期"
        isEdit={isEdit}
        showData={{ startDate: sheet.usageTimeStart, endDate: sheet.usageTimeEnd }}
        onChange={({ startDate, endDate }) => onChange?.({ usageTimeStart: startDate, usageTimeEnd: endDate })}
      />
      <SheetDualInputRow
        isEdit={isEdit}
        left={{
          title: '数量',
          info: '如对应工作内容不需要数量字段，请不要填写或填写1',
          keyboardType: 'numeric',
          showData: sheet.quantity,
          onChange: (quantity) => reckon({ quantity }),
        }}
        right={{
          title: '单价',
          required: true,
          unit: '元',
          keyboardType: 'numeric',
          showData: sheet.price,
          onChange: (price) => reckon({ price }),
        }}
      />
      <SheetOtherItemsRow
        title="额外费用"
        subTitle="费用"
        subContent="金额"
        isEdit={isEdit}
        itemData={sheet.otherFees}
        onChange={(otherFees) => reckon({ otherFees })}
      />
      <SheetInputRow title="合计金额" unit="元" spaceBetween showData={sheet.totalPrice || '0'} />
      <SheetPhotoTextRow
        title="凭证"
        isEdit={isEdit}
        imgList={sheet.feeFile}
        onChangeImg={(feeFile) => onChange?.({ feeFile })}
      />
      <SheetInputRow
        title="备注"
        vertical
        isEdit={isEdit}
        showData={sheet.remark}
        onChange={(remark) => onChange?.({ remark })}
      />
    </SheetGrid>
  );
}
