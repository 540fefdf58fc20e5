import { Field, FieldContext } from 'rc-field-form';
import { cloneElement, type ReactElement, type ReactNode, useContext, useLayoutEffect, useRef, useState } from 'react';
import { IsBound } from './contexts';
import { FieldFrame } from './FieldFrame';
import type { FormObject } from './FormObject';
import { firstReports } from './firstReports';
import { toPath } from './names';
import type { FieldOptions, FieldRule, FieldValue } from './types';

export interface FieldControl {
  value?: FieldValue;
  onChange: (...args: FieldValue[]) => void;
}

interface FormFieldProps {
  form: FormObject;
  name: string;
  options?: FieldOptions;
  label?: string;
  children: ReactElement | ((control: FieldControl, errors: string[]) => ReactNode);
}

/** Binds what it holds to a value of the form. */
export function FormField({ form, name, label, options = {}, children }: FormFieldProps) {
  const { initialValue, rules, onChange: onChanged, ...rest } = options;
  // In the rows of a list, the list brings the values, and names start below it.
  const { prefixName: list = [] } = useContext(FieldContext);
  const isShown = useRef(false);
  // Of two fields with one name, the first brings the initial value.
  const [bringsInitial] = useState(() => form.getFieldValue(name) === undefined);

  useLayoutEffect(() => {
    if (!list.length) form.showInitial(name, initialValue);
  }, [form, name, initialValue, list]);

  return (
    <Field
      getValueFromEvent={firstArgument}
      {...rest}
      name={toPath(name).slice(list.length)}
      initialValue={bringsInitial ? initialValue : undefined}
      rules={rules?.filter(Boolean).flatMap(withoutBlanks)}
    >
      {({ onChange, ...control }, { errors }) => {
        const bound = {
          ...control,
          onChange: (...args: FieldValue[]) => {
            const change = () => {
              form.edit(name);
              onChange(...args);
              onChanged?.(...args);
              if (typeof children !== 'function') (children.props as Partial<FieldControl>).onChange?.(...args);
            };
            if (isShown.current) change();
            else firstReports.run(change);
          },
        };
        return (
          <IsBound value>
            <FieldFrame label={label} isShown={isShown}>
              {typeof children === 'function' ? children(bound, errors) : cloneElement(children, bound)}
            </FieldFrame>
          </IsBound>
        );
      }}
    </Field>
  );
}

/** What is required has to be filled: the library takes blanks for a text. */
const withoutBlanks = (rule: FieldRule): FieldRule[] => {
  if (typeof rule === 'function' || !rule.required) return [rule];
  const notBlank = (_: unknown, value: FieldValue) =>
    typeof value === 'string' && value && !value.trim() ? Promise.reject(rule.message) : Promise.resolve();
  return [rule, { message: rule.message, validator: notBlank }];
};

const firstArgument = (value: FieldValue) => value;
