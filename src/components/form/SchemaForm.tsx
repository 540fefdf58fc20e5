import Form, { useForm } from 'rc-field-form';
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isOnItsWay } from '~/framework/later';
import { Cancelled, Toast } from '~/utils/feedback';
import { plainCopy } from '~/utils/plainCopy';
import { traffic } from '~/utils/traffic';
import { FooterButton } from '../controls/FooterButton';
import { FormScrollView } from '../layout/FormScrollView';
import { InitialValues } from './contexts';
import { FormGroups } from './FormGroups';
import { FormObject, InvalidForm } from './FormObject';
import { getAssociations, getFieldOrder, getFormData } from './schema';
import type { FormFieldSchema, FormValues, GetComponent } from './types';

/** What a screen does with its form. */
export interface SchemaFormHandle {
  form: FormObject;
  /**
   * All values as plain records. While a field isn't right, it tells the first message, or `told` in its place, marks
   * the field and fails with `InvalidForm`.
   */
  submit(told?: string): Promise<FormValues>;
}

export interface SchemaFormProps {
  ref?: Ref<SchemaFormHandle>;
  formItems?: readonly FormFieldSchema[] | null;
  /** The initial values, by the fields' names. */
  data?: object | null;
  /** Its `inputData` holds the initial values in place of `data`. */
  approvalStore?: { inputData?: object | null };
  /** Whether the last group looks like a card; the others always do. */
  enableCard?: boolean;
  hasScroll?: boolean;
  /** The form lies in a sheet that moves above the keyboard by itself. */
  isLifted?: boolean;
  scrollStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  hasFooter?: boolean;
  btnText?: string;
  onSubmit?: (values: FormValues) => unknown;
  /** After every change of a value, by the person or by code. */
  onChange?: (props: SchemaFormProps, changed: FormValues, all: FormValues) => void;
  /** Chooses the component of every field that brings none. */
  getComponent?: GetComponent;
  /** Whether a suite is drawn as one component in place of its children. */
  checkSuiteCom?: (schema: FormFieldSchema) => boolean;
  showError?: boolean;
  cardStyle?: StyleProp<ViewStyle>;
  getCardStyle?: (index: number, parentKey?: string) => StyleProp<ViewStyle>;
  nonCardStyle?: StyleProp<ViewStyle>;
  noMargin?: boolean;
  children?: ReactNode;
}

/** A form from a list of field schemas. */
export function SchemaForm(props: SchemaFormProps) {
  const { ref, formItems, enableCard = true, hasScroll, hasFooter, btnText = '确定', onSubmit, children } = props;
  const [fields] = useForm();
  const [form] = useState(() => new FormObject(fields));
  form.onChange = (changed, all) => props.onChange?.(props, changed, all);

  useImperativeHandle(ref, () => ({ form, submit: (told) => submit(form, told) }), [form]);

  form.getOrder = () => getFieldOrder(formItems);

  // What screen and fields load as they open is no work of the person's; what a picker or button sets later is.
  useEffect(() => traffic.whenQuiet(() => form.settle()), [form]);

  const press = async () => {
    const values = await submit(form);
    return onSubmit?.(values);
  };

  const associations = useMemo(() => getAssociations(formItems), [formItems]);
  const content = (
    <InitialValues value={props.approvalStore ? props.approvalStore.inputData : props.data}>
      <FormGroups
        groups={getFormData(formItems, enableCard)}
        form={form}
        settings={props}
        associations={associations}
      />
      {children}
    </InitialValues>
  );
  return (
    <Form component={false} form={fields} onValuesChange={form.changed} validateMessages={messages}>
      <View style={[styles.form, props.style]}>
        {hasScroll ? (
          <FormScrollView
            style={props.scrollStyle}
            contentContainerStyle={props.contentContainerStyle}
            automaticallyAdjustKeyboardInsets={!props.isLifted}
          >
            {content}
          </FormScrollView>
        ) : (
          content
        )}
        {hasFooter && <FooterButton text={btnText} bodyStyle={styles.footer} onPress={press} />}
      </View>
    </Form>
  );
}

/** Of rules that bring none. */
const messages = { required: '请输入', default: '请检查此项' };

async function submit(form: FormObject, told?: string) {
  if ([...form.lateFields].some(isOnItsWay)) {
    Toast.show('表单还在加载，请稍后再试');
    throw new Cancelled();
  }
  form.refuse(undefined);
  try {
    return plainCopy(await form.validateFields());
  } catch (error) {
    if (error instanceof InvalidForm) {
      if (told) error.message = told;
      Toast.show(error.message);
      form.refuse(error.field);
    }
    throw error;
  }
}

const styles = StyleSheet.create({
  form: { flex: 1 },
  footer: { paddingHorizontal: 16 },
});
