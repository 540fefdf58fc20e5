import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { Text } from '~/components/text/Text';
import type { ProjectOption } from '~/services/Organization/project';
import { dividerColor, normalColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

export const ALL_PROJECTS = { projectId: '', projectName: '全部项目' };

type Project = typeof ALL_PROJECTS;

interface TailingProjectFilterProps {
  /** The one that is marked. */
  selectProject: Project;
  values: readonly ProjectOption[];
  onChange: (project: Project) => void;
}

/** All projects, or one of them. */
export function TailingProjectFilter({ selectProject, values, onChange }: TailingProjectFilterProps) {
  const { height } = useScreenSize();
  const projects = values.map(({ projectId, id, projectName, name }) => ({
    projectId: projectId || id || '',
    projectName: projectName || name || '-',
  }));
  return (
    <View>
      <Text style={styles.title}>项目</Text>
      <ScrollView style={{ height: height / 4 }}>
        {[ALL_PROJECTS, ...projects].map((project) => {
          const isChosen = project.projectId === selectProject.projectId;
          return (
            <TouchableOpacity
              key={project.projectId}
              style={styles.row}
              onPress={() => onChange(project)}
              accessibilityRole="radio"
              accessibilityState={{ checked: isChosen }}
            >
              <Text style={[styles.name, isChosen && styles.chosen]}>{project.projectName}</Text>
            </TouchableOpacity>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: spaces.m, paddingBottom: spaces.s, fontWeight: 'bold' },
  row: {
    minHeight: touchSize,
    justifyContent: 'center',
    marginHorizontal: spaces.m,
    paddingVertical: spaces.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  name: { fontSize: fontSizes.body, color: normalColor },
  chosen: { color: primaryColor },
});
