import { Fragment } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { SectionGap } from '~/components/layout/Dividers';
import { PrimaryBox } from '~/components/layout/PrimaryBox';
import { LoadState } from '~/components/states/LoadState';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { statusBarBlueColor } from '~/theme/colors';
import { CountTable } from './CountTable';
import { groupsOf } from './groups';
import { openProjectKind } from './kindRoutes';

/** The kinds of exceptions of one project, with their numbers. */
export default function ProjectList({ route: { params } }: ScreenProps<'ProjectList'>) {
  const { exceptionListStore } = useStores();
  const { projectId, title, excType, isEliminate = 1 } = params;
  const { data, isLoaded, loading, reload } = useLoaded(
    () => exceptionListStore.fetchNewListProject({ projectId, isEliminate }),
    [projectId, isEliminate],
  );
  // What is counted may have been dealt with meanwhile.
  useShownAgain(reload);
  return (
    <PrimaryBox>
      <FocusStatusBar barStyle="light-content" backgroundColor={statusBarBlueColor} />
      {isLoaded ? (
        <ScrollView>
          {groupsOf(excType, isEliminate).map(([name, field], index) => (
            <Fragment key={field}>
              {index > 0 && <SectionGap style={styles.band} />}
              <CountTable
                title={name}
                nameTitle="异常说明"
                nameField="name"
                rowKey="type"
                list={data?.[field]}
                onOpen={(row) => openProjectKind({ ...row, projectId: row.projectId ?? projectId }, title)}
              />
            </Fragment>
          ))}
        </ScrollView>
      ) : (
        <LoadState loading={loading} onRefresh={reload} />
      )}
    </PrimaryBox>
  );
}

const styles = StyleSheet.create({ band: { backgroundColor: '#E9EBED' } });
