/*
 * Shows the account with one supplier in one project: a head with name and type, then a block of
 * sums for each contract. The supplier's id and the project form the query, and the answer passes
 * down from the screen to the supplier and on to its contracts. Settlements, invoices and payments
 * come with differently named fields, so each contract block reduces them to one shape of date and
 * labelled rows. A shared collapsible section can then draw the three alike.
 */
import BoxIcon from 'lucide-react-native/icons/box';
import ChevronDownIcon from 'lucide-react-native/icons/chevron-down';
import ChevronUpIcon from 'lucide-react-native/icons/chevron-up';
import ForkliftIcon from 'lucide-react-native/icons/forklift';
import HardHatIcon from 'lucide-react-native/icons/hard-hat';
import PackageIcon from 'lucide-react-native/icons/package';
import PuzzleIcon from 'lucide-react-native/icons/puzzle';
import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { SectionGap } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import type { IconComponent } from '~/components/media/IconTile';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { SupplierAccount, SupplierContract } from '~/services/DataCenter/dataCenterRecords';
import { useStores } from '~/stores/useStores';
import { backgroundColor, grayTextColor, linkColor, primaryColor, whiteColor } from '~/theme/colors';
import { formatNumber } from '~/utils/number';
import { amountText, RecordRow } from './RecordRow';

/**
 * Keyed by the supplier type from the route. The type of this table promises an icon for any
 * number, but a key outside 1 to 5 gives undefined, which the component below has to expect.
 */
const icons: Record<number, IconComponent> = {
  1: ForkliftIcon,
  2: PuzzleIcon,
  3: HardHatIcon,
  4: PackageIcon,
  5: BoxIcon,
};

/** How a project stands with one supplier, contract by contract. */
export default function DataCenterSupplierDetail({ route }: ScreenProps<'DataCenterSupplierDetail'>) {
  // The type from the route does nothing but choose the icon; the tag with the type's name is
  // taken from the loaded account.
  const { id: supplierId, supplierType } = route.params;
  const { projectId } = useFormProject(route.params);
  const { dataCenterStore } = useStores();
  // Both ids are needed, as the account is that of a supplier within a project. The same object is
  // sent to the store and names the query for the hook.
  const query = { projectId, supplierId };
  const { data, loading, reload } = useLoaded(() => dataCenterStore.fetchSupplierDetail(query), query);
  // The route may carry the type as a number or as text, so it is converted first: "3" becomes 3
  // and finds the hard hat. Without a type the result is NaN, the lookup gives undefined, and the
  // name stands without an icon.
  return (
    <View style={styles.page}>
      <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
        {() => data && <Supplier account={data} icon={icons[Number(supplierType)]} />}
      </LoadState>
    </View>
  );
}

/**
 * The icon is renamed with a capital because JSX would read a lower-case tag as a built-in
 * element. Contracts are keyed by id, with the position standing in where the id is missing. An
 * account without a list shows its head alone.
 */
const Supplier = ({ account, icon: Icon }: { account: SupplierAccount; icon?: IconComponent }) => (
  <ScrollView>
    {account.supplierTypeText ? <Text style={styles.tag}>{account.supplierTypeText}</Text> : null}
    <Row style={styles.party}>
      {Icon && <Icon size={20} color={primaryColor} />}
      <Text style={styles.name}>{account.supplierName || '--'}</Text>
    </Row>
    {account.list?.map((contract, i) => (
      <SupplierContractBlock key={contract.id ?? i} contract={contract} />
    ))}
  </ScrollView>
);

/**
 * Used for the two ratios of a contract, which need a percent pattern where the other figures go
 * through amountText.
 */
const ratioText = (ratio: SupplierContract['paymentRatio']) => formatNumber(ratio, '0.0%', '--');

/**
 * The Chinese property names in the rows are the labels on screen, and the order in which they are
 * written is the order shown: a settlement gives "结算额" first, then "结算应付款". Amounts are formatted
 * here because the section below passes values on unchanged. A list that is missing stays
 * undefined and leaves its section with the sum alone.
 */
