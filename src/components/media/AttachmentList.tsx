import {
  Image,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import downloadIcon from '~/assets/ic_download.png';
import { normalColor, noteColor, primaryColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import type { UploadedFile } from '~/utils/files';
import { Text } from '../text/Text';
import { fileIcon } from './fileIcon';
import { Veil } from './PictureTile';
import { saveFile } from './picking';
import { pressPreview } from './previews';

interface AttachmentListProps {
  title?: string;
  list?: readonly UploadedFile[] | null;
  /** Whether the files belong to a version that has been replaced. */
  isOld?: boolean;
  isShowDownLoadBtn?: boolean;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** Files by name; a tap opens one. */
export function AttachmentList({
  title,
  list,
  isOld = false,
  isShowDownLoadBtn = false,
  style,
  titleStyle,
}: AttachmentListProps) {
  const old = isOld && styles.old;
  const files = list?.filter(Boolean) ?? [];
  return (
    <View style={[styles.column, style]}>
      {title ? <Text style={[styles.title, old, titleStyle]}>{title}</Text> : null}
      {files.length ? null : <Text>/</Text>}
      {files.map((file, index) => (
        <View key={`${index}-${file.url}`} style={styles.row}>
          <TouchableOpacity style={styles.file} onPress={() => pressPreview(files, file)} accessibilityRole="link">
            <View>
              <Image source={fileIcon(file)} style={styles.icon} />
              {isOld && <Veil color="rgba(0,0,0,0.3)" />}
            </View>
            <Text style={[styles.name, old]}>{file.name}</Text>
          </TouchableOpacity>
          {isShowDownLoadBtn && (
            <TouchableOpacity
              style={styles.download}
              onPress={() => saveFile(file.url, file.name)}
              accessibilityRole="button"
            >
              <Image source={downloadIcon} style={styles.icon} />
              <Text style={[styles.downloadText, old]}>下载</Text>
            </TouchableOpacity>
          )}
        </View>
      ))}
    </View>
  );
}

interface AttachmentSectionProps extends Omit<AttachmentListProps, 'title' | 'list' | 'titleStyle'> {
  label?: string;
  value?: readonly UploadedFile[] | null;
  /** The look of a detail page. */
  isDetail?: boolean;
  labelsStyle?: StyleProp<TextStyle>;
}

/** An attachment list under the label of a detail page. */
export const AttachmentSection = ({
  label,
  value,
  isDetail = true,
  style,
  labelsStyle,
  ...rest
}: AttachmentSectionProps) => (
  <AttachmentList
    {...rest}
    title={label}
    list={value}
    style={[styles.section, style]}
    titleStyle={[styles.label, isDetail ? styles.detail : styles.form, labelsStyle]}
  />
);

const styles = StyleSheet.create({
  column: { paddingHorizontal: 16, paddingBottom: 29 },
  title: { fontSize: 18, fontWeight: 'bold' },
  old: { opacity: 0.5, textDecorationLine: 'line-through' },
  // Rows 16 apart, of which the tappable area takes its share.
  row: { flexDirection: 'row' },
  file: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingVertical: spaces.s, minHeight: 36 },
  icon: { width: 20, height: 20 },
  name: { flex: 1, marginLeft: spaces.s, fontSize: 16, lineHeight: 22 },
  download: { flexDirection: 'row', alignItems: 'center', gap: spaces.xs, paddingLeft: spaces.m },
  downloadText: { color: primaryColor },
  section: { paddingHorizontal: 0 },
  label: { fontSize: 16, fontWeight: 'normal' },
  detail: { color: noteColor },
  form: { color: normalColor, marginLeft: -16 },
});
