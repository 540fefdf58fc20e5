import { StyleSheet } from 'react-native';
import { TabView } from '~/components/layout/TabView';
import type { ProjectStage } from '~/services/Organization/project';
import { brightBlueColor, normalColor, whiteColor } from '~/theme/colors';
import { ProjectTabList } from './ProjectTabList';
import { stages } from './stages';

const pages = [
  { heading: '全部', content: <ProjectTabList type={null} /> },
  ...Object.entries(stages).map(([type, { title }]) => ({
    heading: title,
    content: <ProjectTabList type={type as ProjectStage} />,
  })),
];

/** The company's projects, all of them and by their stage. */
export default function ProjectStageTabs() {
  return <TabView pages={pages} tabStyle={styles.tab} textStyle={styles.title} activeTextStyle={styles.active} />;
}

const styles = StyleSheet.create({
  tab: { backgroundColor: whiteColor },
  title: { color: normalColor },
  active: { color: brightBlueColor },
});
