import { observer } from 'mobx-react-lite';
import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import { useAfterPause } from '~/components/hooks/useAfterPause';
import { useLoaded } from '~/components/hooks/useLoaded';
import { RefreshList } from '~/components/lists/RefreshList';
import { EmptyView } from '~/components/states/EmptyView';
import { Text } from '~/components/text/Text';
import type { PurchasePlanChoice } from '~/screens/Material/shared/pickerParams';
import type {
  CashOrderToPickFrom,
  MaterialRow,
  OrderToPickFrom,
  PlanToPickFrom,
  SourceQuery,
} from '~/services/Material/material';
import { dangerColor } from '~/theme/colors';
import { confirm } from '~/utils/feedback';
import { MaterialGroupBlock } from '../picker/MaterialGroupBlock';
import { PickerSearch } from '../picker/PickerSearch';
import { SelectAllLine } from '../picker/PickRow';
import { ContractMaterialRow, PlanMaterialRow } from '../picker/rows';
import { keyOfLine } from '../picker/SelectedMaterialSheet';
import { usePicker } from '../picker/usePicker';
import { watch } from '../picker/watch';
import { ConfirmBar, SelectAll, type TabProps } from './selection';

type Lines = readonly MaterialRow[];

/** The cash and piecemeal orders of the current project. */
export function CashOrderTab({ list, onSure }: TabProps & { list: readonly CashOrderToPickFrom[] }) {
  const picker = usePicker();
  return (
    <GroupList
      list={list}
      load={(searchName) => picker.fetchCashMaterialList({ searchName })}
      emptyTitle="暂无数据"
      renderGroup={(order, isFound) => <CashOrderGroup {...order} isFound={isFound} />}
      onSure={onSure}
    />
  );
}

/** A supplier's purchase orders; without a supplier there are none. */
export function PurchaseOrderTab({
  list,
  params,
  onSure,
}: TabProps & { list: readonly OrderToPickFrom[]; params: SourceQuery }) {
  const store = usePicker();
  return (
    <GroupList
      list={list}
      load={async (searchName) => params.supplierId && store.fetchMaterialCallOrderList({ ...params, searchName })}
      emptyTitle="暂无采购单"
      renderGroup={(order, isFound) => <PurchaseOrderGroup {...order} isFound={isFound} />}
      onSure={onSure}
    />
  );
}

interface PurchasePlanTabProps extends TabProps {
  list: readonly PlanToPickFrom[];
  params: SourceQuery;
  initOrderInfo?: PurchasePlanChoice;
}

/** The project's purchase plans; a document takes from one of them only. */
export function PurchasePlanTab({ list, params, initOrderInfo, onSure }: PurchasePlanTabProps) {
  const store = usePicker();
  const chosen = useRef(initOrderInfo);

  const takeFrom = async (plan: PlanToPickFrom, tick: (isSwitched: boolean) => void) => {
    const isSwitch = Boolean(chosen.current?.orderId) && chosen.current?.orderId !== plan.orderId;
    if (isSwitch) {
      const isAgreed = await confirm('切换计划单将清空已选择材料', '提示', { isDanger: true }).then(
        () => true,
        () => false,
      );
      if (!isAgreed) return;
      store.clearSelected();
    }
    tick(isSwitch);
    chosen.current = plan;
  };

  return (
    <GroupList
      list={list}
      load={(searchName) => store.fetchMaterialPurchaseList({ ...params, searchName })}
      emptyTitle="暂无采购计划单"
      renderGroup={(plan, isFound) => (
        <PurchasePlanGroup plan={plan} isFound={isFound} onTake={(tick) => takeFrom(plan, tick)} />
      )}
      onSure={() => onSure(store.selectedList.length ? chosen.current : {})}
    />
  );
}

interface GroupListProps<Group> {
  list: readonly Group[];
  load: (search: string) => Promise<unknown>;
  emptyTitle: string;
  /** What a search has found is shown open. */
  renderGroup: (group: Group, isFound: boolean) => ReactNode;
  onSure: () => void;
}

