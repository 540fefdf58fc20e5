import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import type { DraftBoxHandle } from '~/components/form/DraftBox';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import type { FormFieldSchema } from '~/components/form/types';
import { Toast } from '~/utils/feedback';

const formItems: FormFieldSchema[] = [
  { dataKey: 'title', label: '标题', required: true, comConfig: { placeholder: '请输入标题' } },
  {
    dataKey: 'type',
    label: '类型',
    comConfig: { placeholder: '填 1 或 2' },
    association: { 1: ['amount'], 2: ['unit'] },
  },
  { id: 'amount', label: '金额', required: true, comConfig: { placeholder: '请输入金额', isNumDot: true, unit: '元' } },
  { id: 'unit', label: '对方单位', warningInfo: '请填写营业执照上的全称' },
  {
    id: 'place',
    label: '施工部位',
    group: true,
    comConfig: { placeholder: '请输入施工部位' },
    relations: ['title'],
    relationConfig: { title: { prev: 'touch', prevMsg: '请先填写标题' } },
  },
];

/** A form as business screens build it, with drafts of the sample service. */
export default function Drafts() {
  const form = useRef<SchemaFormHandle>(null);
  const draft = useRef<DraftBoxHandle>(null);
  const submit = async () => {
    await form.current?.submit();
    draft.current?.submit();
    Toast.show('提交成功');
  };
  return (
    <View style={styles.page}>
      <SchemaForm
        ref={form}
        hasScroll
        showError
        formItems={formItems}
        onChange={(_, __, all) => draft.current?.onChange(all)}
      />
      <FooterButton
        text="提交"
        subText="提交后进入审批"
        hasDraft
        draftRef={draft}
        draftConfig={{
          formType: 'SAMPLE',
          projectId: 'p1',
          onSelect: (formInfo) => form.current?.form.setFieldsValue(formInfo),
        }}
        onPress={submit}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
