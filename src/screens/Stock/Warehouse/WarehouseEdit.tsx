import { SchemaForm } from '~/components/form/SchemaForm';
import type { FormFieldSchema, FormValues } from '~/components/form/types';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';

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

export default function WarehouseEdit({ route }: ScreenProps<'WarehouseEdit'>) {
  const { warehouseStore } = useStores();
  const { data, onSuccess } = route.params;
  const { projectId } = useFormProject(data);
  const noteChange = useUnsavedWork();
  const save = useSaving();

  const submit = ({ name, contractPerson, contractPhone }: FormValues) => {
    const warehouse = { name, contractPerson, contractPhone, projectId };
    return save({
      check: () => (name.length > 10 ? '仓库名太长，最多10个字' : undefined),
      send: () =>
        data
          ? warehouseStore.fetchEditWarehouse({ ...warehouse, id: data.id })
          : warehouseStore.fetchAddWarehouse(warehouse),
      done: data ? '修改成功' : '提交成功',
      onSaved: onSuccess,
    });
  };

  return (
    <SchemaForm
      hasScroll
      hasFooter
      btnText="提交"
      formItems={fields}
      data={data}
      onChange={noteChange}
      onSubmit={submit}
    />
  );
}
