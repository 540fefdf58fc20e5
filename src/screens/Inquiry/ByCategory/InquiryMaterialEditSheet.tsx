import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { BottomPopWindow } from '~/components/dialogs/BottomPopWindow';
import { Spacer } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { InquiryMaterial } from '~/services/Inquiry/categoryInquiry';
import { dangerColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { clearNoNumDot } from '~/utils/amounts';

type Values = Omit<InquiryMaterial, 'supplierMaterial' | 'inquiryStatus'>;

const fields: { key: keyof Values; label: string; required?: boolean; isFigure?: boolean }[] = [
  { key: 'name', label: '材料名称', required: true },
  { key: 'specificationType', label: '规格' },
  { key: 'unit', label: '单位', required: true },
  { key: 'inquiryConsumption', label: '数量', required: true, isFigure: true },
  { key: 'remarks', label: '备注' },
];

interface InquiryMaterialEditSheetProps {
  visible: boolean;
  /** What the sheet starts with when it mounts. */
  data: InquiryMaterial;
  affirmCallBack: (values: Values) => void;
  dismissCallBack: () => void;
}

export function InquiryMaterialEditSheet({
  visible,
  data,
  affirmCallBack,
  dismissCallBack,
}: InquiryMaterialEditSheetProps) {
  const [opened] = useState<Values>(() => Object.fromEntries(fields.map(({ key }) => [key, data[key]])));
  const [values, setValues] = useState(opened);
  const [missing, setMissing] = useState<keyof Values>();

  const affirm = () => {
    const empty = fields.find(({ key, required }) => required && !values[key]);
    setMissing(empty?.key);
    if (!empty) affirmCallBack(values);
  };

  return (
    <BottomPopWindow
      visible={visible}
      title="编辑材料"
      isChanged={values !== opened}
      affirmCallBack={affirm}
      dismissCallBack={dismissCallBack}
    >
      {fields.map(({ key, label, required, isFigure }) => (
        <View key={key} style={styles.field}>
          <Row style={styles.row}>
            <Text style={styles.label}>
              {label}
              {required && <Text style={styles.star}>*</Text>}
            </Text>
            <AppTextInput
              style={styles.input}
              placeholder="请输入"
              returnKeyType="done"
              keyboardType={isFigure ? 'numeric' : 'default'}
              value={String(values[key] ?? '')}
              onChangeText={(text) => setValues({ ...values, [key]: isFigure ? clearNoNumDot(text) : text })}
              onSubmitEditing={affirm}
              accessibilityLabel={label}
            />
          </Row>
          {missing === key && <Text style={styles.message}>{`${label}不能为空`}</Text>}
        </View>
      ))}
      <Spacer height={29} />
    </BottomPopWindow>
  );
}

const LABEL_WIDTH = 84;

const styles = StyleSheet.create({
  field: { paddingHorizontal: spaces.m, paddingTop: spaces.s },
  row: { alignItems: 'center' },
  label: { width: LABEL_WIDTH, fontSize: fontSizes.body },
  star: { color: dangerColor },
  input: {
    flex: 1,
    height: touchSize,
    paddingHorizontal: spaces.edge,
    borderWidth: 1,
    borderColor: '#D9DCE1',
    borderRadius: 4,
    fontSize: fontSizes.body,
  },
  message: {
    marginLeft: LABEL_WIDTH,
    marginTop: spaces.xs,
    fontSize: fontSizes.note,
    fontWeight: 'bold',
    color: dangerColor,
  },
});
