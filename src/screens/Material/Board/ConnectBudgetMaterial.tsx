import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '~/components/controls/Button';
import { CheckBox } from '~/components/controls/CheckBox';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useAfterPause } from '~/components/hooks/useAfterPause';
import { useRunning } from '~/components/hooks/useRunning';
import { SectionGap } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchInput } from '~/components/search/SearchInput';
import { Text } from '~/components/text/Text';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { BUDGET_TYPE_MATERIAL } from '~/screens/Material/shared/MaterialTableConfig';
import type { BudgetOnlineRow } from '~/services/materialBoard';
import { useStores } from '~/stores/useStores';
import { dividerColor, primaryColor, statusBarBlueColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { BudgetCandidateItem } from './BudgetCandidateItem';
import { alertColor } from './cells';

/** Links a material to the one of the budget that it really is, or confirms that the budget has none. */
export default observer(function ConnectBudgetMaterial({ route }: ScreenProps<'ConnectBudgetMaterial'>) {
  const { materialInfo = {}, projectId, onRefresh } = route.params;
  const { materialsBoardStore: store } = useStores();
  const [text, setText] = useState('');
  const materialName = useAfterPause(text.trim());
  const [chosen, setChosen] = useState<BudgetOnlineRow>();
  const [isAware, setAware] = useState(false);
  const [, run] = useRunning();
  const differs =
    chosen && (chosen.specification !== materialInfo.specificationType || chosen.unit !== materialInfo.unit);

  const hasRows = store.budgetOnlineStore.list.length > 0;

  // The store hears of the choice only now, so that what is sent is what the screen marks.
  const decide = (target?: BudgetOnlineRow) =>
    run(async () => {
      if (target) store.changeSelected(target);
      else store.cleanSelected();
      await store.fetchConnectMaterial(materialInfo, projectId);
      store.cleanSelected();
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
          store={store.budgetOnlineStore}
          params={{ materialName, projectId, budgetType: BUDGET_TYPE_MATERIAL }}
          rowKey="supplierMaterial"
          keyboardShouldPersistTaps="handled"
          renderRow={({ item }) => (
            <BudgetCandidateItem
              material={{ name: item.materialName, specificationType: item.specification, unit: item.unit }}
              isChosen={chosen !== undefined && item.supplierMaterial === chosen.supplierMaterial}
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
      {/* A search without a match leaves the decision that nothing matches. */}
      {(hasRows || materialName !== '') && (
        <SafeAreaView edges={['bottom']}>
          <Row style={styles.footer}>
            <Button bordered rounded onPress={() => closeScreen(route.key)}>
              取消
            </Button>
            <Button bordered rounded style={styles.wide} onPress={() => decide()}>
              确认为预算外材料
            </Button>
            <Button rounded disabled={!hasRows} style={styles.wide} onPress={link}>
              完成关联
            </Button>
          </Row>
        </SafeAreaView>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  fill: { flex: 1 },
  top: { paddingVertical: spaces.s, backgroundColor: primaryColor },
  search: { marginHorizontal: spaces.edge, borderWidth: 0, borderRadius: 17 },
  white: { color: whiteColor },
  aware: { padding: spaces.edge, gap: spaces.s, backgroundColor: '#FFF7E8' },
  small: { fontSize: fontSizes.note },
  red: { color: alertColor },
  footer: { padding: spaces.edge, gap: spaces.s, borderTopWidth: 1, borderTopColor: dividerColor },
  wide: { flexGrow: 1, paddingHorizontal: spaces.s },
});
