import { useIsFocused } from '@react-navigation/native';
import equal from 'fast-deep-equal';
import { useLayoutEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SideDrawer } from '~/components/dialogs/SideDrawer';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { LoadingOverlay } from '~/components/states/LoadingOverlay';
import { LoadState } from '~/components/states/LoadState';
import { DataTable } from '~/components/table/DataTable';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { getBaseData } from '~/services/DataCenter/report';
import { getProjectPositionList } from '~/services/Workbench/home';
import { statusBarBlueColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { isSameId } from '~/utils/ids';
import { buildReportTable, ROW_HEIGHT } from './buildReportTable';
import { ReportFilterPanel } from './ReportFilterPanel';
import { fieldsOf, handleBeforeSearch } from './reportFilter';

/** Any report that the service defines: its table, and the filters that it brings. */
export default function ReportScreen({ navigation, route }: ScreenProps<'ReportScreen'>) {
  const { type = '', code = '', title = '报表', ...linked } = route.params;
  const key = `${type}/${code}`;
  const project = useFormProject(route.params);
  const { projectId } = project;
  const named = useLoaded(async () => project.projectName ?? (await nameOf(projectId)), project);
  const [searched, setSearched] = useState({});
  const [values, setValues] = useState<Readonly<Record<string, unknown>>>({});
  const [isFiltering, setFiltering] = useState(false);
  const isFocused = useIsFocused();

  const request = { type: key, params: { ...linked, projectId, ...searched } };
  const { data, isLoaded, loading, reload } = useLoaded(() => getBaseData(request), request);
  const report = data ?? undefined;
  const table = useMemo(() => buildReportTable(report), [report]);
  // Known from the first answer on, also while the next one is on its way or has failed.
  const [fields, setFields] = useState(() => fieldsOf(undefined));
  const [shownReport, setShownReport] = useState(report);
  if (report && report !== shownReport) {
    setShownReport(report);
    setFields(fieldsOf(report.searchComponent));
  }

  const name = shownReport?.name || title;
  useLayoutEffect(() => navigation.setOptions({ title: name }), [navigation, name]);
  useHeaderButton(fields.length > 0 && '筛选', () => setFiltering(!isFiltering), { color: whiteColor });

  const search = (entered: typeof values) => {
    const next = handleBeforeSearch(fields, entered);
    setFiltering(false);
    if (equal(next, searched)) reload();
    else setSearched(next);
  };

  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="light-content" backgroundColor={statusBarBlueColor} />
      {named.data ? (
        <Text numberOfLines={1} style={styles.project}>
          {named.data}
        </Text>
      ) : null}
      {isLoaded ? (
        <DataTable<(typeof table)['dataSource'][number]>
          {...table}
          enhance
          hasFilter
          hasFullScreen
          useFlat
          scrollY
          hasEmpty
          emptyCode="content"
          filterKey={key}
          isFocused={isFocused}
          rowKey="index"
          rowHeight={ROW_HEIGHT}
          checkRowSticky={({ item }) => item.isSummary}
        />
      ) : (
        <LoadState loading={loading} onRefresh={reload} />
      )}
      <LoadingOverlay loading={isLoaded && loading === 1} />
      <SideDrawer visible={isFiltering} onClose={() => setFiltering(false)}>
        <ReportFilterPanel fields={fields} values={values} onChange={setValues} onSearch={search} />
      </SideDrawer>
    </View>
  );
}

/** A link may know its project by the id alone. */
const nameOf = async (projectId?: string) => {
  const project = (await getProjectPositionList())?.find(({ id }) => isSameId(id, projectId));
  return project?.fullName || project?.name;
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  project: { padding: spaces.edge, fontSize: fontSizes.body, fontWeight: 'bold' },
});
