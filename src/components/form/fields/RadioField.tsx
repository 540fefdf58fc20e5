import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { primaryColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { Text } from '../../text/Text';
import { FormRow, type FormRowProps } from '../FormRow';
import type { FieldComponentProps } from '../types';
import { type FieldOption, isSame } from './options';

interface RadioFieldProps extends FieldComponentProps, Omit<FormRowProps, 'value' | 'label' | 'errors' | 'children'> {
  options?: readonly FieldOption[] | null;
}

/** One of a few options, all in sight as tags. */
export default function RadioField({ value, onChange, options, ...row }: RadioFieldProps) {
  return (
    <FormRow isLabelCenter {...row}>
      <View style={styles.tags} accessibilityRole="radiogroup">
        {options?.map((option, index) => {
          const isChosen = isSame(option.value, value);
          return (
            <TouchableOpacity
              key={index}
              style={[styles.tag, isChosen && styles.chosen]}
              hitSlop={6}
              onPress={() => onChange?.(option.value)}
              accessibilityRole="radio"
              accessibilityState={{ checked: isChosen }}
            >
              <Text style={[styles.text, isChosen && styles.chosenText]}>{option.label}</Text>
            </TouchableOpacity>
          );
        })}
      </View>
    </FormRow>
  );
}

const styles = StyleSheet.create({
  tags: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: spaces.s },
  tag: {
    minWidth: 56,
    minHeight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spaces.edge,
    paddingVertical: spaces.xs,
    borderWidth: 1,
    borderColor: '#e5e5e5',
    borderRadius: 2,
    backgroundColor: whiteColor,
  },
  chosen: { borderColor: primaryColor, backgroundColor: `${primaryColor}1A` },
  text: { fontSize: 14 },
  chosenText: { color: primaryColor },
});
