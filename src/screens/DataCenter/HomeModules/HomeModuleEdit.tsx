import ChevronDownIcon from 'lucide-react-native/icons/chevron-down';
import { observer } from 'mobx-react-lite';
import { type ComponentType, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { HeaderButtons } from '~/components/headers/HeaderButtons';
import { NavigationBar } from '~/components/headers/NavigationBar';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { Row } from '~/components/layout/Row';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { chooseProject } from '~/native/projectDialog';
import { closeScreen, onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { dashboardCards } from '~/screens/DataCenter/shared/cards/dashboardCards';
import type { CardProps } from '~/screens/DataCenter/shared/cards/editing';
import { FirstFloorCard } from '~/screens/DataCenter/shared/cards/FirstFloorCard';
import type { HomeModuleEntry } from '~/services/DataCenter/dashboard';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, primaryColor, statusBarBlueColor, whiteColor } from '~/theme/colors';
import { confirm, Toast } from '~/utils/feedback';
import { isSameId } from '~/utils/ids';
import { ChosenModules } from './ChosenModules';
import { RiskEvaluationCard } from './RiskEvaluationCard';

/** Those of a project have two more. */
const cards: Readonly<Record<string, ComponentType<CardProps>>> = {
  ...dashboardCards,
  laowu: FirstFloorCard,
  xiangmufengxianpinggu: RiskEvaluationCard,
};

const askToDrop = () => confirm('修改尚未保存，确定放弃吗？', undefined, { isDanger: true });

/** Chooses and orders the cards that the home page shows, of the company or of one project. */
export default observer(function HomeModuleEdit({ navigation, route }: ScreenProps<'HomeModuleEdit'>) {
  const { onRefresh, ...opened } = route.params;
  const { dataStore, companyId } = useStores();
  const [{ projectId, projectName }, setProject] = useState<{ projectId?: string; projectName?: string }>(opened);
  const { data, loading, reload } = useLoaded(() => dataStore.fetchDataCenter({ projectId }), { projectId, companyId });
  /** What the person has made of the saved modules. */
  const [changes, setChanges] = useState<{ companyId?: string; list: readonly HomeModuleEntry[] }>();
  // Another company, switched to from a notice above, has modules of its own.
  const changed = changes?.companyId === companyId ? changes?.list : undefined;
  const setChanged = (list: readonly HomeModuleEntry[]) => setChanges({ companyId, list });
  const [isDragging, setDragging] = useState(false);
  const [, run] = useRunning();
  const chosen = changed ?? data?.common ?? [];
  const kind = projectId ? '项目' : '公司';
  useLeaveGuard(() => changed !== undefined && askToDrop());

  const put = (entry: HomeModuleEntry) =>
    setChanged(
      chosen.some(({ code }) => code === entry.code)
        ? chosen.map((one) => (one.code === entry.code ? entry : one))
        : [...chosen, entry],
    );
  const switchProject = async () => {
    if (changed) await askToDrop();
    const project = await chooseProject(projectId);
    if (!project || isSameId(project.projectId, projectId)) return;
    setChanges(undefined);
    setProject(project);
  };
  const save = async () => {
    // Before the saved modules are known, saving would erase them.
    if (!data) return;
    await dataStore.fetchEditCommonList({ common: chosen, projectId });
    Toast.show('编辑成功');
    onRefresh?.();
    closeScreen(route.key);
  };

  return (
    <View style={styles.page}>
      <NavigationBar
        style={styles.blue}
        statusBar={{ barStyle: 'light-content', backgroundColor: statusBarBlueColor }}
        title={`编辑首页${kind}模块`}
        titleColor={whiteColor}
        leftButton={HeaderButtons.getLeftBackText(() => onBack(navigation), whiteColor, '取消')}
        rightButton={data && HeaderButtons.getRightButton('完成', () => run(save), whiteColor)}
      />
      <ScrollView scrollEnabled={!isDragging}>
        <Row style={styles.heading}>
          <Text style={styles.title}>首页{kind}模块</Text>
          <Text style={styles.note}>拖动调整已选顺序</Text>
        </Row>
        {data && <ChosenModules list={chosen} onChange={setChanged} onDrag={setDragging} />}
        <Row style={styles.foot}>
          <View style={styles.rule} />
          <Text>以上模块展示在首页</Text>
          <View style={styles.rule} />
        </Row>
        <Text style={styles.hint}>(切换{kind}身份可查看)</Text>
        {projectId ? (
          <TouchableOpacity style={styles.project} onPress={() => run(switchProject)} accessibilityRole="button">
            <Text style={styles.projectName} numberOfLines={1}>
              {projectName || '选择项目'}
            </Text>
            <ChevronDownIcon size={18} color={grayTextColor} />
          </TouchableOpacity>
        ) : (
          <View style={styles.band} />
        )}
        {!data && <RetryLine loading={loading} onRetry={reload} />}
        {data?.cards?.map((card) => {
          const Card = Object.hasOwn(cards, card.code) && cards[card.code];
          return Card ? (
            <View key={card.code} style={styles.card}>
              <Card data={card} editing={{ selectItems: chosen, onAdd: put }} />
            </View>
          ) : null;
        })}
      </ScrollView>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  blue: { backgroundColor: primaryColor },
  heading: { alignItems: 'center', justifyContent: 'space-between', padding: 16, paddingBottom: 4 },
  title: { fontSize: 17, fontWeight: 'bold' },
  note: { fontSize: 13, color: grayTextColor },
  foot: { alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingTop: 16 },
  rule: { flex: 1, height: 1, backgroundColor: dividerColor },
  hint: { paddingTop: 4, paddingBottom: 12, fontSize: 12, textAlign: 'center', color: grayTextColor },
  project: {
    height: 57,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    backgroundColor: dividerColor,
  },
  projectName: { flex: 1, fontSize: 18, fontWeight: 'bold' },
  band: { height: 10, backgroundColor: dividerColor },
  card: { paddingHorizontal: 16, borderBottomWidth: 8, borderBottomColor: dividerColor },
});