const SupplierContractBlock = ({ contract }: { contract: SupplierContract }) => (
  <>
    <SectionGap />
    <Row style={styles.heading}>
      <View style={styles.mark} />
      <Text style={styles.contract} accessibilityRole="header">
        {contract.mainContractName || '--'}
      </Text>
    </Row>
    <RecordRow label="合同额" value={amountText(contract.contractAmount)} />
    <CollapsibleAmountSection
      label="结算额"
      amount={contract.accumulateSettlementAmount}
      entries={contract.settlementList?.map(({ settlementDate, totalPrice, payableAmount }) => ({
        date: settlementDate,
        rows: { 结算额: amountText(totalPrice), 结算应付款: amountText(payableAmount) },
      }))}
    />
    <CollapsibleAmountSection
      label="发票额"
      amount={contract.accumulateInvoiceAmount}
      entries={contract.invoiceList?.map(({ gmtCreate, billingAmountTax, typeText }) => ({
        date: gmtCreate,
        rows: { 发票金额: amountText(billingAmountTax), 发票类型: typeText },
      }))}
    />
    <RecordRow label="结算应付款" value={amountText(contract.accumulateContractAmount)} />
    <CollapsibleAmountSection
      label="已付款"
      amount={contract.accumulatePaymentAmount}
      entries={contract.paymentList?.map(({ date, amount }) => ({ date, rows: { 付款金额: amountText(amount) } }))}
    />
    <RecordRow label="结算应付比例" value={ratioText(contract.settlementRatio)} />
    <RecordRow label="合同支付比例" value={ratioText(contract.paymentRatio)} />
    <RecordRow label="结算未付款" value={amountText(contract.settlementBalanceAmount)} />
    <RecordRow label="合同未付款" value={amountText(contract.contractBalanceAmount)} />
  </>
);

interface CollapsibleAmountSectionProps {
  label: string;
  /**
   * The sum comes ready from the record. It is not added up from the entries, so the two can
   * differ if the service's figures do.
   */
  amount: SupplierContract['contractAmount'];
  /**
   * The keys of rows serve as labels and as React keys, so a label can occur once per entry. A
   * null value is allowed and reads "--" in RecordRow.
   */
  entries?: readonly { date?: string | null; rows: Record<string, string | null | undefined> }[];
}

/** A sum over the dated entries that it is made of. */
function CollapsibleAmountSection({ label, amount, entries }: CollapsibleAmountSectionProps) {
  // Kept per section, so folding the invoices of one contract leaves its payments and the other
  // contracts as they are. Sections start unfolded.
  const [isOpen, setOpen] = useState(true);
  const Arrow = isOpen ? ChevronDownIcon : ChevronUpIcon;
  // The condition ends in null instead of using && alone: an empty list has the length 0, and
  // React Native fails on a bare number outside a Text. With no entries the header can still be
  // pressed, but only its arrow changes. Entries carry no id, so their position is the key.
  return (
    <>
      <TouchableOpacity
        style={styles.sum}
        onPress={() => setOpen(!isOpen)}
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen }}
      >
        <Text style={styles.link}>{label}</Text>
        <Arrow size={16} color={linkColor} />
        <Text style={styles.amount}>{amountText(amount)}</Text>
      </TouchableOpacity>
      {isOpen && entries?.length ? (
        <View style={styles.ground}>
          <View style={styles.card}>
            {entries.map(({ date, rows }, i) => (
              <View key={i}>
                <Row style={styles.entry}>
                  <View style={styles.smallMark} />
                  <Text style={styles.date}>{date || '--'}</Text>
                </Row>
                {Object.entries(rows).map(([name, value]) => (
                  <RecordRow key={name} label={name} value={value} />
                ))}
              </View>
            ))}
          </View>
        </View>
      ) : null}
    </>
  );
}

/**
 * Where backgroundColor stands without a value, it is the imported theme colour in shorthand;
 * renaming that import would break these styles.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  tag: {
    alignSelf: 'flex-end',
    margin: 12,
    marginBottom: 0,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 3,
    fontSize: 12,
    color: grayTextColor,
    backgroundColor,
  },
  party: { alignItems: 'center', justifyContent: 'center', gap: 8, padding: 16 },
  name: { flexShrink: 1, fontSize: 17, fontWeight: 'bold' },
  heading: { alignItems: 'center', gap: 8, padding: 16, paddingBottom: 8 },
  mark: { width: 4, height: 16, backgroundColor: primaryColor },
  contract: { flex: 1, fontSize: 16, fontWeight: 'bold', color: linkColor },
  sum: { minHeight: 46, flexDirection: 'row', alignItems: 'center', gap: 4, marginHorizontal: 16 },
  link: { color: linkColor },
  amount: { flex: 1, textAlign: 'right' },
  ground: { padding: 12, backgroundColor },
  card: { borderRadius: 6, backgroundColor: whiteColor },
  entry: { alignItems: 'center', gap: 6, paddingHorizontal: 16, paddingTop: 12 },
  smallMark: { width: 3, height: 12, backgroundColor: primaryColor },
  date: { fontWeight: 'bold' },
});
