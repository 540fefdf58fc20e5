import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { isIOS } from '~/native/platform';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { DialogLayer, type DialogLayerProps } from '../dialogs/DialogLayer';
import { HeaderWithCancelTitle } from '../dialogs/HeaderWithCancelTitle';
import { SchemaForm, type SchemaFormHandle } from './SchemaForm';
import type { FormFieldSchema, FormValues } from './types';

export interface ColumnsSheetProps extends Pick<DialogLayerProps, 'animationType'> {
  visible: boolean;
  onClose: () => void;
  /** The record that is edited. */
  info?: FormValues | null;
  columns: readonly FormFieldSchema[];
  /** What else changes when these fields do; gets all values of the form. */
  derive?: (changed: FormValues, all: FormValues) => FormValues | undefined;
  /** Gets the record with what was changed. Unless the answer is false, the sheet closes. */
  onSave: (record: FormValues) => unknown;
  title: string;
  hasFooter?: boolean;
  /** Closing without saving gives up what was typed. */
  isDiscarding?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Between title and fields. */
  children?: ReactNode;
}

/** Some fields of a record in a sheet. What was typed stays until it is saved, also when the sheet is closed. */
export function ColumnsSheet({
  visible,
  onClose,
  info,
  columns,
  derive,
  onSave,
  title,
  hasFooter = true,
  isDiscarding = false,
  animationType,
  style,
  children,
}: ColumnsSheetProps) {
  const { height } = useWindowDimensions();
  const edits = useRef<FormValues>({});
  useEffect(() => {
    if (!visible && isDiscarding) edits.current = {};
  }, [visible, isDiscarding]);

  const keep = (changed: FormValues, all: FormValues) => {
    for (const key of Object.keys(changed)) edits.current[key] = key in all ? all[key] : changed[key];
  };
  const save = async (values: FormValues) => {
    if ((await onSave({ ...info, ...edits.current, ...values })) === false) return;
    edits.current = {};
    onClose();
  };

  return (
    <DialogLayer
      visible={visible}
      animationType={animationType}
      avoidKeyboard
      backdropColor="rgba(0,0,0,0.7)"
      onPressBackdrop={onClose}
      onRequestClose={onClose}
      style={styles.layer}
    >
      <View style={[styles.sheet, { maxHeight: height - (isIOS() ? 380 : 280) }, style]}>
        <HeaderWithCancelTitle title={title} dismissCallBack={onClose} />
        {children}
        <Columns
          columns={columns}
          getData={() => ({ ...info, ...edits.current })}
          derive={derive}
          onChange={keep}
          onSubmit={hasFooter ? save : undefined}
          scrollStyle={{ maxHeight: height - 430 }}
        />
        {!hasFooter && <SafeAreaView edges={['bottom']} />}
      </View>
    </DialogLayer>
  );
}

interface ColumnsProps extends Pick<ColumnsSheetProps, 'columns' | 'derive'> {
  getData: () => FormValues;
  onChange: (changed: FormValues, all: FormValues) => void;
  onSubmit?: (values: FormValues) => unknown;
  scrollStyle: StyleProp<ViewStyle>;
}

/** Begins anew whenever the sheet shows again: with what was typed, and what a picker has answered meanwhile. */
function Columns({ columns, getData, derive, onChange, onSubmit, scrollStyle }: ColumnsProps) {
  const [data] = useState(getData);
  const ref = useRef<SchemaFormHandle>(null);
  const isDeriving = useRef(false);

  const change = (changed: FormValues, all: FormValues) => {
    onChange(changed, all);
    const derived = isDeriving.current ? undefined : derive?.(changed, all);
    if (!derived) return;
    onChange(derived, derived);
    isDeriving.current = true;
    ref.current?.form.setFieldsValue(derived);
    isDeriving.current = false;
  };

  return (
    <SchemaForm
      ref={ref}
      formItems={columns}
      data={data}
      showError
      enableCard={false}
      hasScroll
      isLifted
      scrollStyle={scrollStyle}
      contentContainerStyle={styles.fields}
      hasFooter={Boolean(onSubmit)}
      btnText="保存"
      onChange={(_, changed, all) => change(changed, all)}
      onSubmit={onSubmit}
      style={styles.form}
    />
  );
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  sheet: { width: '100%', backgroundColor: whiteColor, borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  form: { flexGrow: 0, flexShrink: 1, flexBasis: 'auto' },
  fields: { paddingHorizontal: spaces.edge },
});
