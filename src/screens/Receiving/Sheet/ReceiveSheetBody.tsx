import { StyleSheet } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { useStable } from '~/components/hooks/useStable';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { SheetOtherItemsRow } from '~/screens/Machinery/shared/OtherItemsEditor';
import { SheetPhotoTextRow } from '~/screens/Machinery/shared/SheetPhotoRows';
import { SheetGrid, SheetInputRow, SheetSelectRow } from '~/screens/Machinery/shared/SheetRows';
import { ApproachPhotoGuide } from '~/screens/Receiving/shared/ApproachPhotoGuide';
import type { MaterialRow } from '~/services/Material/material';
import type { SupplierRecord } from '~/services/Procurement/supplier';
import { MATERIAL_SUPPLIER } from '~/services/Procurement/supplier';
import type { ReceiptRemark } from '~/services/Receiving/receiving';
import { normalColor } from '~/theme/colors';
import { fontSizes, touchSize } from '~/theme/sizes';
import { clearNoNumDot } from '~/utils/amounts';
import { formatDate } from '~/utils/date';
import { ReceiveSheetMaterialRows } from './ReceiveSheetMaterialRows';
import { SignTimeSignerRow } from './SignTimeSignerRow';
import { type Sheet, withAmount } from './sheetRules';
import { ThirdPartyFeeRow } from './ThirdPartyFeeRow';

interface ReceiveSheetBodyProps {
  oldData: Sheet;
  /** Gets the fields that change. */
  onChange: (change: Sheet) => void;
  isEdit: boolean;
  /** The delivery is being received now. */
  isReceive: boolean;
  /** Another supplier and other materials may be chosen. */
  canUpdataMaterial?: boolean;
  needsApproachImages?: boolean;
  budgetOrigin?: string | number;
}

/** A receiving sheet as a ruled paper form. */
export function ReceiveSheetBody({
  oldData: sheet,
  onChange,
  isEdit,
  isReceive,
  canUpdataMaterial = true,
  needsApproachImages,
  budgetOrigin,
}: ReceiveSheetBodyProps) {
  const projectId = sheet.projectId ?? undefined;
  const supplierId = sheet.supplierId ?? undefined;
  const remark = sheet.receiptRemark ?? {};

  // Pickers and uploads come back to the sheet as it is then.
  const changeItems = useStable((itemInfoList: readonly MaterialRow[]) =>
    onChange(withAmount(sheet, { itemInfoList })),
  );
  const changeRemark = useStable((fields: ReceiptRemark) => onChange({ receiptRemark: { ...remark, ...fields } }));
  const takeSupplier = useStable((picked: SupplierRecord) => {
    onChange({
      supplierId: picked.supplierId,
      supplierName: picked.supplierName,
      contactUser: picked.contactUser || undefined,
      contactPhone: picked.contactPhone || undefined,
    });
    if (picked.supplierId !== supplierId) changeItems([]);
  });
  const chooseSupplier = () => {
    if (!canUpdataMaterial) return;
    const offer = { projectId, supplierId, supplierType: MATERIAL_SUPPLIER };
    navigate('SupplierList', { ...offer, route: 'ReceiveMaterial', onSelect: takeSupplier });
  };

  return (
    <SheetGrid>
      <SheetSelectRow
        title="供应商"
        isEdit={isEdit}
        numberOfLines={3}
        showData={sheet.supplierName && [sheet.contactUser, sheet.supplierName].filter(Boolean).join('-')}
        showSelect={canUpdataMaterial}
        onSelect={chooseSupplier}
      />
      <SheetInputRow
        title="送货单编号"
        isEdit={isEdit}
        showData={sheet.deliverOrderCode}
        onChange={(deliverOrderCode) => onChange({ deliverOrderCode })}
      />
      <SignTimeSignerRow
        isEdit={isEdit}
        date={sheet.signTime ? String(formatDate(sheet.signTime)) : '--'}
        user={{ userId: sheet.signerId, userName: sheet.signer }}
        projectId={projectId}
        onChange={onChange}
      />
      <ReceiveSheetMaterialRows
        isEdit={isEdit}
        canUpdata={canUpdataMaterial}
        showData={sheet.itemInfoList}
        onChange={changeItems}
        {...{ projectId, supplierId, budgetOrigin }}
      />
      <SheetOtherItemsRow
        title="额外费用"
        subTitle="费用"
        subContent="金额"
        isEdit={isEdit}
        itemData={remark.receiptCostRemarkList}
        onChange={(costs) =>
          onChange(withAmount(sheet, { receiptRemark: { ...remark, receiptCostRemarkList: costs } }))
        }
      />
      <ThirdPartyFeeRow
        isEdit={isEdit}
        unit="元"
        itemData={sheet.thirdAmount}
        onChange={(thirdAmount) => onChange({ thirdAmount })}
      />
      <SheetInputRow
        title="送货单金额"
        unit="元"
        keyboardType="numeric"
        isEdit={isEdit}
        showData={sheet.deliverOrderAmount}
        onChange={(text) => onChange({ deliverOrderAmount: clearNoNumDot(text), isCalculate: false })}
      />
      <SheetPhotoTextRow
        title="送货单照片"
        required
        onlyWater
        needOriginal
        isEdit={isEdit && isReceive}
        imgList={sheet.deliverWatermarkImages}
        oriImgList={sheet.deliverImages}
        onChangeImg={(deliverWatermarkImages, deliverImages) => onChange({ deliverWatermarkImages, deliverImages })}
      />
      <SheetPhotoTextRow
        title="材料进场照"
        required={needsApproachImages}
        onlyWater
        photoHelpTitle="材料进场照"
        photoHelpView={<ApproachPhotoGuide />}
        isEdit={isEdit}
        imgList={sheet.approachImages}
        onChangeImg={(approachImages) => onChange({ approachImages })}
      />
      <SheetPhotoTextRow
        title="质量问题"
        isEdit={isEdit}
        imgList={remark.qualityImages}
        onChangeImg={(qualityImages) => changeRemark({ qualityImages })}
      >
        {isEdit ? (
          <AppTextInput
            multiline
            style={styles.quality}
            placeholder="请输入质量问题"
            accessibilityLabel="质量问题"
            value={remark.qualityRemark ?? ''}
            onChangeText={(qualityRemark) => changeRemark({ qualityRemark })}
          />
        ) : (
          <Text style={styles.said}>{remark.qualityRemark || '--'}</Text>
        )}
      </SheetPhotoTextRow>
      <SheetInputRow
        title="其他备注"
        isEdit={isEdit}
        showData={remark.remark}
        onChange={(text) => changeRemark({ remark: text })}
      />
    </SheetGrid>
  );
}

const styles = StyleSheet.create({
  quality: { minHeight: touchSize, paddingHorizontal: 0, fontSize: fontSizes.body, color: normalColor },
  said: { fontSize: fontSizes.body, fontWeight: 'bold' },
});
