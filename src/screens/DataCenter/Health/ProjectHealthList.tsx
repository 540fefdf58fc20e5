/*
 * Shows the projects of one isHealthy value in sections, with two drop-down filters and a check
 * box for completed ones. The projects are loaded once for that value and company; choices and
 * hasCompleted then only narrow the loaded list through shownProjects, without a new request. The
 * same openMenu state drives the titles in the bar and the panel over the list. Pressing a card
 * opens that project's detail page.
 */
import { observer } from 'mobx-react-lite';
import { useMemo, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CheckBox } from '~/components/controls/CheckBox';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Chevron } from '~/components/layout/Chevron';
import { ThinLine } from '~/components/layout/Dividers';
import { PrimaryBox } from '~/components/layout/PrimaryBox';
import { Row } from '~/components/layout/Row';
import { RefreshList } from '~/components/lists/RefreshList';
import { NoContentView } from '~/components/states/NoContentView';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { levelColor } from '~/screens/DataCenter/shared/healthLevels';
import { useStores } from '~/stores/useStores';
import { grayTextColor, primaryColor, statusBarBlueColor, whiteColor } from '~/theme/colors';
import { FilterDropdownPanel, FilterMenuTitle } from './HealthMenus';
import { menus, type ShownProject, shownProjects } from './healthProjects';

/** How projects keep to their dates and their money; each leads to its overview. */
export default observer(function ProjectHealthList({ route }: ScreenProps<'ProjectHealthList'>) {
  const { isHealthy } = route.params;
  const { workBenchStore, companyId } = useStores();
  // Only isHealthy reaches the server. The menus and the check box are left out of these values
  // because they filter what is already here.
  const load = useLoaded(() => workBenchStore.fetchWorkProjectList(isHealthy), { isHealthy, companyId });
  // Starts with the first option of each menu, so every menu needs at least one. The order is that
  // of menus: choices[i] belongs to menus[i], and the panel and shownProjects both get the list in
  // this form.
  const [choices, setChoices] = useState(() => menus.map(({ options }) => options[0]));
  const [hasCompleted, setCompleted] = useState(false);
  // Undefined means that no menu is open. Menu 0 is a real one, so this has to be compared with
  // undefined and never tested for truth. Pressing the open menu's title closes it; pressing
  // another title switches straight to that menu.
  const [openMenu, setOpenMenu] = useState<number>();
  const close = () => setOpenMenu(undefined);
  // The filtered list is kept until the data or a filter changes, so opening a menu doesn't build
  // it again. Before the first answer shownProjects is given undefined.
  const projects = useMemo(
    () => shownProjects(load.data?.allProjectDCVOs, { choices, hasCompleted }),
    [load.data, choices, hasCompleted],
  );

  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="light-content" backgroundColor={statusBarBlueColor} />
      <Row style={styles.bar}>
        {menus.map(({ label }, i) => (
          <FilterMenuTitle
            key={label}
            index={i}
            label={label}
            selected={i === openMenu}
            onSelect={() => setOpenMenu(i === openMenu ? undefined : i)}
          />
        ))}
        <CheckBox checked={hasCompleted} onPress={setCompleted}>
          <Text style={styles.white}>显示竣工项目</Text>
        </CheckBox>
      </Row>
      <PrimaryBox childrenStyle={styles.box}>
        <RefreshList
          load={load}
          data={projects}
          rowKey="projectId"
          ListEmptyComponent={<NoContentView textTips="暂无数据" />}
          groupOf={({ section }) => section}
          renderGroupHeader={(title) => <SectionHeading title={title} />}
          renderRow={({ item }) => (
            <ProjectCard
              project={item}
              onPress={() => {
                // managementType has to go along: the detail page shows materials, exceptions and
                // footprints only for type 1, and takes a missing type as not direct.
                const { projectId, projectName, managementType } = item;
                push('WorkBenchProjectDetail', { projectId, projectName, managementType, isHealthy });
              }}
            />
          )}
        />
        <FilterDropdownPanel
          choices={choices}
          openMenu={openMenu}
          onClose={close}
          onSelect={(option) => {
            // The option doesn't say which menu it is from, so its place is that of the open menu:
            // with menu 1 open, [a, b] becomes [a, option]. The map makes a new array, which is
            // what lets the memo above notice the change.
            setChoices(choices.map((one, i) => (i === openMenu ? option : one)));
            close();
          }}
        />
      </PrimaryBox>
    </View>
  );
});

/**
 * The title is the section text that shownProjects gives each row, with the count already in it.
 */
const SectionHeading = ({ title }: { title: string }) => (
  <Row style={styles.heading}>
    <View style={styles.mark} />
    <Text style={styles.bold} accessibilityRole="header">
      {title}
    </Text>
  </Row>
);

/**
 * Each reading takes its words from one field and its colour from another, the numeric level
 * beside it.
 */
const ProjectCard = ({ project, onPress }: { project: ShownProject; onPress: () => void }) => (
  <TouchableOpacity style={styles.card} onPress={onPress} accessibilityRole="button">
    <Row style={styles.name}>
      <Text style={[styles.bold, styles.fill]} numberOfLines={2}>
        {project.projectName}
      </Text>
      <Chevron />
    </Row>
    <ThinLine />
    <Reading label="工期进度" text={project.projectDateExplain} level={project.dateExplainInt} />
    <Reading label="资金健康度" text={project.projectCapitalStatus} level={project.capitalStatusInt} />
  </TouchableOpacity>
);

/**
 * An empty text is shown as "-" just like a missing one. The colour still follows the level in
 * that case.
 */
const Reading = ({ label, text, level }: { label: string; text?: string | null; level?: number | null }) => (
  <Row style={styles.reading}>
    <Text style={styles.label}>{label}</Text>
    <Text style={{ color: levelColor(level) }}>{text || '-'}</Text>
  </Row>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: primaryColor },
  bar: { alignItems: 'center', justifyContent: 'space-between', paddingRight: 12 },
  white: { marginLeft: 4, fontSize: 14, color: whiteColor },
  box: { backgroundColor: '#E9EBED' },
  heading: { alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingTop: 16, paddingBottom: 8 },
  mark: { width: 4, height: 16, backgroundColor: primaryColor },
  bold: { fontSize: 16, fontWeight: 'bold' },
  fill: { flex: 1 },
  card: { marginHorizontal: 12, marginBottom: 8, paddingHorizontal: 16, borderRadius: 8, backgroundColor: whiteColor },
  name: { minHeight: 48, alignItems: 'center', gap: 8, paddingVertical: 8 },
  reading: { minHeight: 40, alignItems: 'center', justifyContent: 'space-between' },
  label: { color: grayTextColor },
});
