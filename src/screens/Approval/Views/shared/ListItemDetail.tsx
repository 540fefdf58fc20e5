import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { toPath, valueAt } from '~/components/form/names';
import type { FieldValue, FormFieldSchema } from '~/components/form/types';
import { Text } from '~/components/text/Text';
import { normalColor, noteColor } from '~/theme/colors';
import { textOf } from '../parts/values';

/** A field of an approval's template, as its display reads it. */
interface DisplaySchema extends FormFieldSchema {
  detailConfig?: { valueStyle?: StyleProp<TextStyle> };
}

export interface DisplayProps {
  data?: DisplaySchema;
  value?: FieldValue;
}

/** A path into the value, or what makes a text of it. */
export type DisplayFormat = string | ((value: FieldValue) => unknown);

export interface ListItemDetailProps extends DisplayProps {
  format?: DisplayFormat;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

/** A label above its value. */
export const ListItemDetail = ({ data, value, format, labelStyle, valueStyle }: ListItemDetailProps) => (
  <View style={styles.item}>
    <Text style={[styles.label, labelStyle]}>{data?.label}</Text>
    <Text style={[styles.value, valueStyle, data?.detailConfig?.valueStyle]} selectable>
      {textOf(formatted(value, format))}
    </Text>
  </View>
);

function formatted(value: unknown, format?: DisplayFormat) {
  if (!value || !format) return value;
  return typeof format === 'string' ? valueAt(value, toPath(format)) : format(value);
}

const styles = StyleSheet.create({
  item: { paddingVertical: 8 },
  label: { fontSize: 13, color: noteColor },
  value: { minHeight: 22, marginTop: 4, fontSize: 16, lineHeight: 22, color: normalColor },
});
