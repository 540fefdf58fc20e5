import CameraIcon from 'lucide-react-native/icons/camera';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import SelectProjectRow from '~/components/form/business/SelectProjectRow';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { SelectedProject } from '~/screens/Organization/Project/routes';
import { getMomentCount } from '~/services/SiteCircle/siteCircle';
import { useStores } from '~/stores/useStores';
import { normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';
import { CircleContextProvider } from './CircleContext';
import { CircleIndexHeader } from './CircleIndexHeader';
import { MomentFeedList } from './MomentFeedList';
import { countPhotos } from './PhotoCards';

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
  const shown = project?.id ? project : undefined;

  const countMessages = () => quietly(circleStore.getMessageCount());
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as it opens
  useEffect(countMessages, []);
  const photos = useLoaded(countPhotos);
  const moments = useLoaded(() => getMomentCount({ projectId: shown?.id }), shown?.id);
  const countAll = () => {
    countMessages();
    photos.reload();
    moments.reload();
  };
  useShownAgain(countAll);
  useHeaderButton('发布', () => push('CirclePublish', { project: shown }), { color: whiteColor, icon: CameraIcon });

  return (
    <CircleContextProvider navigation={navigation}>
      <View style={styles.top}>
        <SelectProjectRow
          label="项目"
          value={shown ?? { id: '', title: '全部项目' }}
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
        project={shown}
        originType={originType}
        header={<CircleIndexHeader photos={photos.data} open={moments.data?.notRectified} projectId={shown?.id} />}
        onNews={countAll}
      />
    </CircleContextProvider>
  );
});

const styles = StyleSheet.create({
  top: { backgroundColor: whiteColor },
  tabs: { paddingHorizontal: spaces.xs },
  tab: { minWidth: touchSize, height: touchSize, paddingHorizontal: spaces.edge, justifyContent: 'center' },
  tabText: { fontSize: fontSizes.body, color: normalColor },
  chosen: { fontWeight: 'bold', color: primaryColor },
});
