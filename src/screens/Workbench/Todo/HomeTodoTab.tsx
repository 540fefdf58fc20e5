import CopyIcon from 'lucide-react-native/icons/copy';
import SendIcon from 'lucide-react-native/icons/send';
import { observer } from 'mobx-react-lite';
import { useEffect, useReducer, useRef } from 'react';
import { RefreshControl, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRightLoad } from '~/components/hooks/useRight';
import { useRunning } from '~/components/hooks/useRunning';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Chevron } from '~/components/layout/Chevron';
import { type IconComponent, IconTile } from '~/components/media/IconTile';
import { Text } from '~/components/text/Text';
import { UnreadBadge } from '~/components/text/UnreadBadge';
import { navigate } from '~/navigation/navigate';
import { useFocusedCompanyInfo } from '~/screens/DataCenter/shared/useFocusedCompanyInfo';
import { CompanyHeader, type CompanyHeaderActions } from '~/screens/Workbench/shared/CompanyHeader';
import { useStores } from '~/stores/useStores';
import { dividerColor, newBackgroundColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { ProjectSupervision, TodoSupervision } from './SupervisionCard';
import { TodoCard } from './TodoCard';

/** Where a person starts in the company: what waits for them, and for those they supervise. */
export default function HomeTodoTab() {
  const { companyInfo, setCompanyInfo } = useFocusedCompanyInfo();
  const header = useRef<CompanyHeaderActions>(null);
  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <CompanyHeader hasMessage onChange={setCompanyInfo} actionRef={header} />
      {companyInfo.companyId ? (
        <HomeTodoPanel key={companyInfo.companyId} onRefresh={() => header.current?.refresh()} />
      ) : null}
    </View>
  );
}

const HomeTodoPanel = observer(function HomeTodoPanel({ onRefresh }: { onRefresh: () => unknown }) {
  const stores = useStores();
  const { homeStore, mainStore } = stores;
  const [isRefreshing, run] = useRunning();
  const [pulls, countPull] = useReducer((count: number) => count + 1, 0);

  const todos = useLoaded(() =>
    Promise.all([
      homeStore.getTodoData(),
      mainStore.fetchHomeCountDay({ complete: false, timer: true }),
      mainStore.fetchHomeCountDay({ complete: false, timer: false }),
    ]),
  );
  const mayUrge = useRightLoad('index-todo-urge-action', null);
  const maySupervise = useRightLoad('project_supervision', null);
  const reload = () => Promise.all([todos.reload(), mayUrge.reload(), maySupervise.reload()]);

  useEffect(() => {
    if (stores.loading.getFullLoading()) stores.loading.changeFullLoading(false);
    stores.getAppInfo();
  }, [stores]);
  useShownAgain(() => homeStore.needRefresh && reload());

  const refresh = async () => {
    await reload();
    await onRefresh();
    countPull();
  };

  return (
    <ScrollView
      contentContainerStyle={styles.content}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => run(refresh)} />}
    >
      <TodoCard loading={todos.loading} onRetry={() => run(refresh)} />
      <View style={styles.shortcuts}>
        <Shortcut icon={SendIcon} title="我发起的" onPress={() => navigate('NewLaunchApproval')} />
        <View style={styles.between} />
        <Shortcut
          icon={CopyIcon}
          title="抄送我的"
          count={homeStore.todoData.partake}
          onPress={() => navigate('NewMyCopyToMe')}
        />
      </View>
      {mayUrge.data && <TodoSupervision key={`todos${pulls}`} />}
      {maySupervise.data && <ProjectSupervision key={`projects${pulls}`} />}
    </ScrollView>
  );
});

const Shortcut = ({
  icon,
  title,
  count,
  onPress,
}: {
  icon: IconComponent;
  title: string;
  count?: number | null;
  onPress: () => void;
}) => (
  <TouchableOpacity style={styles.shortcut} onPress={onPress} accessibilityRole="button">
    <View>
      <IconTile icon={icon} size={28} />
      <UnreadBadge count={count} style={styles.count} />
    </View>
    <Text style={styles.shortcutTitle}>{title}</Text>
    <Chevron />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  content: { gap: 8, padding: spaces.edge },
  shortcuts: { flexDirection: 'row', alignItems: 'center', borderRadius: 12, backgroundColor: whiteColor },
  between: { width: StyleSheet.hairlineWidth, height: 24, backgroundColor: dividerColor },
  shortcut: { flex: 1, height: 56, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 12 },
  count: { position: 'absolute', top: -7, left: 16 },
  shortcutTitle: { flex: 1, marginLeft: 4, fontSize: 15, fontWeight: 'bold' },
});
