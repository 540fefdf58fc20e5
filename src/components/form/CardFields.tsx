import { useMemo } from 'react';
import { FormFieldItem } from './FormFieldItem';
import type { FormObject } from './FormObject';
import type { FieldComponentProps, FormFieldSchema, FormValues } from './types';

interface CardFieldsProps extends Pick<FieldComponentProps, 'child' | 'getComponent' | 'showError' | 'formItems'> {
  form: FormObject;
  initialValues?: FormValues;
}

/** The fields of a card, each under its own name. Their star is a mark only: cards require nothing. */
export function CardFields({ child, form, initialValues, ...rest }: CardFieldsProps) {
  const fields = useMemo(
    () =>
      (child ?? []).filter(Boolean).map(
        (schema): FormFieldSchema => ({
          ...schema,
          dataKey: schema.dataKey || schema.label,
          required: false,
          comConfig: { ...schema.comConfig, required: schema.required },
        }),
      ),
    [child],
  );
  return fields.map((schema) => (
    <FormFieldItem
      key={schema.dataKey}
      {...rest}
      data={schema}
      form={form}
      initialValue={initialValues?.[schema.dataKey ?? '']}
      hideDecorator={schema.isGroup}
    />
  ));
}
