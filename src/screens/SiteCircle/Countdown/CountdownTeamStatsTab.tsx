import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FilterBar } from '~/components/filter/FilterBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Row } from '~/components/layout/Row';
import { PagedListView } from '~/components/lists/PagedListView';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { PagedListStore } from '~/framework/PagedListStore';
import { push } from '~/navigation/navigate';
import { DinText } from '~/screens/SiteCircle/shared/DinText';
import {
  type CountdownCategory,
  type CountdownTeamPerson,
  getCountdownDayTeamTotal,
  getCountdownDayTotal,
  getProjectList,
} from '~/services/SiteCircle/countdown';
import { useStores } from '~/stores/useStores';
import { grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';
import { CategoryEnums, categories } from './countdownRules';
import { TeamMemberRow } from './TeamMemberRow';

/** The team's totals by category, and who has how many of the chosen one. */
export function CountdownTeamStatsTab() {
  const root = useStores();
  const [projectId, setProjectId] = useState<string>();
  const [category, setCategory] = useState<CountdownCategory>(CategoryEnums.Overtimed.category);
  const totals = useLoaded(() => getCountdownDayTeamTotal({ projectId }), projectId);
  const [store] = useState(() => new PagedListStore<CountdownTeamPerson>(getCountdownDayTotal, root));
  useShownAgain(() => {
    totals.reload();
    quietly(store.refreshList());
  });

  return (
    <>
      <FilterBar
        fields={[
          {
            key: 'projectId',
            label: '全部项目',
            comType: 'asyncList',
            api: getProjectList,
            params: { companyId: root.companyId },
            placeholder: '搜索项目',
          },
        ]}
        onConfirm={(values) => setProjectId(values.projectId as string | undefined)}
      />
      <View style={styles.totals}>
        {totals.isLoaded ? (
          <Row>
            {categories.map((one) => (
              <TouchableOpacity
                key={one.category}
                style={[styles.figure, one.category === category && styles.chosen]}
                onPress={() => setCategory(one.category)}
                accessibilityRole="tab"
                accessibilityState={{ selected: one.category === category }}
              >
                <DinText isBold style={[styles.number, { color: one.textColor }]}>
                  {totals.data?.find((total) => total.category === one.category)?.total ?? 0}
                </DinText>
                <Text style={styles.label}>{one.text}</Text>
              </TouchableOpacity>
            ))}
          </Row>
        ) : (
          <RetryLine loading={totals.loading} onRetry={totals.reload} />
        )}
      </View>
      <PagedListView
        store={store}
        params={{ category, projectId }}
        rowKey="rectifierId"
        renderRow={({ item }) => (
          <TouchableOpacity
            onPress={() => push('StatisticsTeamPage', { props: { ...item, category, projectId } })}
            accessibilityRole="button"
          >
            <TeamMemberRow member={{ ...item, category }} />
          </TouchableOpacity>
        )}
        emptyCode="machine"
        emptyTitle="暂无内容"
      />
    </>
  );
}

const styles = StyleSheet.create({
  totals: { marginBottom: spaces.s, padding: spaces.s, backgroundColor: whiteColor },
  figure: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: spaces.s,
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  chosen: { borderColor: primaryColor },
  number: { fontSize: 26 },
  label: { fontSize: fontSizes.note, color: grayTextColor },
});
