import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { ActionBar } from '~/components/controls/ActionBar';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { PagedListView } from '~/components/lists/PagedListView';
import { useOwnList } from '~/components/lists/useOwnList';
import { PaymentSearchHeader } from '~/components/search/PaymentSearchHeader';
import { navigate, onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { SearchHistory } from '~/screens/Common/Search/shared/SearchHistory';
import type { PlanAmountLog } from '~/services/Payment/paymentPlan';
import { useStores } from '~/stores/useStores';
import { statusBarWhiteColor, whiteColor } from '~/theme/colors';
import { addSearchTerm, readSearchHistory, searchTerms, writeSearchHistory } from '~/utils/searchHistory';
import { AmountChangeHistoryDialog } from './AmountChangeHistoryDialog';
import { PaymentPlanItemCard } from './PaymentPlanItemCard';
import { isOn } from './rules';
import { usePlanEditing } from './usePlanEditing';

/** Finds the lines of a plan and changes their amounts. */
export default observer(function SearchPaymentPlanList({
  route: { params },
  navigation,
}: ScreenProps<'SearchPaymentPlanList'>) {
  const { planId, pageName, isEditable, searchKey = 'search', cacheKey = '' } = params;
  const { paymentPlanStore } = useStores();
  const found = useOwnList(paymentPlanStore.planDetailPageStore);
  const store = params.store ?? (planId ? found : undefined);
  const { edits, header, isEditing, setEditing, commit, hasTyped, askForTyped } = usePlanEditing(planId, store);
  useLeaveGuard(askForTyped, { mayHoldWork: hasTyped });
  const [history, setHistory] = useState(() => (cacheKey ? readSearchHistory(cacheKey) : ''));
  const [query, setQuery] = useState<object>();
  const [changes, setChanges] = useState<readonly PlanAmountLog[]>();
  const isTyping = useKeyboardShown();

  const isRemote = String(params.remote) === 'true';
  const keep = (next: string) => writeSearchHistory(cacheKey, next) && setHistory(next);
  const search = (text: string) =>
    isRemote
      ? setQuery({ ...(!params.store && { planId }), ...params.initParams, [searchKey]: text })
      : params.onSubmit?.(text);
  const searchTyped = (text: string) => {
    if (isRemote && text && cacheKey) keep(addSearchTerm(history, text));
    search(text);
  };

  const hasLines = Boolean((params.data ?? store?.list)?.length) || isEditing;
  const action = isEditing
    ? { text: '完成修改', onPress: () => commit(() => edits.asTyped()) }
    : { text: '修改金额', onPress: () => setEditing(true), isMain: false };

  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={statusBarWhiteColor} />
      <PaymentSearchHeader
        value={params.defaultValue}
        placeholder={params.placeholder}
        onSubmit={searchTyped}
        onCancel={() => onBack(navigation)}
      />
      {cacheKey !== '' && !query && (
        <SearchHistory terms={searchTerms(history)} onPick={search} onClear={() => keep('')} />
      )}
      {store && query && (
        <PagedListView
          store={store}
          params={query}
          rowKey={params.rowKey}
          extraData={isEditing}
          onRefresh={header.reload}
          emptyCode="search"
          emptyTitle="暂无搜索内容"
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
          renderRow={({ item }) => (
            <PaymentPlanItemCard
              data={item}
              edits={edits}
              canEdit={isEditing}
              isEditable={isOn(isEditable)}
              showDialog={setChanges}
              onPress={() => navigate('PaymentPlanItemDetail', { itemId: item.id, pageName, isEditable })}
            />
          )}
        />
      )}
      {query && planId && hasLines && isOn(isEditable) && !isTyping ? <ActionBar actions={[action]} /> : null}
      <AmountChangeHistoryDialog contents={changes} onClose={() => setChanges(undefined)} />
    </View>
  );
});

function useKeyboardShown() {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => setShown(true));
    const hidden = Keyboard.addListener('keyboardDidHide', () => setShown(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return isShown;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
