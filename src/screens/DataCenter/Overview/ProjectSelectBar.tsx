/*
 * Shows the name of the current project as a bar and opens a list to choose another. The bar holds
 * only whether the list is open; the chosen project belongs to the caller, who gets a new one
 * through onChange. The list and its loading state are read from the main store, and being an
 * observer the bar redraws when either changes. While there are no projects, the list can offer a
 * retry in their place.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Chevron } from '~/components/layout/Chevron';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { ProjectSelectModal } from '~/screens/DataCenter/shared/ProjectSelectModal';
import type { ProjectOption } from '~/services/Workbench/home';
import { useStores } from '~/stores/useStores';
import { primaryColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';

interface ProjectSelectBarProps {
  value?: ProjectOption;
  onChange: (project: ProjectOption) => void;
}

/** Names the project that is shown, and lets the person choose another that they may see in the data centre. */
export const ProjectSelectBar = observer(function ProjectSelectBar({ value, onChange }: ProjectSelectBarProps) {
  const { mainStore } = useStores();
  // A loading state of 0 is the one in which an empty list gets no retry line; in the others it
  // gets one. Once there are projects the line is left out whatever the state is.
  const { projectList, projectListLoading } = mainStore;
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <TouchableOpacity style={styles.bar} onPress={() => setOpen(true)} accessibilityRole="button">
        <Text style={styles.name} numberOfLines={1}>
          {value?.fullName || value?.name || '请选择项目'}
        </Text>
        <Text style={styles.switch}>切换</Text>
        <Chevron color={primaryColor} />
      </TouchableOpacity>
      <ProjectSelectModal
        visible={isOpen}
        list={projectList}
        placeholder={
          !projectList.length &&
          projectListLoading !== 0 && (
            <RetryLine loading={projectListLoading} onRetry={() => mainStore.loadWhatIsMissing()} />
          )
        }
        selectedValue={value?.id}
        onClose={() => setOpen(false)}
        onSelect={onChange}
      />
    </>
  );
});

const styles = StyleSheet.create({
  bar: { minHeight: touchSize, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  name: { flex: 1, marginRight: 12, fontSize: 18, fontWeight: '500' },
  switch: { fontSize: 14, fontWeight: '500', color: primaryColor },
});
