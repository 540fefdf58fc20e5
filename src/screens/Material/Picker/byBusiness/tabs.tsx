import { observer } from 'mobx-react-lite';
import { type ComponentType, useEffect, useState } from 'react';
import { useLoaded } from '~/components/hooks/useLoaded';
import { RefreshList } from '~/components/lists/RefreshList';
import { EmptyView } from '~/components/states/EmptyView';
import { Text } from '~/components/text/Text';
import { filterMaterial } from '~/screens/Material/shared/rows';
import {
  getMaterialClassify,
  getMaterialSelectList,
  getSubjectMaterial,
  MaterialBusinessType,
  type MaterialRow,
  type PlanToPickFrom,
  type SourceQuery,
} from '~/services/Material/material';
import { confirm } from '~/utils/feedback';
import { CategoryList } from '../picker/CategoryList';
import { MaterialGroupBlock } from '../picker/MaterialGroupBlock';
import { PickerSearch } from '../picker/PickerSearch';
import { PickRow, SelectAllLine } from '../picker/PickRow';
import { isBeyondBudget, notBelowZero } from '../picker/rows';
import { keyOfLine } from '../picker/SelectedMaterialSheet';
import { usePicker } from '../picker/usePicker';
import { watch } from '../picker/watch';
import type { CommonSelection } from './CommonSelection';

interface TabProps {
  selection: CommonSelection;
  business: Pick<SourceQuery, 'projectId' | 'businessType' | 'businessId'>;
  budgetType: string;
  /** Hears the number for the tab's heading, where it has one. */
  onTotal?: (total: number | undefined) => void;
  translate?: (row: MaterialRow) => MaterialRow;
}

interface TabEntry extends Pick<TabProps, 'translate'> {
  key: string;
  title: string;
  component: ComponentType<TabProps>;
  checkHide?: (context: { launchType?: unknown }) => boolean;
}

const budget: TabEntry = { key: 'common', title: '预算内/外', component: BudgetMaterialTab };
const plans: TabEntry = {
  key: 'purchasePlan',
  title: '采购计划内',
  component: PlanMaterialTab,
  // The rows of such a document come from its plan already.
  checkHide: ({ launchType }) => launchType === 'waitList',
};

export const MaterialSelectTabs: Readonly<Record<string, readonly TabEntry[] | undefined>> = {
  // In the budget it is the whole budgeted quantity.
  [MaterialBusinessType.PURCHASE_PLAN_BUSINESS]: [{ ...budget, translate: ({ consumption: _, ...row }) => row }],
  [MaterialBusinessType.INQUIRY_BUSINESS]: [plans, budget],
  [MaterialBusinessType.PURCHASE_BUSINESS]: [plans, budget],
};

/** Tells the heading a number whenever that has changed. */
function useTotal(total: number | undefined, onTotal: TabProps['onTotal']) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the listener is another at each drawing
  useEffect(() => onTotal?.(total), [total]);
}

function BudgetMaterialTab({ selection, business, budgetType, onTotal, translate = (row) => row }: TabProps) {
  const picker = usePicker();
  const { projectId } = business;
  const counted = useLoaded(
    async () => onTotal && getSubjectMaterial({ projectId, budgetType, size: 1, current: 1 }, { isSilent: true }),
    business,
  );
  useTotal(counted.data?.total, onTotal);

  return (
    <CategoryList
      subject={business}
      loadCategories={(materialName) =>
        getMaterialClassify({ parentId: 0, type: budgetType, ...business, materialName })
      }
      store={picker.subjectMaterialPage}
      paramsOf={(subjectId, materialName) => ({ ...business, materialName, subjectId, type: budgetType })}
      renderRow={(item) => (
        <SelectableMaterialRow
          item={item}
          info={Number(item.source) === 1 ? `预算量剩:${notBelowZero(item.remainingBudgetCount)}` : undefined}
          isChecked={() => selection.isCheckedItem(item)}
          onSelect={(tick) => selection.onSelect(translate({ ...item, purchasePlanId: item.orderId }), tick)}
        />
      )}
    />
  );
}

function PlanMaterialTab({ selection, business, onTotal }: TabProps) {
  const [search, setSearch] = useState('');
  const load = useLoaded(async () => (business.projectId ? getMaterialSelectList(business) : null), business);
  const all = load.data?.purchasePlanOrders ?? [];
  useTotal(all.length, onTotal);

  const listedOf = (plan: PlanToPickFrom) => (plan.materials ?? []).filter((row) => filterMaterial(row, search));
  return (
    <>
      {all.length > 0 && <PickerSearch onSearch={setSearch} />}
      <RefreshList
        load={load}
        data={search ? all.filter((plan) => listedOf(plan).length) : all}
        rowKey="orderId"
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={<EmptyView code="content" title="暂无采购计划单" />}
        renderRow={({ item }) => (
          <PlanGroup
            selection={selection}
            plan={item}
            listed={listedOf(item)}
            isOpen={item === all[0] || Boolean(search)}
          />
        )}
      />
    </>
  );
}

interface PlanGroupProps {
  selection: CommonSelection;
  plan: PlanToPickFrom;
  /** Those of its materials that the search leaves. */
  listed: readonly MaterialRow[];
  isOpen: boolean;
}

function PlanGroup({ selection, plan, listed, isOpen }: PlanGroupProps) {
  const belongs = selection.belongsTo(plan);
  const take = (taken: MaterialRow | readonly MaterialRow[], tick: boolean) => {
    const apply = () => selection.takeFromPlan(plan, taken, tick);
    if (!tick || !selection.isOtherPlan(plan)) return apply();
    confirm('切换选择计划单会清空单据中的材料，是否切换？', '提示', { isDanger: true }).then(apply, () => {});
  };
  return (
    <MaterialGroupBlock title={`${plan.name ?? ''}采购计划`} count={listed.length} isOpenAtFirst={isOpen}>
      <SelectListed
        isChecked={() => selection.isCheckedList(listed, belongs).checked}
        onSelect={(tick) => take(listed, tick)}
      />
      {listed.map((item, index) => (
        <SelectableMaterialRow
          key={keyOfLine(item, index)}
          item={item}
          info={`数量:${Number(item.count) ? item.count : '/'}${item.unit ?? ''}`}
          isChecked={() => selection.isCheckedItem(item, belongs)}
          onSelect={(tick) => take(item, tick)}
        />
      ))}
    </MaterialGroupBlock>
  );
}

interface TickProps {
  /** May read the selection. */
  isChecked: () => boolean;
  onSelect: (tick: boolean) => void;
}

const SelectListed = observer(function SelectListed({ isChecked, onSelect }: TickProps) {
  const checked = watch(isChecked);
  return <SelectAllLine checked={checked} onPress={() => onSelect(!checked)} />;
});

const SelectableMaterialRow = observer(function SelectableMaterialRow({
  item,
  info,
  isChecked,
  onSelect,
}: TickProps & { item: MaterialRow; info?: string }) {
  const checked = watch(isChecked);
  return (
    <PickRow
      name={item.materialName}
      specification={`规格:${item.specification || '/'}`}
      tagColor={isBeyondBudget(item) && '#FF7D00'}
      checked={checked}
      onPress={() => onSelect(!checked)}
    >
      {info ? <Text note>{info}</Text> : null}
    </PickRow>
  );
});
