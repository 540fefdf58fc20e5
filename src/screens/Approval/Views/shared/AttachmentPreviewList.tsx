import FileText from 'lucide-react-native/icons/file-text';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SectionGap } from '~/components/layout/Dividers';
import { Text } from '~/components/text/Text';
import { primaryColor, whiteColor } from '~/theme/colors';
import type { UploadedFile } from '~/utils/files';
import { previewFile } from '../parts/FileLinks';
import { type List, listOf, textOf } from '../parts/values';

interface AttachmentPreviewListProps {
  list?: List<UploadedFile>;
  /** A grey band closes the list. */
  isShowSpace?: boolean;
}

export const AttachmentPreviewList = ({ list, isShowSpace = true }: AttachmentPreviewListProps) => (
  <>
    {listOf(list).map((file, index) => (
      <View key={index} style={styles.row}>
        <FileText size={20} color={primaryColor} />
        <Text style={styles.name} numberOfLines={1} ellipsizeMode="middle">
          {textOf(file.name)}
        </Text>
        <TouchableOpacity
          style={styles.button}
          hitSlop={8}
          onPress={() => previewFile(list, file)}
          accessibilityRole="button"
        >
          <Text style={styles.buttonText}>预览</Text>
        </TouchableOpacity>
      </View>
    ))}
    {isShowSpace && <SectionGap style={styles.band} />}
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingHorizontal: 16 },
  name: { flex: 1, fontSize: 15 },
  button: {
    height: 28,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 14,
    backgroundColor: primaryColor,
  },
  buttonText: { fontSize: 13, color: whiteColor },
  band: { height: 10, marginTop: 16 },
});