/** Documents that the service searches by their materials. */
function GroupList<Group>({ list, load, emptyTitle, renderGroup, onSure }: GroupListProps<Group>) {
  const [text, setText] = useState('');
  const search = useAfterPause(text, 300);
  const loaded = useLoaded(() => load(search), search);
  // A search without a match leaves the way back, and the way to confirm what is ticked.
  const [hasSearched, setSearched] = useState(false);
  const isOffered = list.length > 0 || hasSearched;
  return (
    <>
      {isOffered && (
        <PickerSearch
          onSearch={(next) => {
            setSearched(true);
            setText(next);
          }}
        />
      )}
      <View style={{ flex: 1 }}>
        <RefreshList
          load={loaded}
          data={list}
          rowKey="orderId"
          keyboardShouldPersistTaps="handled"
          ListEmptyComponent={<EmptyView code="content" title={emptyTitle} />}
          renderRow={({ item }) => renderGroup(item, Boolean(search))}
        />
      </View>
      {isOffered && <ConfirmBar onSure={onSure} />}
    </>
  );
}

const CashOrderGroup = ({ subjectName, isSporadic, items, isFound }: CashOrderToPickFrom & { isFound: boolean }) => (
  <MaterialGroupBlock
    title={`${subjectName ?? ''}${isSporadic ? '零星' : ''}采购单`}
    count={<TickedCount lines={items ?? []} />}
    isOpenAtFirst={isFound}
  >
    <OrderLines lines={items ?? []} />
  </MaterialGroupBlock>
);

const TickedCount = observer(function TickedCount({ lines }: { lines: Lines }) {
  const store = usePicker();
  const count = watch(() => lines.filter((line) => store.checkSelected(line)).length);
  return (
    <Text gray>
      <Text style={{ color: dangerColor }}>{count}</Text>/{lines.length}
    </Text>
  );
});

const PurchaseOrderGroup = ({ callOrderName, items, isFound }: OrderToPickFrom & { isFound: boolean }) => (
  <MaterialGroupBlock title={`${callOrderName ?? ''}采购单`} count={items?.length ?? 0} isOpenAtFirst={isFound}>
    <OrderLines lines={items ?? []} />
  </MaterialGroupBlock>
);

function OrderLines({ lines }: { lines: Lines }) {
  const store = usePicker();
  return (
    <>
      <SelectAll lines={lines} />
      {lines.map((item, index) => (
        <ContractMaterialRow key={keyOfLine(item, index)} item={item} onItemCheck={() => store.setSelectedItem(item)} />
      ))}
    </>
  );
}

interface PurchasePlanGroupProps {
  plan: PlanToPickFrom;
  isFound: boolean;
  /** Ticks once this plan is the chosen one. */
  onTake: (tick: (isSwitched: boolean) => void) => void;
}

function PurchasePlanGroup({ plan, isFound, onTake }: PurchasePlanGroupProps) {
  const store = usePicker();
  const lines = plan.materials ?? [];
  return (
    <MaterialGroupBlock title={`${plan.name ?? ''}采购单`} count={lines.length} isOpenAtFirst={isFound}>
      <SelectPlan lines={lines} onTake={onTake} />
      {lines.map((item, index) => (
        <PlanMaterialRow
          key={keyOfLine(item, index)}
          item={item}
          onItemCheck={() => onTake(() => store.setSelectedItem(item))}
        />
      ))}
    </MaterialGroupBlock>
  );
}

const SelectPlan = observer(function SelectPlan({
  lines,
  onTake,
}: { lines: Lines } & Pick<PurchasePlanGroupProps, 'onTake'>) {
  const store = usePicker();
  const isAll = watch(() => lines.length > 0 && lines.every((line) => store.getSelected(line)?.orderId));
  return (
    <SelectAllLine
      checked={isAll}
      onPress={() => onTake((isSwitched) => store.setSelectedItems(lines, isSwitched || !isAll))}
    />
  );
});
