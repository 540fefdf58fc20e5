import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FormRow, type FormRowProps } from '~/components/form/FormRow';
import type { FieldComponentProps } from '~/components/form/types';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { dividerColor, grayColor, grayTextColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { formatNumber } from '~/utils/number';
import { ReimburseDetailEditor, type ReimburseDetailEditorProps } from './ReimburseDetailEditor';
import { formatSum, type ReimburseDetailRow } from './reimbursements';

interface ReimburseDetailListProps
  extends FieldComponentProps<readonly ReimburseDetailRow[] | null>,
    Omit<FormRowProps, 'value' | 'label' | 'errors' | 'children' | 'onPress'>,
    Pick<ReimburseDetailEditorProps, 'projectOrCompany' | 'projectId' | 'selectPettyCashSum'> {
  /** Only shows the rows. */
  isShow?: boolean;
}

/** What the money was spent on, line by line. */
export default function ReimburseDetailList({
  value,
  onChange,
  isShow = false,
  projectOrCompany,
  projectId,
  selectPettyCashSum,
  ...row
}: ReimburseDetailListProps) {
  const rows = value ?? [];
  /** The place of the row in the editor; behind the last for a new one. */
  const [edited, setEdited] = useState<number>();

  const report = (next: ReimburseDetailRow[]) => {
    setEdited(undefined);
    onChange?.(next);
  };
  const chooseRegistered = () => {
    if (!projectId) return;
    navigate('SelectCashUse', {
      projectId,
      initValue: rows.filter(({ id }) => id),
      callBack(chosen) {
        const isChosen = (id?: string) => chosen.some((one) => one.id === id);
        const added = chosen.filter(({ id }) => !rows.some((one) => one.id === id));
        report([...rows.filter(({ id }) => !id || isChosen(id)), ...added]);
      },
    });
  };

  return (
    <FormRow {...row} inline={false}>
      <View style={styles.list}>
        {rows.map((detail, index) => (
          <TouchableOpacity
            key={index}
            style={styles.row}
            disabled={isShow}
            onPress={() => setEdited(index)}
            accessibilityRole="button"
          >
            <View style={styles.what}>
              <Text style={styles.item}>{detail.reimbursementItem}</Text>
              <Text style={styles.note}>{describe(detail)}</Text>
            </View>
            <Text style={styles.item}>{formatNumber(detail.amount)}</Text>
            {!isShow && <ChevronRight size={18} color={grayColor} />}
          </TouchableOpacity>
        ))}
        {rows.length > 1 && (
          <Text style={styles.total}>
            共{rows.length}项，合计{formatSum(rows, 'amount')}元
          </Text>
        )}
        {isShow && !rows.length && <Text style={styles.note}>无</Text>}
        {!isShow && (
          <Row style={styles.actions}>
            <TouchableOpacity style={styles.action} onPress={() => setEdited(rows.length)} accessibilityRole="button">
              <Plus size={18} color={primaryColor} />
              <Text style={styles.actionText}>添加明细</Text>
            </TouchableOpacity>
            {projectOrCompany === 2 && projectId ? (
              <TouchableOpacity style={styles.action} onPress={chooseRegistered} accessibilityRole="button">
                <Text style={styles.actionText}>从现金使用登记中选择</Text>
              </TouchableOpacity>
            ) : null}
          </Row>
        )}
      </View>
      {edited !== undefined && (
        <ReimburseDetailEditor
          info={rows[edited] ?? {}}
          index={edited}
          isAdd={edited === rows.length}
          projectOrCompany={projectOrCompany}
          projectId={projectId}
          selectPettyCashSum={selectPettyCashSum}
          onSave={(detail, index) => report([...rows.slice(0, index), detail, ...rows.slice(index + 1)])}
          onDelete={(index) => report(rows.filter((_, i) => i !== index))}
          onClose={() => setEdited(undefined)}
        />
      )}
    </FormRow>
  );
}

const describe = ({ supplierName, documentQuantity, subjectName }: ReimburseDetailRow) =>
  [supplierName, documentQuantity && `单据${documentQuantity}张`, subjectName].filter(Boolean).join(' · ');

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: touchSize,
    paddingVertical: spaces.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  what: { flex: 1, marginRight: spaces.edge },
  item: { fontSize: fontSizes.body },
  note: { fontSize: fontSizes.note, color: grayTextColor },
  total: { paddingVertical: spaces.s, fontSize: fontSizes.note, color: grayTextColor, textAlign: 'right' },
  actions: { gap: spaces.l },
  action: { flexDirection: 'row', alignItems: 'center', minHeight: touchSize, gap: spaces.xs },
  actionText: { fontSize: fontSizes.body, color: primaryColor },
});
