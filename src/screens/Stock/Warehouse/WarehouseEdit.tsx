import { useRef } from 'react';
import { FooterButton } from '~/components/controls/FooterButton';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import type { FormFieldSchema } from '~/components/form/types';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { Toast } from '~/utils/feedback';

const fields: FormFieldSchema[] = [
  { dataKey: 'name', label: '仓库名称', required: true, comConfig: { placeholder: '请输入仓库名称(限10字)' } },
  { dataKey: 'contractPerson', label: '联系人', comConfig: { placeholder: '请输入联系人', maxLength: 10 } },
  {
    dataKey: 'contractPhone',
    label: '联系人电话',
    config: { rules: [{ pattern: /^1[3-9]\d{9}$/, message: '请输入正确的手机号码' }] },
    comConfig: { placeholder: '请输入', keyboardType: 'phone-pad' },
  },
];

export default function WarehouseEdit({ route: { key, params } }: ScreenProps<'WarehouseEdit'>) {
  const { warehouseStore } = useStores();
  const { data, onSuccess } = params;
  const form = useRef<SchemaFormHandle>(null);

  const save = async () => {
    const values = await form.current?.submit();
    if (!values) return;
    if (values.name.length > 10) return Toast.show('仓库名太长，最多10个字');
    await (data
      ? warehouseStore.fetchEditWarehouse({ ...values, id: data.id })
      : warehouseStore.fetchAddWarehouse(values));
    Toast.show(data ? '修改成功' : '提交成功');
    onSuccess?.();
    closeScreen(key);
  };

  return (
    <>
      <SchemaForm ref={form} hasScroll formItems={fields} data={data} />
      <FooterButton text="提交" onPress={save} />
    </>
  );
}
