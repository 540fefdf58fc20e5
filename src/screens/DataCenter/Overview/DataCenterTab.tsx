/*
 * Puts up to three views under one company header: the run of a project's business, the company's
 * figures and a project's figures. The company and project come from two hooks, whose setters are
 * handed to the header and the project bar, while the stores supply the rights that decide which
 * views are offered. A view is described by its heading, its condition and a function that draws
 * it, and that function is called only once its tab has been opened. Views of a company or project
 * are keyed by its id, so a change builds them anew.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useHasBeen } from '~/components/hooks/useHasBeen';
import { TabView } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { EmptyView } from '~/components/states/EmptyView';
import { LoadState } from '~/components/states/LoadState';
import { useFocusedCompanyInfo } from '~/screens/DataCenter/shared/useFocusedCompanyInfo';
import { CompanyHeader } from '~/screens/Workbench/shared/CompanyHeader';
import { isGranted } from '~/services/Organization/permission';
import type { ProjectOption } from '~/services/Workbench/home';
import { useStores } from '~/stores/useStores';
import { blackColor, grayTextColor, newBackgroundColor, primaryColor, whiteColor } from '~/theme/colors';
import { quietly } from '~/utils/quietly';
import { CompanyDataView } from './CompanyDataView';
import { ProjectSelectBar } from './ProjectSelectBar';
import { ProjectDataView } from './project/ProjectDataView';
import { RunMonitoringView } from './RunMonitoringView';
import { useFocusedProjectInfo } from './useFocusedProjectInfo';

/**
 * Drawing is a function so that listing a view costs nothing; the element is made only when Opened
 * calls it.
 */
interface DataView {
  heading: string;
  isShown: boolean | undefined;
  draw: () => ReactNode;
}

/** The data centre: how a project's business runs, and the figures of the company and of a project. */
export default observer(function DataCenterTab() {
  const stores = useStores();
  const { dataStore, mainStore } = stores;
  const { companyInfo, setCompanyInfo } = useFocusedCompanyInfo();
  const { projectInfo, setProjectInfo } = useFocusedProjectInfo();
  const { companyId } = companyInfo;
  // The choice is kept by heading because positions shift with the rights. Without the company's
  // view 项目数据 stands at 1, with it at 2, and the heading finds it in both cases.
  const [heading, setHeading] = useState('运行监控');

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked again for another company
  useEffect(() => quietly(stores.getAppInfo(), dataStore.fetchListUserByPermission()), [stores, dataStore, companyId]);

  // Wraps a view that needs a project: the bar for choosing one is on top in either case. Without
  // a project but with a company, the state of the project list is shown below it, and the notice
  // that there are none appears only when LoadState calls its child.
  const ofProject = (draw: (project: ProjectOption) => ReactNode) => (
    <>
      <ProjectSelectBar value={projectInfo} onChange={setProjectInfo} />
      {projectInfo
        ? draw(projectInfo)
        : companyId && (
            <LoadState loading={mainStore.projectListLoading} onRefresh={() => mainStore.loadWhatIsMissing()}>
              {() => <EmptyView code="content" title="暂无项目" />}
            </LoadState>
          )}
    </>
  );
  const views: DataView[] = [
    {
      heading: '运行监控',
      isShown: true,
      // The key discards the former project's state, so its rows can't stand under the new
      // project's name.
      draw: () => ofProject(({ id }) => <RunMonitoringView key={id} projectId={id} />),
    },
    {
      heading: '公司数据',
      isShown: isGranted(dataStore.permissionData) && Boolean(companyId),
      // The view loads without naming a company, so it is the new key that makes it start over
      // after a switch.
      draw: () => <CompanyDataView key={mainStore.companyInfo.companyId} />,
    },
    {
      heading: '项目数据',
      isShown: isGranted(dataStore.permissionProjectData),
      draw: () => ofProject((project) => <ProjectDataView key={project.id} projectInfo={project} />),
    },
  ];
  // Tab positions count within this filtered list, for the page below as well as for the index
  // that onChangeTab reports.
  const shown = views.filter(({ isShown }) => isShown);

  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <CompanyHeader onChange={setCompanyInfo} />
      <TabView
        locked
        // A right may come or go, and its view with it.
        page={Math.max(
          0,
          shown.findIndex((one) => one.heading === heading),
        )}
        onChangeTab={({ i }) => setHeading(shown[i].heading)}
        textStyle={styles.heading}
        activeTextStyle={styles.active}
        renderTabBar={(bar) => <UnderlineTabBar {...bar} underlineWidth={30} underlineStyle={styles.underline} />}
        pages={shown.map(({ heading: title, draw }) => ({
          heading: title,
          content: (isActive) => (
            <Opened key={title} isActive={isActive}>
              {draw}
            </Opened>
          ),
        }))}
      />
    </View>
  );
});

/** Nothing of a view is made or asked for before it is first opened. It observes what the view reads of the stores. */
const Opened = observer(({ isActive, children }: { isActive: boolean; children: () => ReactNode }) =>
  useHasBeen(isActive) ? children() : null,
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  heading: { fontSize: 18, color: grayTextColor },
  active: { fontSize: 18, fontWeight: '500', color: blackColor },
  underline: { height: 5, borderRadius: 3, backgroundColor: primaryColor },
});
