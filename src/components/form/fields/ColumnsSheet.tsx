import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { isIOS } from '../../../native/platform';
import { whiteColor } from '../../../theme/colors';
import { spaces } from '../../../theme/sizes';
import { DialogLayer } from '../../DialogLayer';
import { HeaderWithCancelTitle } from '../../HeaderWithCancelTitle';
import { SchemaForm } from '../SchemaForm';
import type { FormFieldSchema, FormValues } from '../types';

export interface ColumnsSheetProps {
  visible: boolean;
  onClose: () => void;
  /** The record that is edited. */
  info?: FormValues | null;
  columns: readonly FormFieldSchema[];
  /** Gets the record with what was changed. */
  onSave: (record: FormValues) => void;
  title: string;
  hasFooter?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Some fields of a record in a sheet. What was typed stays until it is saved, also when the sheet is closed. */
export function ColumnsSheet({
  visible,
  onClose,
  info,
  columns,
  onSave,
  title,
  hasFooter = true,
  style,
}: ColumnsSheetProps) {
  const { height } = useWindowDimensions();
  // A picker that a field opens lies below every sheet.
  const isOnTop = useIsFocused();
  const edits = useRef<FormValues>({});

  const keep = (changed: FormValues, all: FormValues) => {
    for (const key of Object.keys(changed)) edits.current[key] = key in all ? all[key] : changed[key];
  };
  const save = (values: FormValues) => {
    edits.current = {};
    onClose();
    onSave({ ...info, ...values });
  };

  return (
    <DialogLayer
      visible={visible && isOnTop}
      avoidKeyboard
      backdropColor="rgba(0,0,0,0.7)"
      onPressBackdrop={onClose}
      onRequestClose={onClose}
      style={styles.layer}
    >
      <View style={[styles.sheet, { maxHeight: height - (isIOS() ? 380 : 280) }, style]}>
        <HeaderWithCancelTitle title={title} dismissCallBack={onClose} />
        <Columns
          columns={columns}
          getData={() => ({ ...info, ...edits.current })}
          onChange={keep}
          onSubmit={hasFooter ? save : undefined}
          scrollStyle={{ maxHeight: height - 430 }}
        />
        {!hasFooter && <SafeAreaView edges={['bottom']} />}
      </View>
    </DialogLayer>
  );
}

interface ColumnsProps extends Pick<ColumnsSheetProps, 'columns'> {
  getData: () => FormValues;
  onChange: (changed: FormValues, all: FormValues) => void;
  onSubmit?: (values: FormValues) => void;
  scrollStyle: StyleProp<ViewStyle>;
}

/** Begins anew whenever the sheet shows again: with what was typed, and what a picker has answered meanwhile. */
function Columns({ columns, getData, onChange, onSubmit, scrollStyle }: ColumnsProps) {
  const [data] = useState(getData);
  return (
    <SchemaForm
      formItems={columns}
      data={data}
      showError
      enableCard={false}
      hasScroll
      scrollStyle={scrollStyle}
      contentContainerStyle={styles.fields}
      hasFooter={Boolean(onSubmit)}
      btnText="保存"
      onChange={(_, changed, all) => onChange(changed, all)}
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
