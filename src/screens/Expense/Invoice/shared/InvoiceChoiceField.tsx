import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FieldRow, type FieldRowProps } from '~/components/form/FieldRow';
import { Text } from '~/components/text/Text';
import { grayTextColor, placeholderTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import type { InvoiceOption } from './options';

interface InvoiceChoiceFieldProps extends Omit<FieldRowProps, 'value' | 'children'> {
  value?: unknown;
  options: readonly InvoiceOption[];
  /** Only for another option than the chosen one: a form may fill other rows from it. */
  onChange?: (value: number) => void;
  /** Only shows what was chosen. */
  preview?: boolean;
}

/** One of a few options, all in sight as chips. */
export function InvoiceChoiceField({ value, options, onChange, preview, ...row }: InvoiceChoiceFieldProps) {
  const chosen = options.find((option) => option.value === value);
  return (
    <FieldRow {...row} inline>
      <View style={styles.chips}>
        {preview && chosen && (
          <View style={styles.chip}>
            <Text style={styles.text}>{chosen.label}</Text>
          </View>
        )}
        {!preview &&
          options.map((option) => (
            <TouchableOpacity
              key={option.value}
              style={[styles.chip, option === chosen && styles.chosen]}
              hitSlop={touchMargin}
              onPress={() => option !== chosen && onChange?.(option.value)}
              accessibilityRole="radio"
              accessibilityState={{ checked: option === chosen }}
            >
              <Text style={[styles.text, option === chosen ? styles.chosenText : styles.otherText]}>
                {option.label}
              </Text>
            </TouchableOpacity>
          ))}
      </View>
    </FieldRow>
  );
}

const blue = '#1677FF';
const touchMargin = { top: 8, bottom: 8, left: 4, right: 4 };

const styles = StyleSheet.create({
  chips: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: spaces.s },
  chip: {
    minHeight: 28,
    justifyContent: 'center',
    paddingHorizontal: spaces.s,
    borderRadius: 2,
    borderWidth: 1,
    borderColor: placeholderTextColor,
  },
  chosen: { borderColor: blue },
  text: { fontSize: fontSizes.body },
  chosenText: { color: blue },
  otherText: { color: grayTextColor },
});
