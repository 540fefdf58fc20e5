/*
 * Lists the plans of the current project page by page, as cards that open the plan. The rows come
 * from a list store shared through safetyStore, so this screen keeps no copy. Both the page for a
 * new plan and that for an existing one receive the same refresh callback, which they call after
 * saving to bring this list up to date. A new plan can be started from the header and from the
 * empty list.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { PagedListView } from '~/components/lists/PagedListView';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { SafetyCheckPlan } from '~/services/Safety/safety';
import { useStores } from '~/stores/useStores';
import { grayTextColor, primaryColor, warningColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';

/** The plans of a project's safety checks. */
export default observer(function SafetyPlanList() {
  const { securityListStore: store } = useStores().safetyStore;
  const { projectId } = useFormProject();
  // The refresh is started from another screen after its save, so its outcome goes through quietly
  // and is not handled here.
  const callbackRefresh = () => quietly(store.refreshList());
  // One function serves the header button and the button of the empty list, so both pass the
  // refresh callback along.
  const add = () => navigate('NewPlan', { callbackRefresh });
  useHeaderButton('添加计划', add);
  // The project is handed to the list as a parameter of its requests. A row without an id doesn't
  // react to a tap, as PlanDetail could not load it.
  return (
    <PagedListView
      store={store}
      params={{ projectId }}
      contentContainerStyle={styles.list}
      emptyTitle="暂无安全检查计划"
      emptyProps={{ action: <Button onPress={add}>新建计划</Button> }}
      renderRow={({ item }) => (
        <PlanCard
          plan={item}
          onPress={() => item.id && navigate('PlanDetail', { id: item.id, title: item.name ?? '', callbackRefresh })}
        />
      )}
    />
  );
});

/**
 * The limit is 15 characters: a name of 14 is returned whole, one of 20 becomes its first 15 and
 * three dots. A missing or empty name gives a dash.
 */
export const shortTitle = (name: string | null | undefined) =>
  name && name.length >= 15 ? `${name.slice(0, 15)}...` : name || '-';

/**
 * The stopped mark needs a status of exactly 0, so a plan without a status shows none. At most
 * three item names are shown, while the total comes from itemCount. Their keys include the index
 * because two items may have the same name.
 */
const PlanCard = ({ plan, onPress }: { plan: SafetyCheckPlan; onPress: () => void }) => (
  <TouchableOpacity style={styles.card} onPress={onPress} accessibilityRole="button">
    <View style={styles.line}>
      <Text numberOfLines={1} style={styles.name}>
        {shortTitle(plan.name)}
      </Text>
      {plan.status === 0 && <Text style={styles.stopped}>已停用</Text>}
    </View>
    <Text style={styles.text}>{`检查人：${plan.examiner || '-'}`}</Text>
    <Text style={styles.text}>{`事项总数：${plan.itemCount ?? 0}`}</Text>
    <View style={styles.tags}>
      {plan.itemNames?.slice(0, 3).map((name, index) => (
        <Text key={`${index}-${name}`} numberOfLines={1} style={styles.tag}>
          {name}
        </Text>
      ))}
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  list: { padding: spaces.edge },
  card: { marginBottom: spaces.s, padding: spaces.edge, borderRadius: 8, backgroundColor: whiteColor },
  line: { flexDirection: 'row', alignItems: 'center', gap: spaces.s, marginBottom: spaces.xs },
  name: { flex: 1, fontSize: fontSizes.title, fontWeight: 'bold' },
  stopped: { fontSize: fontSizes.note, color: warningColor },
  text: { fontSize: fontSizes.note, lineHeight: 22, color: grayTextColor },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces.s, marginTop: spaces.xs },
  tag: {
    maxWidth: '48%',
    paddingHorizontal: spaces.s,
    borderRadius: 4,
    fontSize: fontSizes.small,
    lineHeight: 22,
    color: primaryColor,
    backgroundColor: '#EBF2FE',
  },
});
