import { isValidElement, memo, useContext, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { isOnItsWay } from '~/framework/later';
import { containerBackgroundColor, warningColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { Text } from '../text/Text';
import { isFullAddress } from './business/address';
import { IsHidden } from './contexts';
import { FieldFrame } from './FieldFrame';
import { type FieldControl, FormField } from './FormField';
import type { FormObject } from './FormObject';
import InputRow from './fields/InputRow';
import { MarkedField } from './MarkedField';
import { FieldTypeRegistry } from './registry';
import { GroupArray, getFormKey } from './schema';
import type { FieldOptions, FieldRule, FieldValue, FormFieldSchema, FormValues, GetComponent } from './types';

export interface FormFieldItemProps {
  data: FormFieldSchema;
  form: FormObject;
  getComponent?: GetComponent;
  /** Hands error messages to the component. */
  showError?: boolean;
  /** The key of the suite or row that the field lies in. */
  parentKey?: string;
  initialValue?: FieldValue;
  /** Draws the component without binding it to a value. */
  hideDecorator?: boolean;
  /** Not displayed, and not required; the value is collected all the same. */
  hidden?: boolean;
  /** Properties that come from other fields. */
  relationProps?: FormValues;
  formItems?: readonly FormFieldSchema[];
}

/** Draws one field of a form: chooses its component and binds it. */
export const FormFieldItem = memo(function FormFieldItem(props: FormFieldItemProps) {
  const { data, form, getComponent, showError, parentKey, initialValue, hideDecorator, hidden, formItems } = props;
  const formKey = getFormKey(data, parentKey);
  const Component = data.component || getComponent?.(data) || componentOf(data.type);
  const settings: FormValues = { ...data.comConfig, ...props.relationProps };

  if (isOnItsWay(Component)) form.lateFields.add(Component);

  const isUnseen = useContext(IsHidden) || Boolean(hidden);
  const refusal = useSyncExternalStore(form.subscribe, () => formKey && form.refusalOf(formKey));

  const draw = (control?: FieldControl, errors?: string[]) => {
    const bound = control && {
      ...control,
      ...(control.value === '' && withList.includes(data.type) ? { value: undefined } : null),
      onChange: (...args: FieldValue[]) => {
        control.onChange(...args);
        settings.onChange?.(...args);
        if (isValidElement<Partial<FieldControl>>(Component)) Component.props.onChange?.(...args);
      },
    };
    if (isValidElement(Component)) return <Component.type {...(Component.props as object)} {...bound} />;
    return (
      <Component
        required={data.required}
        {...settings}
        getFieldError={form.getFieldError}
        getFieldDecorator={form.getFieldDecorator}
        label={data.label ?? settings.label}
        group={data.group}
        errors={showError && errors?.length ? errors : undefined}
        child={data.children}
        getComponent={getComponent}
        formKey={formKey}
        showError={showError}
        form={form}
        formItems={formItems}
        initialValue={initialValue}
        {...bound}
      />
    );
  };

  return (
    <MarkedField refusal={refusal} style={[hidden && styles.hidden, data.style]}>
      <IsHidden value={isUnseen}>
        {hideDecorator || !formKey || withoutValue.includes(data.type) ? (
          <FieldFrame label={data.label}>{draw()}</FieldFrame>
        ) : (
          <FormField form={form} name={formKey} label={data.label} options={getOptions({ ...props, hidden: isUnseen })}>
            {draw}
          </FormField>
        )}
      </IsHidden>
      {data.warningInfo ? <Text style={styles.warning}>{data.warningInfo}</Text> : null}
    </MarkedField>
  );
});

/** Their fields have values, they have none. */
const withoutValue: unknown[] = [GroupArray, 'card', 'certificateSuite', 'EXPENSE', 'SPORADIC_EXPENSE'];

/** Their value is a list, which the service sends as an empty text when there is none. */
const withList: unknown[] = ['personSelect', 'fileUpload', 'imagePicker', 'checkbox'];

/** Whose value can be there in part. */
const isFilled: Record<string, (value: FieldValue) => boolean> = { selectAddress: isFullAddress };

const componentOf = (type: string | null | undefined) =>
  type && Object.hasOwn(FieldTypeRegistry, type) ? FieldTypeRegistry[type] : InputRow;

function getOptions({ data, hidden, initialValue }: FormFieldItemProps): FieldOptions {
  const { config, comConfig, required } = data;
  const message = comConfig?.placeholder || '请输入';
  const isWhole = data.type && Object.hasOwn(isFilled, data.type) ? isFilled[data.type] : undefined;
  const mustBeThere: FieldRule = isWhole
    ? { validator: async (_, value) => isWhole(value) || Promise.reject(message) }
    : { required: true, message };
  return {
    ...config,
    // A null of the record stays null, unless the schema knows something better.
    initialValue: initialValue ?? config?.initialValue ?? initialValue,
    rules: [...(config?.rules ?? []), ...(required && !hidden ? [mustBeThere] : [])],
  };
}

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  warning: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    fontSize: fontSizes.small,
    color: warningColor,
    backgroundColor: containerBackgroundColor,
  },
});
