import Form, { useForm } from 'rc-field-form';
import { useEffect, useRef, useState } from 'react';
import { DeviceEventEmitter, StyleSheet } from 'react-native';
import { dangerColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { SectionCard } from '../../layout/SectionCard';
import { Text } from '../../text/Text';
import { CardFields } from '../CardFields';
import { CardHeader } from '../CardHeader';
import { FormObject } from '../FormObject';
import type { FieldComponentProps, FormValues } from '../types';

interface SuiteCardFormProps extends FieldComponentProps<FormValues> {
  deletable?: boolean;
}

/** A titled block of fields with a form of its own; its value is one record. */
export default function SuiteCardForm({
  label,
  value,
  onChange,
  formKey,
  errors,
  initialValue,
  deletable,
  ...rest
}: SuiteCardFormProps) {
  const [fields] = useForm();
  const [form] = useState(() => new FormObject(fields));
  const latest = useRef({ onChange, value });
  latest.current.onChange = onChange;

  const report = (values: FormValues) => {
    latest.current.value = values;
    onChange?.(values);
  };
  form.onChange = (_, all) => report(all);

  useEffect(() => {
    if (value === latest.current.value) return;
    latest.current.value = value;
    form.setFieldsValue(value ?? {});
  }, [form, value]);

  useEffect(() => {
    const submit = async () => {
      await form.validateFields().catch(() => {});
      if (!latest.current.onChange) return;
      latest.current.onChange(form.getFieldsValue());
      DeviceEventEmitter.emit('submitFormSuiteArray');
    };
    const subscription = DeviceEventEmitter.addListener('submitFormSuiteCard', submit);
    return () => subscription.remove();
  }, [form]);

  const clear = () => {
    form.settle();
    form.setFieldsValue(Object.fromEntries(Object.keys(form.getFieldsValue()).map((name) => [name, undefined])));
    DeviceEventEmitter.emit('suiteFormRefresh', formKey);
  };

  return (
    <SectionCard>
      {label || deletable ? <CardHeader title={label} onDelete={deletable ? clear : undefined} /> : null}
      {errors ? <Text style={styles.errors}>{errors.join('')}</Text> : null}
      <Form component={false} form={fields} onValuesChange={form.changed}>
        <CardFields {...rest} form={form} initialValues={initialValue} />
      </Form>
    </SectionCard>
  );
}

const styles = StyleSheet.create({ errors: { fontSize: fontSizes.note, color: dangerColor } });
