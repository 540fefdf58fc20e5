/*
 * Loads the company's projects at risk and shows each as a card with its risks as small labels. A
 * tap opens the detail of that project with its id and name. On the way back the list is loaded
 * again, so a project whose risks have changed in between is shown as it now stands.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Chevron } from '~/components/layout/Chevron';
import { RefreshList } from '~/components/lists/RefreshList';
import { EmptyView } from '~/components/states/EmptyView';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { useCurrentPlace } from '~/screens/Supervision/shared/useCurrentPlace';
import type { RiskProject } from '~/services/Supervision/supervise';
import { useStores } from '~/stores/useStores';
import { dangerColor, grayTextColor, newBackgroundColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

export default function SuperviseAllRiskProject() {
  const { superviseStore } = useStores();
  // The place isn't passed to the request here; it only tells the hook when the list has to be
  // loaded anew.
  const load = useLoaded(() => superviseStore.fetchCompanySupervise(), useCurrentPlace());
  // The plan that put a project at risk may have been brought up to date.
  useShownAgain(load.reload);
  return (
    <>
      <FocusStatusBar barStyle="light-content" backgroundColor={primaryColor} />
      <RefreshList
        load={load}
        data={load.data}
        rowKey="projectId"
        ListEmptyComponent={<EmptyView title="暂无数据" />}
        style={styles.page}
        contentContainerStyle={styles.cards}
        renderRow={({ item }) => <RiskCard project={item} />}
      />
    </>
  );
}

/**
 * The labels are drawn in the order in which they come. Their index is the key, since the texts
 * needn't be unique and the labels hold no state. With no risks, or an empty list, the row of
 * labels is left out, so it adds no gap, while the caption above it stays. The name is passed on
 * as it is, null included, which the parameters of the detail screen allow.
 */
const RiskCard = ({ project: { projectId, projectName, type } }: { project: RiskProject }) => (
  <TouchableOpacity
    style={styles.card}
    onPress={() => navigate('ProjectSuperviseDetail', { projectId, projectName })}
    accessibilityRole="button"
  >
    <View style={styles.texts}>
      <Text style={styles.name}>{projectName || '-'}</Text>
      <Text style={styles.note}>可能存在的风险</Text>
      {type?.length ? (
        <View style={styles.risks}>
          {type.map((risk, i) => (
            <Text key={i} style={styles.risk}>
              {risk}
            </Text>
          ))}
        </View>
      ) : null}
    </View>
    <Chevron />
  </TouchableOpacity>
);

/**
 * `flexGrow` lets the content fill the height of the list even with few cards or none. `texts`
 * takes the free width and so keeps the chevron at the right edge. Labels that don't fit on one
 * line wrap to the next, and `minWidth` gives short ones a common width.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: newBackgroundColor },
  cards: { flexGrow: 1, gap: spaces.edge, padding: spaces.edge },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    padding: spaces.edge,
    borderRadius: 8,
    backgroundColor: whiteColor,
  },
  texts: { flex: 1, gap: 6 },
  name: { fontSize: fontSizes.title, fontWeight: 'bold' },
  note: { fontSize: fontSizes.note, color: grayTextColor },
  risks: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces.s },
  risk: {
    minWidth: 54,
    paddingHorizontal: 3,
    borderRadius: 2,
    fontSize: fontSizes.small,
    lineHeight: 18,
    textAlign: 'center',
    color: dangerColor,
    backgroundColor: '#FFECEB',
  },
});
