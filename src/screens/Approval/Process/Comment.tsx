import { StyleSheet } from 'react-native';
import { SchemaForm } from '~/components/form/SchemaForm';
import type { FormFieldSchema, FormValues } from '~/components/form/types';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

const formItems: FormFieldSchema[] = [
  {
    label: '评论',
    dataKey: 'comment',
    type: 'textarea',
    comConfig: {
      maxNum: 200,
      numberOfLines: 8,
      hasBorder: true,
      labelStyle: { fontWeight: 'bold' },
      placeholder: '请填写备注，如果没什么想说的，可以不填',
    },
  },
  { label: '图片上传', dataKey: 'files', type: 'imagePicker' },
];

/** Adds a comment with pictures to an approval. */
export default function Comment({ route }: ScreenProps<'Comment'>) {
  const { processId, onRefresh } = route.params;
  const { commentStore } = useStores();
  const noteChange = useUnsavedWork();
  const save = useSaving();

  const submit = ({ comment, files }: FormValues) =>
    save({
      check: () => (comment?.trim() ? undefined : '请输入评论'),
      send: () => commentStore.fetchSubmitComment({ comment, files, processId }),
      done: '提交成功',
      onSaved: onRefresh,
    });

  return (
    <SchemaForm
      hasScroll
      hasFooter
      btnText="提交"
      formItems={formItems}
      onSubmit={submit}
      onChange={noteChange}
      style={styles.page}
      cardStyle={styles.card}
    />
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: whiteColor }, card: { paddingHorizontal: spaces.m } });
