import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { TwoButtonBar } from '~/components/controls/TwoButtonBar';
import { DialogLayer } from '~/components/dialogs/DialogLayer';
import { HeaderWithCancelTitle } from '~/components/dialogs/HeaderWithCancelTitle';
import CostCategoryField from '~/components/form/business/CostCategoryField';
import SupplierSelectField from '~/components/form/business/SupplierSelectField';
import InputRow from '~/components/form/fields/InputRow';
import { Text } from '~/components/text/Text';
import type { RouteName } from '~/navigation/RouteParams';
import { grayTextColor, newBackgroundColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import type { ReimburseDetailRow } from './reimbursements';

export interface ReimburseDetailEditorProps {
  info: ReimburseDetailRow;
  /** The row's place in its list, from 0. */
  index: number;
  isAdd?: boolean;
  onSave: (row: ReimburseDetailRow, index: number) => void;
  onDelete: (index: number) => void;
  onClose: () => void;
  /** 1 when the company pays, 2 for a project. */
  projectOrCompany?: number;
  projectId?: string;
  /** 1 when the whole reimbursement has one cost category; otherwise each row of a project may have its own. */
  selectPettyCashSum?: number;
}

/** One line of a reimbursement in a sheet, which is there as long as it is drawn. */
export function ReimburseDetailEditor({
  info,
  index,
  isAdd = false,
  onSave,
  onDelete,
  onClose,
  projectOrCompany,
  projectId,
  selectPettyCashSum,
}: ReimburseDetailEditorProps) {
  const [row, setRow] = useState(info);
  const [isRefused, setRefused] = useState(false);
  // The list of suppliers returns to the screen that the sheet belongs to.
  const route = useRoute().name as RouteName;
  const isProject = projectOrCompany === 2;

  const change = (members: ReimburseDetailRow) => setRow((before) => ({ ...before, ...members }));
  const save = () => {
    if (row.reimbursementItem && row.amount) onSave(row, index);
    else setRefused(true);
  };

  return (
    <DialogLayer
      visible
      animationType="slide"
      avoidKeyboard
      backdropColor="rgba(0,0,0,0.44)"
      onPressBackdrop={onClose}
      onRequestClose={onClose}
      onDismiss={onClose}
      style={styles.layer}
    >
      <View style={styles.sheet}>
        <HeaderWithCancelTitle title="报销明细" dismissCallBack={onClose} />
        <Text style={styles.place}>当前编辑的是第{index + 1}行</Text>
        <ScrollView style={styles.rows} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
          <InputRow
            {...line}
            label="报销事项"
            required
            placeholder="请输入"
            showHint={isRefused}
            value={row.reimbursementItem}
            onChange={(text) => change({ reimbursementItem: String(text) })}
          />
          <SupplierSelectField
            {...line}
            label="供应商名称"
            placeholder="请选择供应商"
            route={route}
            projectId={isProject ? projectId : undefined}
            value={row.supplierId ? { supplierId: row.supplierId, supplierName: row.supplierName } : null}
            onChange={(supplier) => change({ supplierId: supplier?.supplierId, supplierName: supplier?.supplierName })}
          />
          <InputRow
            {...line}
            label="单据数量"
            placeholder="请输入"
            keyboardType="numeric"
            isNum
            value={row.documentQuantity}
            onChange={(text) => change({ documentQuantity: text ?? '' })}
          />
          <InputRow
            {...line}
            label="金额"
            required
            placeholder="请输入"
            keyboardType="numeric"
            isNumDot
            showHint={isRefused}
            value={row.amount}
            onChange={(text) => change({ amount: text ?? '' })}
          />
          {isProject && selectPettyCashSum !== 1 && (
            <CostCategoryField
              {...line}
              label="成本分类"
              projectId={projectId}
              hasBottomBorder={false}
              value={row.subjectId ? [{ subjectId: row.subjectId, showName: row.subjectName }] : null}
              onChange={(chosen) =>
                chosen?.length && change({ subjectId: chosen[0].subjectId, subjectName: chosen[0].showName })
              }
            />
          )}
        </ScrollView>
        {isAdd ? (
          <FooterButton text="保存" onPress={save} />
        ) : (
          <TwoButtonBar leftText="删除" rightText="保存" onLeft={() => onDelete(index)} onRight={save} />
        )}
      </View>
    </DialogLayer>
  );
}

const line = { noBorder: false, isSpace: false };

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  sheet: {
    width: '100%',
    flexShrink: 1,
    backgroundColor: whiteColor,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
  place: {
    paddingHorizontal: spaces.m,
    paddingVertical: spaces.s,
    fontSize: fontSizes.note,
    color: grayTextColor,
    backgroundColor: newBackgroundColor,
  },
  rows: { flexGrow: 0, maxHeight: 530 },
  content: { paddingHorizontal: spaces.m },
});
