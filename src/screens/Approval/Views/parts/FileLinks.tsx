import { StyleSheet, TouchableOpacity } from 'react-native';
import { pressPreview } from '~/components/media/previews';
import { Text } from '~/components/text/Text';
import { linkColor } from '~/theme/colors';
import type { UploadedFile } from '~/utils/files';
import { type List, listOf, type Scalar, textOf } from './values';

/** Opens one file of a list; names may be missing. */
export function previewFile(files: List<UploadedFile>, file: UploadedFile) {
  const named = (one: UploadedFile) => ({ name: textOf(one.name), url: one.url });
  pressPreview(listOf(files).map(named), named(file));
}

export const FileLink = ({ name, onPress }: { name: Scalar; onPress: () => void }) => (
  <TouchableOpacity style={styles.link} onPress={onPress} accessibilityRole="link">
    <Text style={styles.name}>{textOf(name) || '未命名文件'}</Text>
  </TouchableOpacity>
);

/** Files by their names; a tap opens one. */
export const FileLinks = ({ files, beforeOpen }: { files: List<UploadedFile>; beforeOpen?: () => void }) =>
  listOf(files).map((file, index) => (
    <FileLink
      key={index}
      name={file.name}
      onPress={() => {
        beforeOpen?.();
        previewFile(files, file);
      }}
    />
  ));

const styles = StyleSheet.create({
  link: { minHeight: 44, justifyContent: 'center', paddingVertical: 4 },
  name: { fontSize: 15, color: linkColor },
});
