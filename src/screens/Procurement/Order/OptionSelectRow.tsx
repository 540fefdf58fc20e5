import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { CheckBox } from '~/components/controls/CheckBox';
import { DialogLayer } from '~/components/dialogs/DialogLayer';
import { FormRow, type FormRowProps } from '~/components/form/FormRow';
import { Text } from '~/components/text/Text';
import { dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';

interface Option {
  label: string;
  value: number;
  desc?: string;
}

interface OptionSelectRowProps extends Omit<FormRowProps, 'value' | 'children' | 'onPress'> {
  value?: number | null;
  onChange: (value: number) => void;
  options: readonly Option[];
  /** What a tap says when there are no options. */
  empty?: string;
}

/** One of a few options that each need a word of explanation. */
export function OptionSelectRow({ value, onChange, options, empty = '无选项', ...row }: OptionSelectRowProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <FormRow
        hasArrow
        {...row}
        value={options.find((option) => option.value === value)?.label ?? value}
        onPress={() => (options.length ? setOpen(true) : Toast.show(empty))}
      />
      <PurchaseTypeChooser
        visible={isOpen}
        options={options}
        onChange={(option) => onChange(option.value)}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

interface PurchaseTypeChooserProps {
  visible: boolean;
  options: readonly Option[];
  onChange: (option: Option) => void;
  onClose: () => void;
  headerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

function PurchaseTypeChooser({ visible, options, onChange, onClose, ...look }: PurchaseTypeChooserProps) {
  const [picked, setPicked] = useState<number>();
  const pick = (option: Option) => {
    onChange(option);
    setPicked(option.value);
    onClose();
  };
  return (
    <DialogLayer
      visible={visible}
      animationType="fade"
      onPressBackdrop={onClose}
      onRequestClose={onClose}
      onDismiss={onClose}
    >
      <View style={styles.card}>
        <View style={[styles.header, look.headerStyle]}>
          <Text bold style={[styles.title, look.titleStyle]}>
            选择采购方式
          </Text>
        </View>
        {options.map((option) => (
          <TouchableOpacity
            key={option.value}
            style={styles.option}
            onPress={() => pick(option)}
            accessibilityRole="button"
          >
            <View style={styles.texts}>
              <Text bold>{option.label}</Text>
              <Text style={styles.desc}>{option.desc}</Text>
            </View>
            <CheckBox checked={option.value === picked} />
          </TouchableOpacity>
        ))}
      </View>
    </DialogLayer>
  );
}

const styles = StyleSheet.create({
  card: { width: 320, maxWidth: '94%', borderRadius: 12, backgroundColor: whiteColor },
  header: { alignItems: 'center', padding: spaces.m },
  title: { fontSize: fontSizes.title },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.edge,
    padding: spaces.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: dividerColor,
  },
  texts: { flex: 1, gap: spaces.xs },
  desc: { fontSize: fontSizes.note, lineHeight: 19, color: grayTextColor },
});
