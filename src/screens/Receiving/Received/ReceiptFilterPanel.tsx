import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { mayAskFor } from '~/components/filter/dayRange';
import { FilterFooter } from '~/components/filter/FilterFooter';
import { OptionTagSelector } from '~/components/filter/OptionTagSelector';
import { useLoaded } from '~/components/hooks/useLoaded';
import { DateRangeField, type DateRangeFieldRef } from '~/components/pickers/DateRangeField';
import { RetryLine } from '~/components/states/RetryLine';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { addDate } from '~/utils/calendar';

export interface ReceiptFilter {
  supplierName?: string;
  signerId?: string;
  signTimeStart?: string;
  signTimeEnd?: string;
}

interface ReceiptFilterPanelProps {
  /** Whose suppliers and receivers are offered; without one, those of the current project. */
  projectId?: string;
  visible: boolean;
  /** Until a filter has been confirmed the last 30 days are offered. */
  value?: ReceiptFilter;
  onConfirm: (filter: ReceiptFilter) => void;
  onClose: () => void;
}

type Option = readonly [title: string | null | undefined, value: string | null | undefined];

const tagsOf = (options: readonly Option[] = [], chosen?: string) => [
  { title: '全部', value: undefined, select: !chosen },
  ...options.flatMap(([title, value]) => (title && value ? { title, value, select: value === chosen } : [])),
];

/** Narrows the receipts of a material by supplier, date and receiver. It drops from the header. */
export function ReceiptFilterPanel({ projectId, visible, value, onConfirm, onClose }: ReceiptFilterPanelProps) {
  const { receivingMaterialStore: store } = useStores();
  const suppliers = useLoaded(
    async () =>
      (await store.getMaterialSupplierList(projectId)).map(({ supplierName }): Option => [supplierName, supplierName]),
    projectId,
  );
  const signers = useLoaded(
    async () => (await store.getSignerList(projectId)).map(({ signer, signerId }): Option => [signer, signerId]),
    projectId,
  );
  const [supplierName, setSupplierName] = useState<string>();
  const [signerId, setSignerId] = useState<string>();
  const dates = useRef<DateRangeFieldRef>(null);
  if (!visible) return null;

  const reset = () => {
    setSupplierName(undefined);
    setSignerId(undefined);
    onConfirm({});
  };
  const confirm = () => {
    const signTimeStart = dates.current?.getStartDate() || undefined;
    const signTimeEnd = dates.current?.getEndDate() || undefined;
    if (mayAskFor(signTimeStart, signTimeEnd)) onConfirm({ supplierName, signerId, signTimeStart, signTimeEnd });
  };

  return (
    <View style={styles.layer}>
      <View style={styles.panel}>
        <ScrollView>
          <OptionTagSelector
            title="供应商"
            values={tagsOf(suppliers.data, supplierName)}
            onChange={(tag) => setSupplierName(tag.value)}
          />
          <RetryLine loading={suppliers.loading} onRetry={suppliers.reload} />
          <DateRangeField
            ref={dates}
            title="时间范围"
            type="day"
            startDate={value ? value.signTimeStart : addDate(new Date(), -30)}
            endDate={value?.signTimeEnd}
          />
          <OptionTagSelector
            title="收料人"
            values={tagsOf(signers.data, signerId)}
            onChange={(tag) => setSignerId(tag.value)}
          />
          <RetryLine loading={signers.loading} onRetry={signers.reload} />
        </ScrollView>
        <FilterFooter onReset={reset} onConfirm={confirm} />
      </View>
      <Pressable style={styles.backdrop} onPress={onClose} accessibilityLabel="关闭筛选" />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: 'rgba(0,0,0,0.4)' },
  panel: {
    maxHeight: '92%',
    overflow: 'hidden',
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: whiteColor,
  },
  backdrop: { flex: 1 },
});
