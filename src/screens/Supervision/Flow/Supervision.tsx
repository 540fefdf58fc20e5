/*
 * Frames a project's supervision as two tabs, one for today and one for the history, with a switch
 * above them. An index in state selects an entry of the tabs array, which supplies both the titles
 * of the switch and the component to draw. Without a project id a placeholder is shown instead.
 */
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFormProject } from '~/components/hooks/useFormProject';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { NoProject } from '~/screens/Schedule/shared/NoSchedule';
import { newBackgroundColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { HistoryFlowTab } from './HistoryFlowTab';
import { SegmentSwitch } from './SegmentSwitch';
import { TodayFlowTab } from './TodayFlowTab';

/**
 * The order counts: the first entry is the one shown on opening.
 */
const tabs = [
  { title: '当天', Tab: TodayFlowTab },
  { title: '历史', Tab: HistoryFlowTab },
];

/** Where a project's business flows go wrong. */
export default function Supervision({ navigation, route: { params } }: ScreenProps<'Supervision'>) {
  const { projectId, projectName } = useFormProject(params);
  const [index, setIndex] = useState(0);
  // A layout effect runs before painting, so the header does not flash another title. It stands
  // above the early return because hooks must run on every render, with or without a project.
  useLayoutEffect(() => {
    navigation.setOptions({ title: projectName || '业务流' });
  }, [navigation, projectName]);

  if (!projectId) return <NoProject />;
  // Just the chosen tab is mounted, so switching discards the local state of the other.
  const { Tab } = tabs[index];
  return (
    <View style={styles.page}>
      <View style={styles.switch}>
        <SegmentSwitch tabList={tabs} index={index} onChange={setIndex} />
      </View>
      <Tab projectId={projectId} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  switch: { alignItems: 'center', paddingVertical: spaces.edge, backgroundColor: whiteColor },
});
