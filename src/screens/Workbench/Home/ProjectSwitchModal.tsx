import { FlatList, Image, Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import checkIcon from '~/assets/home/ic_cell_select.png';
import { SlideModal } from '~/components/dialogs/SlideModal';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import type { LoadingFlag } from '~/framework/loading';
import type { ProjectOption } from '~/services/Workbench/home';
import { isSameId } from '~/utils/ids';

interface ProjectSwitchModalProps {
  modalVisible: boolean;
  value: readonly ProjectOption[];
  /** The project that is current. */
  projectId?: string;
  loading: LoadingFlag;
  onRetry: () => void;
  onClose: () => void;
  onSelect: (project: ProjectOption) => void;
}

/** A list that drops from the top of the screen. */
export function ProjectSwitchModal({ modalVisible, onClose, ...list }: ProjectSwitchModalProps) {
  return (
    <SlideModal visible={modalVisible} animationType="fade" onRequestClose={onClose} style={styles.backdrop}>
      <ProjectPanel {...list} />
      <Pressable style={styles.rest} onPress={onClose} accessibilityLabel="关闭" />
    </SlideModal>
  );
}

function ProjectPanel({
  value,
  projectId,
  loading,
  onRetry,
  onSelect,
}: Omit<ProjectSwitchModalProps, 'modalVisible' | 'onClose'>) {
  const { top } = useSafeAreaInsets();
  const { height } = useScreenSize();
  return (
    <View style={[styles.panel, { paddingTop: top }]}>
      <Text style={styles.heading}>{loading && !value.length ? '项目切换' : `项目切换(${value.length})`}</Text>
      {loading !== 1 && <RetryLine loading={loading} onRetry={onRetry} />}
      <FlatList
        style={{ minHeight: height / 4, maxHeight: height / 2 }}
        data={value}
        keyExtractor={(project, i) => `${project?.id ?? i}`}
        ItemSeparatorComponent={Separator}
        renderItem={({ item }) => (
          <ProjectRow name={item?.name} selected={isSameId(item?.id, projectId)} onPress={() => onSelect(item)} />
        )}
      />
    </View>
  );
}

function ProjectRow({ name, selected, onPress }: { name?: string; selected: boolean; onPress: () => void }) {
  return (
    <TouchableOpacity style={styles.row} onPress={onPress} accessibilityRole="button" accessibilityState={{ selected }}>
      <Text style={[styles.name, selected && styles.selected]} numberOfLines={2}>
        {name}
      </Text>
      {selected && <Image source={checkIcon} style={styles.check} />}
    </TouchableOpacity>
  );
}

const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  backdrop: { backgroundColor: '#000000d2' },
  panel: { backgroundColor: '#fff' },
  heading: { fontSize: 13, color: '#777777', paddingHorizontal: 16, paddingVertical: 12 },
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    gap: 12,
  },
  name: { flex: 1, fontSize: 17, fontWeight: '500', color: '#333333' },
  selected: { color: '#3A79EF' },
  check: { width: 24, height: 24 },
  separator: { height: 1, marginLeft: 16, backgroundColor: '#E5E5E5' },
  rest: { flex: 1 },
});
