import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { Divider } from '~/components/layout/Dividers';
import { Text } from '~/components/text/Text';
import { grayColor, normalColor, placeholderTextColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { RowFrame } from './RowFrame';

interface ProjectFormRowProps {
  label: string;
  required?: boolean;
  placeholder: string;
  value?: string;
  onChangeText?: (text: string) => void;
  /** For what is chosen elsewhere in place of typed. */
  onPress?: () => void;
}

export const ProjectFormRow = ({ label, required, onPress, value, placeholder, onChangeText }: ProjectFormRowProps) => (
  <RowFrame style={styles.row} onPress={onPress}>
    <Text style={styles.label}>
      {label}
      {required && <Text style={[styles.label, styles.star]}>*</Text>}
    </Text>
    {onPress ? (
      <View style={styles.choice}>
        <Text style={[styles.text, styles.chosen, !value && styles.placeholder]}>{value || placeholder}</Text>
        <ChevronRight size={18} color={grayColor} />
      </View>
    ) : (
      <AppTextInput
        multiline
        value={value}
        onChangeText={onChangeText}
        placeholder={placeholder}
        placeholderTextColor={placeholderTextColor}
        accessibilityLabel={label}
        style={[styles.text, styles.input]}
      />
    )}
    <Divider />
  </RowFrame>
);

const styles = StyleSheet.create({
  row: { paddingTop: spaces.edge, paddingHorizontal: 15 },
  label: { fontSize: fontSizes.title, fontWeight: 'bold', color: normalColor },
  star: { color: '#E80000' },
  choice: { minHeight: touchSize, flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: 16, color: normalColor },
  chosen: { flex: 1 },
  placeholder: { color: placeholderTextColor },
  input: { minHeight: touchSize, paddingVertical: spaces.edge },
});
