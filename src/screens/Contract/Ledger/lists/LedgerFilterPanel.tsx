import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { FilterFooter } from '~/components/filter/FilterFooter';
import { DateRangeField, type DateRangeFieldRef } from '~/components/pickers/DateRangeField';
import { useStores } from '~/stores/useStores';
import { getToday } from '~/utils/date';
import { Toast } from '~/utils/feedback';
import { Chips, DropPanel } from './DropPanel';
import {
  categoryChoices,
  type LedgerChoice,
  type LedgerQuery,
  queryOf,
  resetChoice,
  showVoided,
  statusesOffered,
  toggleStatus,
} from './ledgerFilter';

export const ledgerTabs = ['合同类型', '合同状态', '签署日期'];

const voidedChoices = [
  { id: -1, title: '隐藏' },
  { id: 1, title: '显示' },
];

interface LedgerFilterPanelProps {
  tab: number;
  choice: LedgerChoice;
  /** The one in force. */
  query: LedgerQuery;
  onChoose: (choice: LedgerChoice) => void;
  onApply: (query: LedgerQuery) => void;
  onDismiss: () => void;
}

export const LedgerFilterPanel = observer(function LedgerFilterPanel({
  tab,
  choice,
  query,
  onChoose,
  onApply,
  onDismiss,
}: LedgerFilterPanelProps) {
  const { permissionStore } = useStores();
  const dates = useRef<DateRangeFieldRef>(null);
  const today = getToday();

  const apply = () => {
    const startDate = dates.current?.getStartDate() ?? query.startDate;
    const endDate = dates.current?.getEndDate() ?? query.endDate;
    if (startDate && endDate && endDate < startDate) Toast.show('结束时间早于开始时间');
    else onApply({ ...queryOf(choice), startDate, endDate });
  };
  const reset = () => {
    onChoose(resetChoice);
    onApply(queryOf(resetChoice));
  };

  return (
    <DropPanel onDismiss={onDismiss}>
      {tab === 0 && (
        <Chips
          options={categoryChoices.filter(({ right }) => !right || permissionStore.checkPermission(right))}
          chosen={[choice.category]}
          onPress={(category) => onChoose({ ...choice, category })}
        />
      )}
      {tab === 1 && (
        <>
          <Chips
            multi
            options={statusesOffered(choice)}
            chosen={choice.statuses}
            onPress={(id) => onChoose(toggleStatus(choice, id))}
          />
          <Chips
            title="作废合同"
            options={voidedChoices}
            chosen={[choice.showsVoided ? 1 : -1]}
            onPress={(id) => onChoose(showVoided(choice, id === 1))}
          />
        </>
      )}
      {tab === 2 && (
        <DateRangeField
          ref={dates}
          type="day"
          startDate={query.startDate ?? today}
          endDate={query.endDate ?? today}
          style={styles.dates}
        />
      )}
      <FilterFooter confirmText="确认" onReset={reset} onConfirm={apply} />
    </DropPanel>
  );
});

const styles = StyleSheet.create({ dates: { padding: 12 } });
