import { useIsFocused } from '@react-navigation/native';
import CameraIcon from 'lucide-react-native/icons/camera';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import SelectProjectRow from '~/components/form/business/SelectProjectRow';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { SelectedProject } from '~/screens/Organization/Project/routes';
import { useStores } from '~/stores/useStores';
import { normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';
import { CircleContextProvider } from './CircleContext';
import { CircleIndexHeader } from './CircleIndexHeader';
import { MomentFeedList } from './MomentFeedList';

const origins = [
  { title: '全部', type: 'all' },
  { title: '问题', type: 'moment' },
  { title: '整改单', type: 'rectification_form' },
  { title: '施工日志', type: 'construction_log' },
  { title: '巡检', type: 'inspection' },
];

/** What happens on site, day by day. */
export default observer(function CircleIndex({ navigation }: ScreenProps<'CircleIndex'>) {
  const { circleStore } = useStores();
  const { projectId, projectName = '' } = useFormProject();
  const [project, setProject] = useState<SelectedProject | undefined>(
    projectId ? { id: projectId, title: projectName } : undefined,
  );
  const [originType, setOriginType] = useState('all');
  const isFocused = useIsFocused();

  const countMessages = () => quietly(circleStore.getMessageCount());
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as it opens
  useEffect(countMessages, []);
  useShownAgain(countMessages);
  useHeaderButton('发布', () => push('CirclePublish'), { color: whiteColor, icon: CameraIcon });

  return (
    <CircleContextProvider navigation={navigation}>
      <View style={styles.top}>
        <SelectProjectRow
          label="项目"
          value={project?.id ? project : { id: '', title: '全部项目' }}
          onChange={(chosen) => setProject(chosen ?? undefined)}
          showAll
          isPadding
        />
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tabs}>
          {origins.map(({ title, type }) => {
            const isChosen = type === originType;
            return (
              <TouchableOpacity
                key={type}
                style={styles.tab}
                onPress={() => setOriginType(type)}
                accessibilityRole="tab"
                accessibilityState={{ selected: isChosen }}
              >
                <Text style={[styles.tabText, isChosen && styles.chosen]}>{title}</Text>
              </TouchableOpacity>
            );
          })}
        </ScrollView>
      </View>
      <MomentFeedList
        project={project?.id ? project : undefined}
        originType={originType}
        initKeys={watched}
        isFocused={isFocused}
        renderListHeader={(count) => <CircleIndexHeader count={count} projectId={project?.id} />}
        onRefresh={countMessages}
      />
    </CircleContextProvider>
  );
});

const watched = ['publish', 'operator'] as const;

const styles = StyleSheet.create({
  top: { backgroundColor: whiteColor },
  tabs: { paddingHorizontal: spaces.xs },
  tab: { minWidth: touchSize, height: touchSize, paddingHorizontal: spaces.edge, justifyContent: 'center' },
  tabText: { fontSize: fontSizes.body, color: normalColor },
  chosen: { fontWeight: 'bold', color: primaryColor },
});
