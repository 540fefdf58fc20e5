import { SectionGap } from '~/components/layout/Dividers';
import { columnSetOf } from '~/screens/Payment/Settlement/shared/SettlementColumnConfigs';
import { SettlementSheetForm, withSummaryLinks } from '~/screens/Payment/Settlement/shared/SettlementSheetForm';
import { MaterialBusinessType } from '~/services/Material/material';
import type { ApprovalSettlementSheet } from '~/services/Payment/settlement';
import { InfoRow } from '../parts/blocks';
import { ApprovalWarningBanner } from '../shared/ApprovalWarningBanner';

/** A settlement of the second version, in the fields of its type. */
export default function SettlementSheetView({ data }: { data?: ApprovalSettlementSheet | null }) {
  const sheet = data ?? {};
  const { label, columns } = columnSetOf(sheet);
  return (
    <>
      <InfoRow label="结算类型" value={label} hasLine={false} />
      <SectionGap />
      <ApprovalWarningBanner businessType={MaterialBusinessType.SETTLEMENT_BUSINESS} businessId={sheet.id} />
      <SettlementSheetForm sheet={sheet} fields={withSummaryLinks(columns, sheet)} />
    </>
  );
}
