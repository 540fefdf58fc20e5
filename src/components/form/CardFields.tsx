import { useMemo } from 'react';
import { FormFieldItem } from './FormFieldItem';
import type { FormObject } from './FormObject';
import { toPath, valueAt } from './names';
import type { FieldComponentProps, FormFieldSchema } from './types';

interface CardFieldsProps extends Pick<FieldComponentProps, 'child' | 'getComponent' | 'showError' | 'formItems'> {
  form: FormObject;
  initialValues?: object | null;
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
      initialValue={schema.dataKey ? valueAt(initialValues, toPath(schema.dataKey)) : undefined}
      hideDecorator={schema.isGroup}
    />
  ));
}
