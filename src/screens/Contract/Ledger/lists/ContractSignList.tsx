import Funnel from 'lucide-react-native/icons/funnel';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { showActionSheet } from '~/components/dialogs/ActionSheet';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { navigate } from '~/navigation/navigate';
import { useStores } from '~/stores/useStores';
import { grayTextColor, primaryColor, statusBarBlueColor, whiteColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { CONTRACT_SIGN, ContractRequest } from '~/utils/permissions';
import { Chips, DropPanel } from './DropPanel';
import { ALL, categoryChoices } from './ledgerFilter';
import { SignRow } from './SignRow';

const newContracts = [
  { title: '新增合同审批', right: ContractRequest, isSign: false },
  { title: '新增合同签署', right: CONTRACT_SIGN, isSign: true },
];

async function offerNewContract(ways: typeof newContracts) {
  const options = [...ways.map(({ title }) => title), '取消'];
  const way = ways[await showActionSheet({ options, cancelIndex: ways.length })];
  if (way) navigate('ContractRequest', { isSign: way.isSign, update: false });
}

export default observer(function ContractSignList() {
  const { contractStore, permissionStore } = useStores();
  const [category, setCategory] = useState<number>();
  const [isFiltering, setFiltering] = useState(false);
  const ways = newContracts.filter(({ right }) => permissionStore.checkPermission(right));
  useHeaderButton(ways.length > 0 && '新增', () => offerNewContract(ways), { color: whiteColor });

  const store = contractStore.contractNoSignStore;
  const choose = (id: number) => {
    setCategory(id);
    setFiltering(false);
  };
  const isMarked = isFiltering || (category ?? ALL) !== ALL;

  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="light-content" backgroundColor={statusBarBlueColor} />
      <SearchEntryBar
        white
        text="请输入合同名称/合同编号/交易方名称"
        onPress={() => navigate('ContractSignSearch')}
        renderRight={() => (
          <TouchableOpacity
            style={styles.filter}
            hitSlop={6}
            onPress={() => setFiltering(!isFiltering)}
            accessibilityRole="button"
            accessibilityLabel="筛选"
          >
            <Funnel size={20} color={isMarked ? primaryColor : grayTextColor} />
          </TouchableOpacity>
        )}
      />
      <View style={styles.page}>
        <PagedListView
          store={store}
          params={{ category }}
          emptyTitle="无数据"
          renderRow={({ item }) => <SignRow contract={item} onGone={() => store.refreshList().catch(() => {})} />}
        />
        {isFiltering && (
          <DropPanel dim="#00000099" onDismiss={() => setFiltering(false)}>
            <Chips options={categoryChoices} chosen={[category ?? ALL]} onPress={choose} />
          </DropPanel>
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  filter: { alignItems: 'center', justifyContent: 'center', width: touchSize, height: 32 },
});
