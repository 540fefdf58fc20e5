import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { HeaderBackButton } from '~/components/headers/HeaderBackButton';
import { NavigationBar } from '~/components/headers/NavigationBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { EmptyView } from '~/components/states/EmptyView';
import { LoadState } from '~/components/states/LoadState';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ApprovalFilterDrawer, NO_FILTER } from '~/screens/Approval/Centre/shared/ApprovalFilterDrawer';
import { PersonRow } from '~/screens/Workforce/shared/PersonRow';
import type { ManagerSection } from '~/services/Workforce/roster';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** The people who manage a project, by the unit that sent them. */
export default function ManagerRoster({ navigation, route: { params } }: ScreenProps<'ManagerRoster'>) {
  const { managerStore } = useStores();
  const { projectId } = params;
  const [filter, setFilter] = useState(NO_FILTER);
  const [isOpen, setOpen] = useState(false);
  const groups = useLoaded(() => managerStore.getLaunchManagerFliterList(projectId), projectId);
  const { data, loading, reload } = useLoaded(
    () => managerStore.fetchManagerRosterDetail(projectId, filter.type),
    [projectId, filter.type],
  );
  const openFilter = () => {
    if (!groups.isLoaded && groups.loading !== 1) groups.reload();
    setOpen(true);
  };

  return (
    <View style={styles.page}>
      <NavigationBar
        title="管理人员名册"
        style={styles.bar}
        statusBar={{ barStyle: 'dark-content', backgroundColor: whiteColor }}
        leftButton={<HeaderBackButton canGoBack onPress={() => onBack(navigation)} />}
        rightButton={
          <Button transparent onPress={openFilter}>
            筛选
          </Button>
        }
      />
      <LoadState loading={loading} onRefresh={reload}>
        {() =>
          data?.length ? (
            <ScrollView contentContainerStyle={styles.cards}>
              {data.map((section, index) => (
                <SectionCard key={`${index} ${section.title}`} section={section} />
              ))}
            </ScrollView>
          ) : (
            <EmptyView code="content" title="暂无数据" />
          )
        }
      </LoadState>
      <ApprovalFilterDrawer
        visible={isOpen}
        tabItems={groups.data ?? []}
        value={filter}
        onConfirm={setFilter}
        onClose={() => setOpen(false)}
      >
        {!groups.isLoaded && <RetryLine loading={groups.loading} onRetry={groups.reload} />}
      </ApprovalFilterDrawer>
    </View>
  );
}

const SectionCard = ({ section: { title, data } }: { section: ManagerSection }) => (
  <View style={styles.card}>
    <Text style={styles.title}>{title || '-'}</Text>
    {data?.map((person, index) => (
      <PersonRow
        key={person.id}
        photo={person.avatar}
        tag={person.positionName}
        name={person.userName}
        phone={person.phone}
        last={index === data.length - 1}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { backgroundColor: whiteColor },
  cards: { padding: spaces.edge, paddingBottom: 40 },
  card: { marginBottom: spaces.edge, borderRadius: 6, backgroundColor: whiteColor, overflow: 'hidden' },
  title: { padding: spaces.m, paddingBottom: spaces.xs, fontSize: fontSizes.title, fontWeight: 'bold' },
});
