import { List } from 'rc-field-form';
import { useLayoutEffect } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { backgroundColor, brightBlueColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, touchSize } from '~/theme/sizes';
import { Text } from '../../text/Text';
import { FormFieldItem } from '../FormFieldItem';
import { toPath } from '../names';
import { getFormKey } from '../schema';
import type { FieldComponentProps, FormValues } from '../types';

interface CardArrayFieldProps extends FieldComponentProps<FormValues[]> {
  /** What the button that adds a row says. */
  actionName?: string;
}

/** A block of fields that can be repeated; its value is a list of records. */
export default function CardArrayField({
  label,
  child,
  form,
  formKey = '',
  initialValue,
  actionName,
  ...rest
}: CardArrayFieldProps) {
  const rows = initialValue?.length ? initialValue : oneRow;

  useLayoutEffect(() => form?.showInitial(formKey, rows), [form, formKey, rows]);

  if (!form) return null;
  return (
    <List name={toPath(formKey)} initialValue={rows}>
      {(items, { add, remove }) => {
        const change = (run: () => void) => () => {
          form.edit(formKey);
          run();
        };
        return (
          <>
            {items.map(({ key, name: index }) => (
              <View key={key}>
                <View style={styles.header}>
                  <Text style={styles.title}>
                    {label}
                    {items.length > 1 ? index + 1 : ''}
                  </Text>
                  {items.length > 1 && (
                    <TouchableOpacity onPress={change(() => remove(index))} hitSlop={14} accessibilityRole="button">
                      <Text style={styles.delete}>删除</Text>
                    </TouchableOpacity>
                  )}
                </View>
                <View style={styles.fields}>
                  {child?.filter(Boolean).map((schema, i) => (
                    <FormFieldItem
                      key={getFormKey(schema) || i}
                      {...rest}
                      data={schema}
                      form={form}
                      parentKey={`${formKey}[${index}]`}
                    />
                  ))}
                </View>
              </View>
            ))}
            <TouchableOpacity style={styles.add} onPress={change(() => add({}))} accessibilityRole="button">
              <Text style={styles.addText}>+{actionName || '增加'}</Text>
            </TouchableOpacity>
          </>
        );
      }}
    </List>
  );
}

const oneRow = [{}];

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor,
  },
  title: { flexShrink: 1, fontSize: fontSizes.note },
  delete: { marginLeft: 16, fontSize: 14, color: brightBlueColor },
  fields: { paddingHorizontal: 16, backgroundColor: whiteColor },
  add: {
    minHeight: touchSize + 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: whiteColor,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#e5e5e5',
  },
  addText: { fontSize: 17, fontWeight: '500', color: primaryColor },
});
