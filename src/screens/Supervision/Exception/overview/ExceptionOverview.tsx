import { ScrollView, StyleSheet } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { SectionGap } from '~/components/layout/Dividers';
import { LoadState } from '~/components/states/LoadState';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { LaunchType } from '~/screens/Supervision/shared/exceptionKinds';
import { useCurrentPlace } from '~/screens/Supervision/shared/useCurrentPlace';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { CountTable } from './CountTable';
import { openCompanyKind } from './kindRoutes';

/** How many exceptions the company's projects have, and the company itself. */
export default function ExceptionOverview({ route: { params } }: ScreenProps<'ExceptionOverview'>) {
  const { exceptionListStore } = useStores();
  const { excType = LaunchType.YCQD } = params;
  const place = useCurrentPlace();
  const { data, isLoaded, loading, reload } = useLoaded(
    () => exceptionListStore.fetchListCompany({ excType }),
    [excType, place],
  );
  // What is counted may have been dealt with meanwhile.
  useShownAgain(reload);
  return (
    <>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      {isLoaded ? (
        <ScrollView style={styles.page}>
          {excType !== LaunchType.JYYC && (
            <CountTable
              title="项目异常"
              nameTitle="项目名称"
              nameField="projectName"
              rowKey="projectId"
              list={data?.projectExceptionCountVOList}
              onOpen={({ projectId, projectName }) =>
                push('ProjectList', { title: projectName ?? undefined, projectId, excType: params.excType })
              }
            />
          )}
          {excType === LaunchType.YCQD && <SectionGap style={styles.band} />}
          {(excType === LaunchType.YCQD || excType === LaunchType.JYYC) && (
            <CountTable
              title="公司异常"
              nameTitle="异常说明"
              nameField="name"
              rowKey="name"
              list={data?.companyExceptionCountVOList}
              onOpen={openCompanyKind}
            />
          )}
        </ScrollView>
      ) : (
        <LoadState loading={loading} onRefresh={reload} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  band: { backgroundColor: '#E9EBED' },
});
