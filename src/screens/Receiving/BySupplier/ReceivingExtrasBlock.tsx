import CirclePlus from 'lucide-react-native/icons/circle-plus';
import Trash from 'lucide-react-native/icons/trash';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { CheckBox } from '~/components/controls/CheckBox';
import InputRow from '~/components/form/fields/InputRow';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { ReceiptCostRemark as Cost, ReceiptRemark } from '~/services/Receiving/receiving';
import { containerBackgroundColor, dividerColor, grayColor, grayTextColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { takeOut } from '~/utils/takeOut';

interface ReceivingExtrasBlockProps {
  value?: ReceiptRemark | null;
  onChange: (remark: ReceiptRemark) => void;
}

const newCost = (): Cost => ({ id: String(Math.random()) });

/** Who helped to receive a delivery, what is wrong with it and what it has cost besides. */
export function ReceivingExtrasBlock({ value, onChange }: ReceivingExtrasBlockProps) {
  const { collaborativeReceiving, isHaveQuality, qualityRemark, isHaveCost, receiptCostRemarkList } = value ?? {};
  const costs = receiptCostRemarkList ?? [];
  const change = (fields: ReceiptRemark) => onChange({ ...value, ...fields });
  const changeCosts = (next: readonly Cost[]) => change({ receiptCostRemarkList: next });

  return (
    <View>
      <Row style={styles.line}>
        <Text style={styles.label}>协同收料人</Text>
        <AppTextInput
          style={styles.helpers}
          placeholder="请输入"
          accessibilityLabel="协同收料人"
          value={collaborativeReceiving ?? ''}
          onChangeText={(text) => change({ collaborativeReceiving: text })}
        />
      </Row>
      <Question
        label="材料有无质量问题"
        isYes={Boolean(isHaveQuality)}
        onAnswer={(yes) => change({ isHaveQuality: yes })}
      />
      {isHaveQuality ? (
        <AppTextInput
          multiline
          style={styles.description}
          placeholder="请详细描述材料的质量问题"
          value={qualityRemark ?? ''}
          onChangeText={(text) => change({ qualityRemark: text })}
        />
      ) : null}
      <Question
        label="材料有无额外费用"
        isYes={Boolean(isHaveCost)}
        onAnswer={(yes) =>
          change({ isHaveCost: yes, receiptCostRemarkList: yes && !costs.length ? [newCost()] : costs })
        }
      />
      {isHaveCost ? (
        <>
          {costs.map((cost, index) => (
            <ExtraCostEditItem
              key={cost.id ?? index}
              title={`${index + 1}.材料额外费用`}
              cost={cost}
              onChange={(fields) => changeCosts(costs.map((one) => (one === cost ? { ...one, ...fields } : one)))}
              onDelete={() => changeCosts(costs.filter((one) => one !== cost))}
            />
          ))}
          <TouchableOpacity
            style={styles.more}
            onPress={() => changeCosts([...costs, newCost()])}
            accessibilityRole="button"
          >
            <CirclePlus size={18} color={primaryColor} />
            <Text style={styles.link}>继续添加</Text>
          </TouchableOpacity>
        </>
      ) : null}
    </View>
  );
}

const Question = ({ label, isYes, onAnswer }: { label: string; isYes: boolean; onAnswer: (yes: boolean) => void }) => (
  <Row style={styles.line}>
    <Text style={styles.label}>{label}</Text>
    <CheckBox checked={!isYes} onPress={() => onAnswer(false)}>
      无
    </CheckBox>
    <CheckBox checked={isYes} onPress={() => onAnswer(true)}>
      有
    </CheckBox>
  </Row>
);

interface ExtraCostEditItemProps {
  title: string;
  cost: Cost;
  onChange: (fields: Cost) => void;
  onDelete: () => void;
}

const ExtraCostEditItem = ({ title, cost, onChange, onDelete }: ExtraCostEditItemProps) => (
  <View>
    <Row style={styles.heading}>
      <Text style={styles.title}>{title}</Text>
      <TouchableOpacity
        onPress={() => takeOut(onDelete)}
        hitSlop={13}
        accessibilityRole="button"
        accessibilityLabel={`删除${title}`}
      >
        <Trash size={18} color={grayColor} />
      </TouchableOpacity>
    </Row>
    <InputRow
      required
      isSpace
      label="费用名称"
      placeholder="请输入费用名称"
      value={cost.remarkName}
      onChange={(text) => onChange({ remarkName: String(text ?? '') })}
    />
    <InputRow
      required
      isSpace
      isNumDot
      label="具体费用(元)"
      placeholder="请输入具体费用"
      keyboardType="numeric"
      value={String(cost.remarkCost ?? '')}
      onChange={(remarkCost) => onChange({ remarkCost })}
    />
  </View>
);

const styles = StyleSheet.create({
  line: {
    alignItems: 'center',
    gap: spaces.l,
    minHeight: 52,
    paddingHorizontal: spaces.edge,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: dividerColor,
  },
  label: { flex: 1, fontSize: fontSizes.body },
  helpers: {
    width: 112,
    height: touchSize,
    paddingHorizontal: spaces.s,
    borderWidth: 1,
    borderColor: dividerColor,
    borderRadius: 4,
    fontSize: fontSizes.body,
  },
  description: {
    minHeight: 110,
    marginHorizontal: spaces.edge,
    marginBottom: spaces.edge,
    padding: spaces.s,
    borderRadius: 4,
    backgroundColor: containerBackgroundColor,
    fontSize: fontSizes.body,
    textAlignVertical: 'top',
  },
  heading: {
    alignItems: 'center',
    minHeight: 36,
    paddingHorizontal: spaces.edge,
    backgroundColor: containerBackgroundColor,
  },
  title: { flex: 1, fontSize: fontSizes.note, color: grayTextColor },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spaces.xs, minHeight: touchSize },
  link: { fontSize: fontSizes.body, color: primaryColor },
});
