import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '~/components/controls/Button';
import { CheckBox } from '~/components/controls/CheckBox';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useAfterPause } from '~/components/hooks/useAfterPause';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHasBeen } from '~/components/hooks/useHasBeen';
import { useRunning } from '~/components/hooks/useRunning';
import { SectionGap } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { PagedListView } from '~/components/lists/PagedListView';
import { useOwnList } from '~/components/lists/useOwnList';
import { SearchInput } from '~/components/search/SearchInput';
import { Text } from '~/components/text/Text';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { BUDGET_TYPE_MATERIAL } from '~/screens/Material/shared/MaterialTableConfig';
import type { BudgetOnlineRow } from '~/services/Material/materialBoard';
import { useStores } from '~/stores/useStores';
import { dividerColor, primaryColor, statusBarBlueColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { BudgetCandidateItem } from './BudgetCandidateItem';
import { alertColor } from './cells';

/** Links a material to the one of the budget that it really is, or confirms that the budget has none. */
export default observer(function ConnectBudgetMaterial({ route }: ScreenProps<'ConnectBudgetMaterial'>) {
  const { materialInfo = {}, onRefresh } = route.params;
  const { projectId } = useFormProject(route.params);
  const { materialsBoardStore: store } = useStores();
  const budget = useOwnList(store.budgetOnlineStore);
  const [text, setText] = useState('');
  const materialName = useAfterPause(text);
  const [chosen, setChosen] = useState<BudgetOnlineRow>();
  const [isAware, setAware] = useState(false);
  const [, run] = useRunning();
  const differs =
    chosen && (chosen.specification !== materialInfo.specificationType || chosen.unit !== materialInfo.unit);
  const isHidden = chosen && !budget.list.some((row) => isSame(row, chosen));
  // Whoever hasn't seen the budget can't tell that a material is beyond it.
  const isBudgetKnown = useHasBeen(budget.initLoading === 0);

  const decide = (target?: BudgetOnlineRow) =>
    run(async () => {
      await store.fetchConnectMaterial(materialInfo, target, projectId);
      onRefresh?.();
      closeScreen(route.key);
    });
  const link = () => {
    if (differs && !isAware) Toast.show('请再次确认材料差异');
    else if (!chosen) Toast.show('请选择对应材料进行关联');
    else decide(chosen);
  };

  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="light-content" backgroundColor={statusBarBlueColor} />
      <View style={styles.top}>
        <SearchInput
          placeholder="请输入材料名称"
          placeholderTextColor="rgba(255,255,255,0.7)"
          backgroundColor="rgba(255,255,255,0.2)"
          iconColor={whiteColor}
          style={styles.search}
          inputStyle={styles.white}
          value={text}
          onChangeText={setText}
        />
      </View>
      <BudgetCandidateItem material={materialInfo} />
      <SectionGap />
      <View style={styles.fill}>
        <PagedListView
          store={budget}
          params={{ materialName, projectId, budgetType: BUDGET_TYPE_MATERIAL }}
          rowKey="supplierMaterial"
          keyboardShouldPersistTaps="handled"
          renderRow={({ item }) => (
            <BudgetCandidateItem
              material={{ name: item.materialName, specificationType: item.specification, unit: item.unit }}
              isChosen={chosen !== undefined && isSame(item, chosen)}
              onPress={() => setChosen(item)}
            />
          )}
        />
      </View>
      {differs && (
        <CheckBox checked={isAware} onPress={setAware} hitSlop={0} style={styles.aware}>
          <Text style={[styles.fill, styles.small]}>
            我已知晓所选材料与待关联材料<Text style={[styles.small, styles.red]}>规格型号或 单位不一致，</Text>
            确认继续关联
          </Text>
        </CheckBox>
      )}
      {isBudgetKnown && (
        <SafeAreaView edges={['bottom']}>
          {isHidden && (
            <Text note style={styles.chosen}>
              已选：{[chosen.materialName, chosen.specification, chosen.unit].filter(Boolean).join(' / ')}
            </Text>
          )}
          <Row style={styles.footer}>
            <Button bordered rounded onPress={() => closeScreen(route.key)}>
              取消
            </Button>
            <Button bordered rounded style={styles.wide} onPress={() => decide()}>
              确认为预算外材料
            </Button>
            <Button rounded disabled={!chosen && !budget.list.length} style={styles.wide} onPress={link}>
              完成关联
            </Button>
          </Row>
        </SafeAreaView>
      )}
    </View>
  );
});

const isSame = (one: BudgetOnlineRow, other: BudgetOnlineRow) => one.supplierMaterial === other.supplierMaterial;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  fill: { flex: 1 },
  top: { paddingVertical: spaces.s, backgroundColor: primaryColor },
  search: { marginHorizontal: spaces.edge, borderWidth: 0, borderRadius: 17 },
  white: { color: whiteColor },
  aware: { padding: spaces.edge, gap: spaces.s, backgroundColor: '#FFF7E8' },
  small: { fontSize: fontSizes.note },
  red: { color: alertColor },
  chosen: { paddingTop: spaces.s, paddingHorizontal: spaces.edge, textAlign: 'right' },
  footer: { padding: spaces.edge, gap: spaces.s, borderTopWidth: 1, borderTopColor: dividerColor },
  wide: { flexGrow: 1, paddingHorizontal: spaces.s },
});
