import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { brightBlueColor, dangerColor, grayTextColor, noteColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { CheckBox } from '../../controls/CheckBox';
import { DialogFooter } from '../../dialogs/DialogFooter';
import { DialogLayer } from '../../dialogs/DialogLayer';
import { useFollowing } from '../../hooks/useFollowing';
import { ThinLine } from '../../layout/Dividers';
import { Text } from '../../text/Text';
import { FieldRow } from '../FieldRow';
import { firstReports } from '../firstReports';
import type { FieldComponentProps, FieldValue } from '../types';
import { type FieldOption, isSame } from './options';

interface CheckboxSelectFieldProps extends FieldComponentProps<readonly FieldValue[] | null> {
  options?: readonly FieldOption[] | null;
  placeholder?: string;
}

/** Any of several options, ticked in a list that opens over the form. */
export default function CheckboxSelectField({
  label,
  required,
  errors,
  options,
  value,
  onChange,
  placeholder,
}: CheckboxSelectFieldProps) {
  const [ticked, setTicked] = useFollowing(value);
  const [isOpen, setOpen] = useState(false);
  const [ticksBefore, setTicksBefore] = useState(ticked);
  const chosen = optionsOf(options, value);

  // The value holds options only, in their order, so that equal choices are equal lists.
  const hasOptions = Boolean(options?.length);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as soon as there are options
  useEffect(() => {
    if (!hasOptions || value === null || isSame(value, valuesOf(chosen))) return;
    firstReports.run(() => onChange?.(valuesOf(chosen)));
  }, [hasOptions]);

  const open = () => {
    setTicksBefore(ticked);
    setOpen(true);
  };
  const flip = (option: FieldOption) => {
    const others = ticked?.filter((one) => !isSame(one, option.value)) ?? [];
    setTicked(others.length === (ticked?.length ?? 0) ? [...others, option.value] : others);
  };
  const cancel = () => {
    setTicked(ticksBefore);
    setOpen(false);
  };
  const confirm = () => {
    onChange?.(valuesOf(optionsOf(options, ticked)));
    setOpen(false);
  };

  return (
    <>
      <FieldRow label={label} required={required} errors={chosen.length ? errors : undefined}>
        <TouchableOpacity style={styles.trigger} onPress={open} accessibilityRole="button" accessibilityLabel={label}>
          {chosen.length ? (
            <Text style={styles.text}>{chosen.map((option) => option.label).join('，')}</Text>
          ) : (
            <Text style={[styles.text, styles.placeholder, errors && styles.error]}>
              {errors?.join('') ?? placeholder}
            </Text>
          )}
        </TouchableOpacity>
      </FieldRow>
      <DialogLayer
        visible={isOpen}
        animationType="fade"
        backdropColor="rgba(0,0,0,0.2)"
        // Closes without an answer: the ticks are still there when the list opens again.
        onPressBackdrop={() => setOpen(false)}
        onRequestClose={() => setOpen(false)}
      >
        <OptionCard
          label={label}
          options={options}
          ticked={ticked}
          onFlip={flip}
          onCancel={cancel}
          onConfirm={confirm}
        />
      </DialogLayer>
    </>
  );
}

const optionsOf = (options: CheckboxSelectFieldProps['options'], values: CheckboxSelectFieldProps['value']) =>
  (options ?? []).filter((option) => values?.some((one) => isSame(one, option.value)));

const valuesOf = (options: readonly FieldOption[]) => options.map((option) => option.value);

interface OptionCardProps extends Pick<CheckboxSelectFieldProps, 'label' | 'options'> {
  ticked: CheckboxSelectFieldProps['value'];
  onFlip: (option: FieldOption) => void;
  onCancel: () => void;
  onConfirm: () => void;
}

function OptionCard({ label, options, ticked, onFlip, onCancel, onConfirm }: OptionCardProps) {
  const { width, height } = useWindowDimensions();
  return (
    <View style={[styles.card, { width: width - 2 * 48, maxHeight: height - 2 * 111 }]}>
      <Text style={styles.title}>{label}</Text>
      <ScrollView style={styles.list}>
        {options?.map((option, index) => (
          <TouchableOpacity key={index} onPress={() => onFlip(option)}>
            <CheckBox checked={ticked?.some((one) => isSame(one, option.value))} style={styles.option}>
              <Text numberOfLines={1} style={styles.optionText}>
                {option.label}
              </Text>
            </CheckBox>
            <ThinLine />
          </TouchableOpacity>
        ))}
      </ScrollView>
      <DialogFooter
        height={touchSize}
        textStyle={styles.button}
        buttons={[
          { text: '取消', textStyle: styles.cancel, onPress: onCancel },
          { text: '确定', textStyle: styles.confirm, onPress: onConfirm },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  trigger: { flex: 1, minWidth: 60, minHeight: touchSize, marginVertical: -10, justifyContent: 'center' },
  text: { fontSize: fontSizes.title, textAlign: 'right' },
  placeholder: { fontSize: 16, color: '#B8B8B8' },
  error: { color: dangerColor },
  card: { borderRadius: 8, backgroundColor: whiteColor, overflow: 'hidden' },
  title: { padding: spaces.edge, fontSize: fontSizes.small, color: noteColor },
  list: { flexGrow: 0, flexShrink: 1 },
  option: { height: 48, paddingHorizontal: spaces.edge },
  optionText: { flex: 1, marginLeft: spaces.s },
  button: { fontWeight: 'bold' },
  cancel: { color: grayTextColor },
  confirm: { color: brightBlueColor },
});
