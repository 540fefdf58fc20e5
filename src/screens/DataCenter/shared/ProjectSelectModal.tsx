import BuildingIcon from 'lucide-react-native/icons/building';
import ConstructionIcon from 'lucide-react-native/icons/construction';
import FactoryIcon from 'lucide-react-native/icons/factory';
import LandmarkIcon from 'lucide-react-native/icons/landmark';
import WarehouseIcon from 'lucide-react-native/icons/warehouse';
import XIcon from 'lucide-react-native/icons/x';
import { type ReactElement, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { DialogLayer } from '~/components/dialogs/DialogLayer';
import { DataList } from '~/components/lists/DataList';
import { SearchInput } from '~/components/search/SearchInput';
import { Text } from '~/components/text/Text';
import type { ProjectOption } from '~/services/Workbench/home';
import { grayTextColor, newBackgroundColor, primaryColor, whiteColor } from '~/theme/colors';
import { ManagementTypeTag } from './ManagementTypeTag';

interface ProjectSelectModalProps {
  visible: boolean;
  list: readonly ProjectOption[];
  /** Stands where there are no projects yet. */
  placeholder?: ReactElement | false;
  /** The id of the current project. */
  selectedValue?: string;
  onClose: () => void;
  onSelect: (project: ProjectOption) => void;
}

const pictures = [
  { icon: BuildingIcon, color: '#3A79EF' },
  { icon: LandmarkIcon, color: '#33A06F' },
  { icon: ConstructionIcon, color: '#E07B2E' },
  { icon: FactoryIcon, color: '#6C7BE0' },
  { icon: WarehouseIcon, color: '#2E9C9C' },
];

export function ProjectSelectModal({
  visible,
  list,
  placeholder,
  selectedValue,
  onClose,
  onSelect,
}: ProjectSelectModalProps) {
  const [text, setText] = useState('');
  const found = list.filter(
    (one) => !text || [one.name, one.fullName, one.nameSpell, one.nameSpellHead].some((name) => name?.includes(text)),
  );
  const close = () => {
    setText('');
    onClose();
  };

  return (
    <DialogLayer
      visible={visible}
      animationType="fade"
      onPressBackdrop={close}
      onRequestClose={close}
      onDismiss={close}
    >
      <View style={styles.sheet}>
        <View style={styles.header}>
          <Text style={styles.heading}>轻触名字选择项目</Text>
          <TouchableOpacity style={styles.close} onPress={close} accessibilityRole="button" accessibilityLabel="关闭">
            <XIcon size={20} color={grayTextColor} />
          </TouchableOpacity>
        </View>
        <SearchInput
          height={40}
          backgroundColor={whiteColor}
          style={styles.search}
          placeholder="请输入需要搜索项目"
          value={text}
          onChangeText={setText}
        />
        <DataList
          data={found}
          emptyCode="search"
          emptyTitle="没有找到项目"
          ListEmptyComponent={placeholder || undefined}
          keyboardShouldPersistTaps="handled"
          renderRow={({ item, index }) => (
            <ProjectCard
              project={item}
              index={index}
              isSelected={item.id === selectedValue}
              onPress={() => {
                close();
                onSelect(item);
              }}
            />
          )}
        />
      </View>
    </DialogLayer>
  );
}

function ProjectCard({
  project,
  index,
  isSelected,
  onPress,
}: {
  project: ProjectOption;
  index: number;
  isSelected: boolean;
  onPress: () => void;
}) {
  const { icon: Icon, color } = pictures[index % pictures.length];
  return (
    <TouchableOpacity
      style={styles.card}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityState={{ selected: isSelected }}
    >
      <View style={[styles.picture, { backgroundColor: `${color}1F` }]}>
        <Icon size={34} color={color} />
      </View>
      <View style={styles.body}>
        <View style={styles.nameLine}>
          <Text style={[styles.name, isSelected && styles.blue]} numberOfLines={2}>
            {project.fullName || project.name}
          </Text>
          <ManagementTypeTag status={project.managementType} type={project.type} />
        </View>
        {project.type === 1 ? (
          <>
            <Text style={styles.note}>点击该行选择公司身份</Text>
            <Text style={[styles.current, styles.blue]}>当前公司</Text>
          </>
        ) : (
          <>
            <Text style={styles.note}>项目负责人：{project.projectLeader}</Text>
            <Text style={styles.note}>负责人电话：{project.leaderPhone}</Text>
          </>
        )}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, alignSelf: 'stretch', marginTop: 160, backgroundColor: newBackgroundColor },
  header: { height: 56, flexDirection: 'row', alignItems: 'center', paddingLeft: 16, backgroundColor: whiteColor },
  heading: { flex: 1, fontSize: 17, fontWeight: 'bold' },
  close: { padding: 16 },
  search: { flex: 0, flexBasis: 40, marginHorizontal: 16, marginVertical: 12, borderRadius: 20 },
  card: {
    height: 110,
    flexDirection: 'row',
    marginHorizontal: 16,
    marginBottom: 15,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: whiteColor,
  },
  picture: { width: 75, alignItems: 'center', justifyContent: 'center' },
  body: { flex: 1, justifyContent: 'center', gap: 2, paddingHorizontal: 12 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 4 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold' },
  blue: { color: primaryColor },
  note: { fontSize: 13, color: grayTextColor },
  current: {
    width: 74,
    lineHeight: 22,
    borderRadius: 4,
    fontSize: 13,
    fontWeight: 'bold',
    textAlign: 'center',
    backgroundColor: `${primaryColor}33`,
  },
});
