import Folder from 'lucide-react-native/icons/folder';
import type { ReactNode } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Chevron } from '~/components/layout/Chevron';
import { DataList } from '~/components/lists/DataList';
import { fileIcon } from '~/components/media/fileIcon';
import { Text } from '~/components/text/Text';
import { navigate, push } from '~/navigation/navigate';
import type { TemplateFile } from '~/services/Contract/contract';
import { isFolder, type TemplateNode } from '~/stores/Contract/contractTrees';
import { dividerColor, grayTextColor, primaryColor, warningColor, whiteColor } from '~/theme/colors';

interface TemplateFolderProps {
  list?: readonly TemplateNode[];
  isSystem?: boolean;
  onOpen?: (list: TemplateNode[], name: string) => void;
}

const preview = (template: TemplateFile) => navigate('ContractTemplatePreview', { template });
const openFolder = (list: TemplateNode[]) => push('ContractTemplateList', { list });

export const TemplateFolder = ({ list, isSystem, onOpen = openFolder }: TemplateFolderProps) => (
  <View style={styles.page}>
    <DataList
      data={list}
      emptyCode="content"
      emptyTitle="该文件夹下无内容"
      renderRow={({ item }) => {
        if (isFolder(item)) {
          return (
            <Entry name={item.key} onPress={() => onOpen(item.value, item.key)}>
              <Folder size={37} color="#F2B233" fill="#FFD470" strokeWidth={1} />
            </Entry>
          );
        }
        const { fileName: name, fileUrl: url } = item.value;
        return isSystem ? (
          <SystemTemplate template={item.value} />
        ) : (
          <Entry name={name} onPress={() => preview(item.value)}>
            <Image source={fileIcon({ name, url })} style={styles.icon} resizeMode="contain" />
          </Entry>
        );
      }}
    />
  </View>
);

const Entry = ({ name, onPress, children }: { name?: string | null; onPress: () => void; children: ReactNode }) => (
  <TouchableOpacity style={[styles.entry, styles.line]} onPress={onPress} accessibilityRole="button">
    {children}
    <Text style={styles.name}>{name}</Text>
    <Chevron />
  </TouchableOpacity>
);

const SystemTemplate = ({ template }: { template: TemplateFile }) => (
  <TouchableOpacity style={styles.entry} onPress={() => preview(template)} accessibilityRole="button">
    <View style={styles.line}>
      <Text style={styles.free}>免费</Text>
      <Text style={[styles.name, styles.bold]}>{template.fileName}</Text>
    </View>
    <Text style={styles.note} numberOfLines={3}>
      {template.instructions}
    </Text>
    <Text style={styles.link}>{'预览模板 >'}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  entry: { gap: 12, marginHorizontal: 16, paddingVertical: 14, borderBottomWidth: 1, borderColor: dividerColor },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 37, height: 40 },
  name: { flex: 1, fontSize: 17 },
  bold: { fontWeight: 'bold' },
  free: {
    overflow: 'hidden',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    fontSize: 12,
    color: whiteColor,
    backgroundColor: warningColor,
  },
  note: { fontSize: 14, lineHeight: 20, color: grayTextColor },
  link: { fontSize: 14, color: primaryColor, textAlign: 'right' },
});
