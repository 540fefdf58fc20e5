import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import type { FormProject } from '~/components/hooks/useFormProject';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { EmptyView } from '~/components/states/EmptyView';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import type { LoadingFlag } from '~/framework/loading';
import type { KeptApprovers } from '~/screens/Approval/shared/useApprovers';
import { isPriceFixed } from '~/screens/Inquiry/Sheet/shared/QuoteSelection';
import type { PricingSheet } from '~/services/Inquiry/orderEnquiry';
import { grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { PricingSheetApprovalView, PricingSheetView } from './PricingSheetView';
import { pricingStatuses } from './pricing';

interface PricingSheetPanelProps {
  dataList: readonly PricingSheet[];
  loading: LoadingFlag;
  /** Whether its tab is in front. */
  isShown: boolean;
  purchaseOrderId: string;
  project: FormProject;
  /** Loads the sheets anew: one was deleted, sent for approval or may have been decided on. */
  onChanged: () => unknown;
}

const keyOf = ({ supplierItemIds, id }: PricingSheet) => supplierItemIds ?? id;

/** The pricing sheets of an order, one supplier at a time. */
export function PricingSheetPanel({ dataList, loading, isShown, ...view }: PricingSheetPanelProps) {
  const [chosen, setChosen] = useState<string>();
  const approvers = useRef<Record<string, KeptApprovers>>({});
  const shown = dataList.find((sheet) => keyOf(sheet) === chosen) ?? dataList[0];
  useShownAgain(() => isShown && isPriceFixed(shown?.status) && view.onChanged());

  const keptFor = (sheet: PricingSheet) => {
    const key = String(keyOf(sheet));
    approvers.current[key] ??= {};
    return approvers.current[key];
  };

  const retry = <RetryLine loading={loading} onRetry={view.onChanged} />;
  if (!shown) return loading ? retry : <EmptyView code="content" title="当前没有被选择的供应商" />;
  return (
    <>
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.chips}
      >
        {dataList.map((sheet) => (
          <SupplierChip
            key={keyOf(sheet)}
            name={sheet.supplierName}
            status={sheet.status}
            isSelect={sheet === shown}
            onPress={() => setChosen(keyOf(sheet))}
          />
        ))}
      </ScrollView>
      {retry}
      {isPriceFixed(shown.status) ? (
        <PricingSheetApprovalView key={keyOf(shown)} data={shown} />
      ) : (
        <PricingSheetView
          key={keyOf(shown)}
          data={shown}
          approvers={keptFor(shown)}
          isStale={loading !== 0}
          {...view}
        />
      )}
    </>
  );
}

interface SupplierChipProps extends Pick<PricingSheet, 'status'> {
  name?: string | null;
  isSelect: boolean;
  onPress: () => void;
}

const SupplierChip = ({ name, status, isSelect, onPress }: SupplierChipProps) => (
  <TouchableOpacity
    style={[styles.chip, isSelect && styles.selected]}
    onPress={onPress}
    accessibilityRole="tab"
    accessibilityState={{ selected: isSelect }}
  >
    <Text numberOfLines={2} style={[styles.name, isSelect && styles.white]}>
      {name ?? '-'}
    </Text>
    <PricingSheetStatusTag status={status} isSelect={isSelect} />
  </TouchableOpacity>
);

/** So narrow that it reads downwards. */
function PricingSheetStatusTag({ status, isSelect }: Pick<SupplierChipProps, 'status' | 'isSelect'>) {
  const entry = status ? pricingStatuses[status] : undefined;
  if (!entry) return null;
  const color = isSelect ? primaryColor : entry.color;
  return <Text style={[styles.tag, { color, borderColor: color }]}>{entry.text}</Text>;
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, height: 44, marginTop: spaces.s },
  chips: { alignItems: 'center', gap: spaces.xs, paddingHorizontal: spaces.edge },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    width: 112,
    height: 40,
    paddingHorizontal: 10,
    borderRadius: 20,
  },
  selected: { backgroundColor: primaryColor },
  name: { flexShrink: 1, fontSize: fontSizes.small, lineHeight: 16, color: grayTextColor },
  white: { color: whiteColor },
  tag: {
    flexShrink: 0,
    width: 14,
    borderWidth: 1,
    borderRadius: 2,
    fontSize: 8,
    lineHeight: 9,
    textAlign: 'center',
    backgroundColor: whiteColor,
  },
});
