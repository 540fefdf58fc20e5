import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { failureOf } from '~/framework/loading';
import { navigate } from '~/navigation/navigate';
import type { CostCategoryLine, CostSubject } from '~/services/Expense/invoice';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, placeholderTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { getParentTree } from '~/utils/tree';
import { useLoaded } from '../../hooks/useLoaded';
import { DataTable } from '../../table/DataTable';
import { Text } from '../../text/Text';
import { FieldRow, type FieldRowProps } from '../FieldRow';
import type { FieldComponentProps } from '../types';
import { CostCategoryPicker } from './CostCategoryPicker';
import { getShowName, unknownCategory } from './costCategories';

export interface CostCategoryFieldProps
  extends FieldComponentProps<readonly CostCategoryLine[] | null>,
    Omit<FieldRowProps, 'value' | 'label' | 'errors' | 'children' | 'onPress' | 'placeholder'> {
  editable?: boolean;
  /** 1 books the whole amount to one category, 2 splits it. */
  costCategory?: number;
  /** What is split. */
  costTotal?: number | string | null;
  amountName?: string;
  /** The look of approvals. */
  isApproval?: boolean;
  hasBottomBorder?: boolean;
  /** Whose categories are offered. */
  projectId?: string;
}

/** The cost category that an amount is booked to, or how it is split over several. */
export default function CostCategoryField({
  value,
  onChange,
  editable = true,
  costCategory = 1,
  costTotal,
  amountName = '付款金额',
  isApproval = false,
  hasBottomBorder = true,
  projectId,
  ...row
}: CostCategoryFieldProps) {
  const { invoiceStore } = useStores();
  const [isOpen, setOpen] = useState(false);
  const {
    data: root,
    loading,
    reload,
  } = useLoaded(() => invoiceStore.invoiceCatagerySubject({ type: 1, projectId }), projectId);
  // Those of another project are none of this one's.
  const tree = (loading === 0 && root?.children) || [];
  const nameOf = (line: CostCategoryLine) =>
    getShowName(line, tree) || (line.subjectId && loading !== 1 ? unknownCategory : undefined);
  const lines = (value ?? []).map((line) => ({ ...line, showName: nameOf(line) }));
  // A line of a contract or a stored record may bring only its category's id.
  const named = (line: CostCategoryLine) => ({
    ...line,
    subjectName: line.subjectName || getParentTree(line.subjectId ?? '', tree).at(-1)?.name,
  });
  const isSingle = costCategory === 1;

  const edit = () => {
    if (!tree.length) {
      Toast.show(loading === 0 ? '分类列表为空' : '正在加载成本分类，请稍候');
      if (failureOf(loading)) reload();
      return;
    }
    if (isSingle) {
      setOpen(true);
      return;
    }
    if (!costTotal) {
      Toast.show(`请先填写${amountName}`);
      return;
    }
    navigate('CostTypeSelect', {
      categoryList: tree,
      hasAmount: 1,
      costTotal,
      selectCategoryList: [...(value ?? []).map(named), { amount: '' }],
      callBack: (split) => onChange?.(split),
      amountName,
    });
  };
  const book = (category: CostSubject) => {
    const line = { ...category, subjectId: category.id, subjectName: category.name };
    onChange?.([{ ...line, showName: getShowName(line, tree) }]);
  };

  const single = isSingle ? lines[0]?.showName : undefined;
  const placeholder = !isSingle && lines.length ? '修改' : '请选择';
  return (
    <View style={hasBottomBorder && styles.border}>
      <FieldRow
        {...row}
        labelStyle={[isApproval && styles.gray, row.labelStyle]}
        value={isApproval ? undefined : single}
        placeholder={editable ? placeholder : ''}
        hasArrow={editable}
        onPress={editable ? edit : undefined}
      />
      {isApproval && single ? <Text style={styles.single}>{single}</Text> : null}
      {!isSingle && lines.length > 0 && (
        <TouchableOpacity style={styles.table} disabled={!editable} onPress={edit}>
          <DataTable
            columns={[
              { title: '成本分类', dataIndex: 'showName', align: 'center', render: orChoose },
              { title: amountName, dataIndex: 'amount', align: 'center', render: orChoose },
            ]}
            dataSource={lines}
            rowKey={(_, index) => index}
            scrollX={false}
          />
        </TouchableOpacity>
      )}
      <CostCategoryPicker visible={isOpen} categoryList={tree} onClose={() => setOpen(false)} onChange={book} />
    </View>
  );
}

const orChoose = (text?: string | number | null) =>
  text || text === 0 ? String(text) : <Text style={styles.placeholder}>请选择</Text>;

const styles = StyleSheet.create({
  border: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: dividerColor },
  gray: { color: grayTextColor },
  single: { paddingBottom: spaces.m, fontSize: fontSizes.body },
  table: { paddingBottom: spaces.m },
  placeholder: { color: placeholderTextColor },
});
