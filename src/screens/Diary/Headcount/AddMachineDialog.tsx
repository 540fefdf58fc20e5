import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { BottomPopWindow } from '~/components/dialogs/BottomPopWindow';
import { useFollowing } from '~/components/hooks/useFollowing';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { dangerColor, dividerColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

interface Machine {
  name?: string | null;
  spec?: string | null;
}

interface AddMachineDialogProps {
  visible: boolean;
  /** What stands in it at first. */
  data: Machine;
  errorMsg?: string;
  affirmCallBack: (machine: { name: string; unit: string; spec: string }) => void;
  dismissCallBack: () => void;
}

/** Machines are counted one by one. */
const UNIT = '台';

/** Describes a machine. */
export function AddMachineDialog({ visible, data, errorMsg, affirmCallBack, dismissCallBack }: AddMachineDialogProps) {
  const [{ name, spec, isNameless }, setMachine] = useFollowing({ visible, ...data }, (given) => ({
    name: given.name ?? '',
    spec: given.spec ?? '',
    isNameless: false,
  }));
  const affirm = () => {
    if (name) affirmCallBack({ name, unit: UNIT, spec });
    setMachine({ name, spec, isNameless: !name });
  };
  const error = isNameless ? '机械名称不能为空' : errorMsg;
  return (
    <BottomPopWindow
      visible={visible}
      title="新增机械"
      isChanged={name !== (data.name ?? '') || spec !== (data.spec ?? '')}
      affirmCallBack={affirm}
      dismissCallBack={dismissCallBack}
    >
      <View style={styles.fields}>
        <Field label="机械名称" isRequired>
          <AppTextInput
            style={styles.input}
            placeholder="请输入"
            maxLength={50}
            returnKeyType="done"
            value={name}
            onChangeText={(text) => setMachine({ name: text, spec, isNameless: false })}
            onSubmitEditing={affirm}
            accessibilityLabel="机械名称"
          />
        </Field>
        {error ? <Text style={styles.error}>{error}</Text> : null}
        <Field label="单位" isRequired>
          <Text style={[styles.input, styles.unit]}>{UNIT}</Text>
        </Field>
        <Field label="规格">
          <AppTextInput
            style={styles.input}
            placeholder="请输入"
            maxLength={50}
            returnKeyType="done"
            value={spec}
            onChangeText={(text) => setMachine({ name, spec: text, isNameless })}
            onSubmitEditing={affirm}
            accessibilityLabel="规格"
          />
        </Field>
      </View>
    </BottomPopWindow>
  );
}

const Field = ({ label, isRequired, children }: { label: string; isRequired?: boolean; children: ReactNode }) => (
  <Row style={styles.field}>
    <Text style={styles.label}>
      {label}
      {isRequired && <Text style={styles.star}> *</Text>}
    </Text>
    {children}
  </Row>
);

const styles = StyleSheet.create({
  fields: { padding: spaces.m, gap: spaces.edge },
  field: { alignItems: 'center', gap: spaces.edge },
  label: { width: 84, fontSize: fontSizes.body },
  star: { color: dangerColor },
  input: {
    flex: 1,
    minHeight: touchSize,
    paddingHorizontal: spaces.edge,
    borderWidth: 1,
    borderColor: dividerColor,
    borderRadius: 6,
    fontSize: fontSizes.body,
  },
  unit: { lineHeight: touchSize - 2, backgroundColor: '#F7F7F7' },
  error: { marginLeft: 96, fontSize: fontSizes.note, color: dangerColor },
});
