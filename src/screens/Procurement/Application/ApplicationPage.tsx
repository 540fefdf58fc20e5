import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { ImageUploader } from '~/components/media/ImageUploader';
import { Text } from '~/components/text/Text';
import { containerBackgroundColor, dividerColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import type { UploadedFile } from '~/utils/files';
import { AddMaterialButton } from './AddMaterialButton';

interface ApplicationPageProps {
  table: ReactNode;
  remark?: string | null;
  files?: readonly UploadedFile[] | null;
  /** Without these the page is only read. */
  edit?: { onAdd: () => void; onRemark: (text: string) => void; onFiles: (files: UploadedFile[]) => void };
  children?: ReactNode;
}

/** How an application is laid out, to be filled or to be read. */
export const ApplicationPage = ({ table, remark, files, edit, children }: ApplicationPageProps) => (
  <FormScrollView style={styles.page}>
    <View style={styles.card}>
      <View style={styles.heading}>
        <Text style={styles.title}>材料明细</Text>
        {edit && <AddMaterialButton text="添加材料" onPress={edit.onAdd} />}
      </View>
      {table}
      <View style={styles.heading}>
        <Text style={styles.title}>材料备注</Text>
      </View>
      <AppTextInput
        multiline
        editable={Boolean(edit)}
        value={remark ?? ''}
        onChangeText={edit?.onRemark}
        placeholder={edit ? '请输入备注' : '-'}
        autoCorrect={false}
        autoCapitalize="none"
        style={styles.remark}
      />
      <ImageUploader
        label="附件"
        labelStyle={styles.title}
        style={styles.files}
        imageSize={56}
        value={files}
        preview={!edit}
        onChange={edit?.onFiles}
      />
    </View>
    {children}
  </FormScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: containerBackgroundColor },
  card: { backgroundColor: whiteColor },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: touchSize + spaces.s,
    paddingHorizontal: spaces.edge,
  },
  title: { fontSize: fontSizes.body, fontWeight: 'bold' },
  files: { paddingHorizontal: spaces.edge },
  remark: {
    minHeight: 80,
    marginHorizontal: spaces.edge,
    padding: spaces.s,
    borderWidth: 1,
    borderColor: dividerColor,
    borderRadius: 4,
    fontSize: fontSizes.body,
    textAlignVertical: 'top',
  },
});
