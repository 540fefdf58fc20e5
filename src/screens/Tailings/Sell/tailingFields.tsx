import { FieldRow } from '~/components/form/FieldRow';
import InputRow from '~/components/form/fields/InputRow';
import TextareaField from '~/components/form/fields/TextareaField';
import type { FieldComponentProps, FormFieldSchema } from '~/components/form/types';
import { push } from '~/navigation/navigate';
import { typedQuantity } from '~/screens/Tailings/shared/quantity';
import { TailingPhotoPicker } from './TailingPhotoPicker';

/** What a tailing is called. Its unit comes with the name. */
const NameField = ({ value, onChange, form, ...row }: FieldComponentProps<string | null>) => (
  <FieldRow
    {...row}
    noBorder={false}
    isSpace={false}
    placeholder="请选择名称"
    hasArrow
    value={value || undefined}
    onPress={() =>
      push('TailingSellMaterialsSelected', {
        onSelect({ name, unit }) {
          onChange?.(name ?? '');
          if (unit) form?.setFieldsValue({ unit });
        },
      })
    }
  />
);

const text = (label: string, dataKey: string, placeholder: string, maxLength: number, required = false) => ({
  dataKey,
  label,
  component: InputRow,
  comConfig: { required, placeholder, maxLength, noBorder: false, isSpace: false },
});

/** The stars only mark what has to be filled: the checks have an order of their own. */
export const tailingFields: readonly FormFieldSchema[] = [
  { dataKey: 'tailingsName', label: '名称', component: NameField, comConfig: { required: true } },
  {
    ...text('数量', 'number', '请输入数量', 6, true),
    comConfig: { ...text('数量', 'number', '请输入数量', 6, true).comConfig, keyboardType: 'numeric' },
    config: { normalize: typedQuantity },
  },
  text('单位', 'unit', '请输入计量单位', 5, true),
  text('型号', 'model', '请输入型号', 20),
  text('品牌', 'brand', '请输入名牌名称', 10),
  { dataKey: 'photoUrl', group: true, component: TailingPhotoPicker },
  {
    dataKey: 'remark',
    group: true,
    label: '备注',
    component: TextareaField,
    comConfig: { placeholder: '请输入备注说明…', maxNum: 100 },
  },
];
