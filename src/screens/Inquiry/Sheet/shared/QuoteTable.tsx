import { observer } from 'mobx-react-lite';
import { memo, type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyView } from '~/components/states/EmptyView';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { ColorLabelTag } from '~/components/text/ColorLabelTag';
import { FormatNumber } from '~/components/text/FormatNumber';
import { Text } from '~/components/text/Text';
import { MaterialNameCell } from '~/screens/Material/shared/MaterialNameCell';
import { hasTaxRate, InvoiceTypes } from '~/screens/Procurement/Order/shared/vocabulary';
import type { QuoteMaterialRow, QuoteSupplier } from '~/services/Inquiry/enquirySheet';
import { placeholderTextColor, primaryColor } from '~/theme/colors';
import { DINProBoldFont, fontSizes, spaces, touchSize } from '~/theme/sizes';
import { calcListTotal, isMissing } from '~/utils/amounts';
import { ComparedQuoteCell, closedColor, QuoteCell } from './QuoteCell';
import { CornerHeading, HEADING_HEIGHT, NAME_WIDTH, SupplierHeading } from './QuoteHeadings';
import { isSet, type QuoteSelection } from './QuoteSelection';

interface QuoteTableProps {
  quotes: QuoteSelection;
  /** Adds the suppliers' other fees and tax rates below the materials. */
  hasSummary?: boolean;
  /**
   * The button that changes a supplier's prices; without one the table is only read. It must stay the same
   * function, or every row is drawn again.
   */
  renderAction?: (supplier: QuoteSupplier) => ReactNode;
  /** What suppliers are counted in. */
  unit?: string;
  /** Said beside the materials while nobody has quoted. */
  emptyTitle: string;
}

const summaries = [
  { label: '其他费用', Cell: OtherFees },
  { label: '发票税率', Cell: TaxRate },
];

/** One material may be needed on several days. */
const placeOf = (_: unknown, index: number) => index;

/** The quotes of all suppliers side by side, materials down and suppliers across. */
export const QuoteTable = memo(function QuoteTable(props: QuoteTableProps) {
  const { quotes, hasSummary, renderAction, unit = '个', emptyTitle } = props;
  const { itemList, supplierList } = quotes;
  const columns = useMemo(() => columnsOf(quotes, unit, renderAction), [quotes, unit, renderAction]);
  const rows = hasSummary && supplierList.length ? [...itemList, ...summaries] : itemList;
  const table = <DataTable scrollY columns={columns} dataSource={rows} rowKey={placeOf} />;

  if (supplierList.length) return <View style={styles.fill}>{table}</View>;
  return (
    <View style={styles.beside}>
      <View style={styles.names}>{table}</View>
      <View style={styles.panel}>
        <View style={styles.band} />
        <EmptyView code="table" title={emptyTitle} titleStyle={styles.emptyTitle} />
      </View>
    </View>
  );
});

function columnsOf(quotes: QuoteSelection, unit: string, renderAction: QuoteTableProps['renderAction']) {
  const { itemList, supplierList, rule } = quotes;
  const isSeveral = supplierList.length > 1;
  const isFramed = Boolean(renderAction) && rule === 'oneSupplier';
  const PriceCell = renderAction ? QuoteCell : ComparedQuoteCell;
  const summaryAt = (row: number) => summaries[row - itemList.length] as (typeof summaries)[number] | undefined;
  const unpadded = { style: styles.unpadded, titleStyle: styles.unpadded };

  const names: TableColumn<QuoteMaterialRow> = {
    ...unpadded,
    width: NAME_WIDTH,
    fixed: isSeveral,
    title: () => <CornerHeading quotes={quotes} unit={unit} />,
    render: (_, __, row) =>
      summaryAt(row) ? (
        <Text style={styles.summaryLabel}>{summaryAt(row)?.label}</Text>
      ) : (
        <NameCell quotes={quotes} row={row} isReadOnly={!renderAction} />
      ),
  };
  const prices = supplierList.map(
    (supplier, column): TableColumn<QuoteMaterialRow> => ({
      ...unpadded,
      ...(isSeveral ? { width: 150 } : { flex: 1 }),
      title: () => (
        <>
          <Heading quotes={quotes} column={column} isFramed={isFramed} action={renderAction?.(supplier)} />
          {isFramed && <ColumnFrame quotes={quotes} column={column} isTop />}
        </>
      ),
      render: (_, __, row) => {
        const Summary = summaryAt(row)?.Cell;
        return (
          <>
            {Summary ? <Summary {...supplier} /> : <PriceCell quotes={quotes} row={row} column={column} />}
            {isFramed && <ColumnFrame quotes={quotes} column={column} isBottom={Summary === TaxRate} />}
          </>
        );
      },
    }),
  );
  return [names, ...prices];
}

