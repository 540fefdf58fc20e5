import XIcon from 'lucide-react-native/icons/x';
import { createContext, use, useMemo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { SlideModal } from '~/components/dialogs/SlideModal';
import { SchemaForm } from '~/components/form/SchemaForm';
import type { FieldComponentProps, FormFieldSchema } from '~/components/form/types';
import { useFollowing } from '~/components/hooks/useFollowing';
import { Text } from '~/components/text/Text';
import type { WatermarkField, WatermarkTemplate, WatermarkValues } from '~/stores/SiteCircle/watermarks';
import { normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, touchSize } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { QVRRNWatermarkView } from './QVRRNWatermarkView';
import { WatermarkFieldRow } from './WatermarkFieldRow';

interface WatermarkEditorProps {
  visible: boolean;
  formItems: readonly WatermarkField[];
  data?: WatermarkValues;
  waterData: WatermarkTemplate;
  checkedList?: readonly string[];
  onConfirm: (changes: { data: WatermarkValues; checkedList: readonly string[] }) => void;
  onCancel: () => void;
}

interface Editing {
  fields: readonly WatermarkField[];
  checked: readonly string[];
  onChecked: (dataKey: string, isOn: boolean) => void;
  keep: (values: WatermarkValues) => void;
}

const EditingContext = createContext<Editing | undefined>(undefined);

/** Chooses what a watermark shows, and fills it in. */
export function WatermarkEditor({
  visible,
  formItems,
  data,
  waterData,
  checkedList,
  onConfirm,
  onCancel,
}: WatermarkEditorProps) {
  const [checked, setChecked] = useFollowing(checkedList, (given) => given ?? []);
  // Kept above the form, which begins anew after a screen has covered it.
  const [edits, setEdits] = useFollowing(waterData.name, (): WatermarkValues => ({}));
  const live = { ...data, ...edits };
  // A line that isn't shown can't be filled in, either.
  const fields = useMemo(
    () => formItems.map((field) => ({ ...field, required: field.required && checked.includes(field.dataKey) })),
    [formItems, checked],
  );
  const keep = (values: WatermarkValues) => setEdits((before) => ({ ...before, ...values }));

  const onChecked = (dataKey: string, isOn: boolean) => {
    const keys = formItems
      .map((field) => field.dataKey)
      .filter((key) => (key === dataKey ? isOn : checked.includes(key)));
    if (keys.length) setChecked(keys);
    else Toast.show('默认必须选择一个');
  };

  return (
    <SlideModal visible={visible} animationType="slide" style={styles.page} onRequestClose={onCancel}>
      <SafeAreaView style={styles.page}>
        <View style={styles.header}>
          <TouchableOpacity
            style={styles.close}
            onPress={onCancel}
            accessibilityRole="button"
            accessibilityLabel="关闭"
          >
            <XIcon size={24} color={normalColor} />
          </TouchableOpacity>
          <Text style={styles.title}>编辑水印</Text>
        </View>
        <View style={styles.box}>
          <QVRRNWatermarkView
            style={styles.preview}
            data={{ ...waterData, checkedList: checked, data: live, width: 250, height: 164 }}
          />
        </View>
        <EditingContext value={{ fields: formItems, checked, onChecked, keep }}>
          <SchemaForm
            key={waterData.name}
            formItems={fields as readonly FormFieldSchema[]}
            data={live}
            getComponent={getComponent}
            enableCard={false}
            hasScroll
            hasFooter
            onSubmit={(values) => onConfirm({ data: values, checkedList: checked })}
          />
        </EditingContext>
      </SafeAreaView>
    </SlideModal>
  );
}

const getComponent = () => EditorField;

function EditorField({ formKey, value }: FieldComponentProps) {
  const editing = use(EditingContext);
  const field = editing?.fields.find(({ dataKey }) => dataKey === formKey);
  if (!editing || !field) return null;
  return (
    <WatermarkFieldRow
      {...field}
      value={value}
      onChange={(changed) => editing.keep({ [field.dataKey]: changed })}
      checked={editing.checked.includes(field.dataKey)}
      onChecked={editing.onChecked}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  header: { height: 48, alignItems: 'center', justifyContent: 'center' },
  close: {
    position: 'absolute',
    left: 0,
    width: 52,
    height: touchSize,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { fontSize: fontSizes.title, fontWeight: 'bold' },
  box: { height: 200, alignItems: 'center', backgroundColor: '#0E2E6A' },
  preview: { width: 250, height: '100%', justifyContent: 'center' },
});
