import Trash from 'lucide-react-native/icons/trash-2';
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { useRunning } from '~/components/hooks/useRunning';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { confirmBySystem } from '~/native/systemDialog';
import { categoryPath, MaterialTab } from '~/screens/Receiving/shared/MaterialTab';
import { judgeOverReceipt } from '~/screens/Receiving/shared/overReceipt';
import type { ReceivingOrderItem, ReceivingSetting } from '~/services/Receiving/receiving';
import { dangerColor, grayColor, grayTextColor, normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { clearNoNumDot } from '~/utils/amounts';
import { Toast } from '~/utils/feedback';
import type { OrderEditor } from './OrderEditor';
import { MaterialPhotoPicker, ReceivingMaterialPhotos } from './photos';
import { approvalStatuses, isLocked, lacksPhotos, quantityNote } from './rules';

interface CardProps {
  data: ReceivingOrderItem;
  index: number;
  imageSetting: ReceivingSetting;
  /** Without it the material is only shown. */
  editor?: OrderEditor;
}

/** One material of a receiving order: its quantity, its photos and the approval of what is too much. */
export const ReceivingMaterialCard = memo(function ReceivingMaterialCard(props: CardProps) {
  const { data, index, imageSetting: setting, editor } = props;
  const [, run] = useRunning();
  const isEditable = editor && !isLocked(data);
  const { isOver, needsApproval } = judgeOverReceipt(data, setting.approveSettingList);
  const status = approvalStatuses[Number(data.approvalStatus)];
  const note = quantityNote(data, setting);
  const count = String(data.receiptCount ?? '');

  const askApproval = () =>
    lacksPhotos(data, setting) ? Toast.show('请先上传照片再提交审批') : editor?.commitApproval(data);
  const remove = async () => {
    await confirmBySystem('确定删除该材料');
    await editor?.deleteMaterial(data);
    Toast.show('删除成功');
  };

  return (
    <View style={styles.card}>
      <Row style={styles.head}>
        <MaterialTab text={`材料${index + 1}`} />
        <Text style={[styles.fill, { color: status?.color }]}>{status?.text}</Text>
        {isEditable && setting.needApprove && needsApproval ? (
          <TouchableOpacity style={styles.action} onPress={() => void run(askApproval)} accessibilityRole="button">
            <Text style={styles.approval}>提交审批</Text>
          </TouchableOpacity>
        ) : null}
        {editor && (
          <TouchableOpacity
            style={styles.action}
            onPress={() => void run(remove)}
            accessibilityRole="button"
            accessibilityLabel={`删除${data.materialName ?? '材料'}`}
          >
            <Trash size={18} color={grayTextColor} />
          </TouchableOpacity>
        )}
      </Row>
      <Text style={styles.name} numberOfLines={2}>
        {data.materialName ?? '-'}
      </Text>
      <Row style={styles.line}>
        <Text style={[styles.note, styles.shrink]}>{categoryPath(data)}</Text>
        <Text style={[styles.note, styles.shrink]}>{`规格：${data.specification || '-'}`}</Text>
      </Row>
      <Row style={styles.line}>
        <View style={styles.fill}>
          <Text style={styles.text}>收料数量：</Text>
          {note ? <Text style={[styles.note, isOver && styles.red]}>{note}</Text> : null}
        </View>
        {isEditable ? (
          <AppTextInput
            style={[styles.text, styles.input, isOver && styles.red]}
            value={count}
            keyboardType="numeric"
            placeholder="请输入数量"
            accessibilityLabel={`${data.materialName ?? ''}收料数量`}
            onChangeText={(text) => editor.change(data, (now) => ({ ...now, receiptCount: clearNoNumDot(text) }))}
          />
        ) : (
          <Text style={[styles.text, isOver && styles.red]}>{count || '-'}</Text>
        )}
        <Text style={styles.text}>{data.unit}</Text>
      </Row>
      {isEditable ? (
        <MaterialPhotoPicker
          item={data}
          types={setting.receiptImageSettingList ?? []}
          change={(edit) => editor.change(data, edit)}
        />
      ) : (
        <ReceivingMaterialPhotos item={data} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { gap: spaces.xs, paddingHorizontal: spaces.edge, paddingBottom: spaces.edge, backgroundColor: whiteColor },
  head: { minHeight: touchSize, alignItems: 'center', gap: spaces.s },
  fill: { flex: 1 },
  shrink: { flexShrink: 1 },
  action: { minWidth: touchSize, minHeight: touchSize, alignItems: 'flex-end', justifyContent: 'center' },
  approval: {
    paddingHorizontal: spaces.edge,
    paddingVertical: spaces.xs,
    borderRadius: 14,
    overflow: 'hidden',
    color: whiteColor,
    backgroundColor: dangerColor,
  },
  name: { fontSize: fontSizes.title, fontWeight: 'bold' },
  line: { alignItems: 'center', justifyContent: 'space-between', gap: spaces.s, paddingBottom: spaces.xs },
  text: { fontSize: fontSizes.body, color: normalColor },
  note: { fontSize: fontSizes.note, color: grayTextColor },
  red: { color: dangerColor },
  input: {
    width: 120,
    minHeight: touchSize,
    paddingHorizontal: spaces.s,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: grayColor,
    borderRadius: 4,
    textAlign: 'right',
  },
});