interface InColumn {
  quotes: QuoteSelection;
  column: number;
}

const Heading = observer(function Heading(props: InColumn & { isFramed: boolean; action: ReactNode }) {
  const { quotes, column, isFramed, action } = props;
  const isChosen = isFramed ? quotes.hasTick(column) : quotes.isColumnAppointed(column);
  // The service puts the best quote of an enquiry first.
  const isLowest = isFramed && column === 0;
  return <SupplierHeading quotes={quotes} column={column} isChosen={isChosen} isLowest={isLowest} action={action} />;
});

const NameCell = observer(function NameCell(props: { quotes: QuoteSelection; row: number; isReadOnly: boolean }) {
  const { quotes, row, isReadOnly } = props;
  const material = quotes.itemList[row];
  const isPricing = quotes.rule === 'perMaterial';
  const isClosed = isReadOnly ? quotes.isRowAppointed(row) : !isPricing && isSet(material.isAppoint);
  return (
    <View style={[styles.name, isClosed && styles.closed]}>
      <MaterialNameCell
        data={material}
        hasTag={quotes.supplierList.length > 0}
        hasSelected={isPricing && quotes.isRowAppointed(row)}
      />
    </View>
  );
});

/** One cell's piece of the frame around the column that holds the ticks. */
const ColumnFrame = observer(function ColumnFrame(props: InColumn & { isTop?: boolean; isBottom?: boolean }) {
  const { quotes, column, isTop, isBottom } = props;
  if (!quotes.hasTick(column)) return null;
  return <View testID="column-frame" style={[styles.frame, isTop && styles.top, isBottom && styles.bottom]} />;
});

function OtherFees({ otherFees }: QuoteSupplier) {
  const fees = otherFees?.map(({ amount, sumSymbol }) => ({ amount, sumSymbol }));
  return (
    <View style={styles.summary}>
      <FormatNumber value={calcListTotal(fees, ['amount', 'sumSymbol']) ?? 0} style={styles.figure} />
    </View>
  );
}

function TaxRate({ invoiceTaxRate, invoiceType }: QuoteSupplier) {
  const type = InvoiceTypes.find(({ value }) => value === Number(invoiceType ?? Number.NaN));
  const hasRate = (!type || hasTaxRate(type.value)) && !isMissing(invoiceTaxRate);
  return (
    <View style={styles.summary}>
      {hasRate && <Text style={styles.figure}>{`${invoiceTaxRate}%`}</Text>}
      {type && hasTaxRate(type.value) ? <ColorLabelTag labelText={type.label} color={type.bg} /> : null}
      {type && !hasTaxRate(type.value) ? <Text style={styles.none}>{type.label}</Text> : null}
    </View>
  );
}

const line = StyleSheet.hairlineWidth;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  beside: { flex: 1, flexDirection: 'row' },
  names: { width: NAME_WIDTH },
  panel: { flex: 1, borderTopWidth: line, borderRightWidth: line, borderColor: placeholderTextColor },
  band: { height: HEADING_HEIGHT + 1, backgroundColor: '#F4F8FF' },
  emptyTitle: { marginHorizontal: spaces.l, fontSize: fontSizes.body },
  unpadded: { paddingVertical: 0, paddingHorizontal: 0 },
  name: { flexGrow: 1, minHeight: 70, justifyContent: 'center', padding: spaces.s },
  closed: { backgroundColor: closedColor },
  summaryLabel: { paddingHorizontal: spaces.s, paddingVertical: spaces.edge, fontSize: 16, fontWeight: '500' },
  summary: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spaces.xs,
    minHeight: touchSize,
    paddingHorizontal: spaces.edge,
  },
  figure: { fontFamily: DINProBoldFont, fontSize: fontSizes.body },
  none: { fontSize: fontSizes.note },
  frame: {
    position: 'absolute',
    // Over the line between the rows.
    top: -line,
    right: 0,
    bottom: 0,
    left: 0,
    borderLeftWidth: 3,
    borderRightWidth: 3,
    borderColor: primaryColor,
    pointerEvents: 'none',
  },
  top: { borderTopWidth: 3 },
  bottom: { borderBottomWidth: 3 },
});
