import { PureDetailRow } from '~/components/form/fields/DetailRow';
import InputRow from '~/components/form/fields/InputRow';
import type { ContractMaterialLine } from '~/services/Contract/contract';
import { type LineEditorProps, LineSheet, numeric, TotalRow, useLineCopy } from './LineSheet';
import { productOf } from './lines';

/** A material has a unit price; a category of a framework contract only a total. */
export function ContractMaterialEditor({
  materialType,
  ...props
}: LineEditorProps<ContractMaterialLine> & { materialType?: number }) {
  const isDetailed = materialType === 1;
  const { line, bind, save } = useLineCopy(props, ['quantity', isDetailed ? 'unitPriceTax' : 'totalPriceTax']);
  const total = productOf(line.quantity, line.unitPriceTax);
  return (
    <LineSheet {...props} title="材料信息填写" onSave={() => save(isDetailed ? { totalPriceTax: total } : {})}>
      <PureDetailRow label={isDetailed ? '材料名称' : '材料类目'} value={line.materialName} />
      {isDetailed && (
        <>
          <PureDetailRow label="规格型号" value={line.specification || undefined} />
          <InputRow label="品牌" {...bind('brand')} />
        </>
      )}
      <InputRow label="数量" unit={line.unit ?? undefined} {...numeric} {...bind('quantity')} />
      {isDetailed ? (
        <InputRow label="单价" unit="元" {...numeric} {...bind('unitPriceTax')} />
      ) : (
        <InputRow label="合计价格" unit="元" {...numeric} {...bind('totalPriceTax')} />
      )}
      <InputRow label="备注" {...bind('remark')} />
      {isDetailed && <TotalRow total={total} />}
    </LineSheet>
  );
}
