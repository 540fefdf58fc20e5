import type { QuoteLine } from '~/services/Inquiry/enquirySheet';
import type { MaterialRow } from '~/services/Material/material';
import type { OtherFeeItem } from '~/services/Procurement/purchaseOrder';
import { decimal, sumOf } from '~/utils/amounts';
import { collection } from '../collection';
import { now } from './dates';
import { findMaterial } from './materials';
import { type Supplier, suppliers } from './suppliers';

export interface SampleQuote {
  id: string;
  /** The enquiry sheet or the purchase order that it answers. */
  purchaseOrderId: string;
  supplierName: string;
  contactName: string;
  contactPhone: string;
  /** 1 sent by the supplier, 2 entered offline. */
  source: number;
  gmtModified: string;
  /** By material. */
  lines: Record<string, MaterialRow>;
  invoiceType?: number;
  invoiceTaxRate?: string;
  otherFees?: OtherFeeItem[];
  remarks?: string;
}

export const quotes = collection<SampleQuote>([], { name: '报价', prefix: 'quote' });

export const keyOf = ({ supplierMaterial }: MaterialRow) => supplierMaterial as string;

export const materialSuppliers = suppliers.slice(0, 4);

/** Percent above the lowest price known, in turn: the zeros make ties, and null leaves a gap. */
const surcharges = [0, 3, 0, 6, null, 1.5, 0, 4, 2, null, 5];

/** Lets suppliers answer, as they would on the service's web page. */
export function answer(
  purchaseOrderId: string,
  materials: readonly MaterialRow[],
  asked: readonly Pick<Supplier, 'supplierName' | 'contacts' | 'phone'>[] = materialSuppliers.slice(0, 3),
  gmtModified = now(),
) {
  return asked.map(({ supplierName, contacts, phone }, at) => {
    const lines = materials.flatMap((row, index) => {
      const surcharge = surcharges[(at + 3 * index) % surcharges.length];
      if (surcharge === null) return [];
      const base = decimal(findMaterial(row)?.minPrice ?? 50);
      const quotePrice = base.times(100 + surcharge).div(100);
      return [[keyOf(row), { quotePrice: quotePrice.round(2).toNumber() }]];
    });
    return quotes.add({
      id: `${purchaseOrderId}-quote${at + 1}`,
      purchaseOrderId,
      supplierName,
      contactName: contacts,
      contactPhone: phone,
      source: at === 2 ? 2 : 1,
      gmtModified,
      lines: Object.fromEntries(lines),
      invoiceType: [1, 2, 0][at % 3],
      invoiceTaxRate: ['13', '3', undefined][at % 3],
      otherFees: at % 2 ? [{ sumSymbol: 1, name: '运费', amount: '300' }] : [],
    });
  });
}

/** The materials with what one supplier asks for them. */
export const pricedRows = (quote: SampleQuote, materials: readonly MaterialRow[]): MaterialRow[] =>
  materials.map((material) => {
    const row = { ...material, ...quote.lines[keyOf(material)] };
    const amount = row.quotePrice ? decimal(row.quotePrice).times(decimal(row.consumption)).toNumber() : undefined;
    return { ...row, id: `${quote.id}:${keyOf(row)}`, subtotal: amount?.toFixed(2), totalPrice: amount };
  });

export const totalOf = (rows: readonly MaterialRow[], otherFees?: readonly OtherFeeItem[]) =>
  sumOf([sumOf(rows, 'totalPrice'), sumOf(otherFees, ({ amount, sumSymbol }) => Number(amount) * Number(sumSymbol))]);

interface SentQuote extends Omit<SampleQuote, 'lines' | 'source' | 'gmtModified' | 'id'> {
  id?: string;
}

/** Keeps a quote that the buyer has entered or changed. */
export function saveQuote(sent: SentQuote, rows: readonly MaterialRow[]) {
  const { supplierName, contactName, contactPhone, invoiceType, invoiceTaxRate, otherFees, remarks } = sent;
  const before = sent.id ? quotes.find(sent.id) : undefined;
  const lines = rows
    .filter(({ quotePrice }) => Number(quotePrice))
    .map(({ supplierMaterial, consumption, remarks, ...row }) => {
      const old = before?.lines[supplierMaterial as string];
      const quotePrice = Number(row.quotePrice);
      const isEdit = old && (old.isEdit || old.quotePrice !== quotePrice) ? 1 : 0;
      return [supplierMaterial, { quotePrice, consumption, remarks, isEdit }];
    });
  const fields = { supplierName, contactName, contactPhone, invoiceType, invoiceTaxRate, otherFees, remarks };
  const saved = { ...fields, lines: Object.fromEntries(lines), gmtModified: now() };
  return before
    ? quotes.change(before.id, saved).id
    : quotes.add({ ...saved, purchaseOrderId: sent.purchaseOrderId, source: 2 }).id;
}

/** All quotes side by side, the best first. `takenFrom` names the quote that a material is bought from. */
export function sideBySide(
  purchaseOrderId: string,
  materials: readonly MaterialRow[],
  takenFrom: (material: MaterialRow) => string | undefined,
  { hasFees = true } = {},
) {
  const gapsIn = ({ lines }: SampleQuote) => materials.filter((row) => !lines[keyOf(row)]).length;
  const columns = quotes
    .filter({ purchaseOrderId })
    .map((quote) => ({ quote, total: totalOf(pricedRows(quote, materials), hasFees ? quote.otherFees : []) }))
    .sort((a, b) => gapsIn(a.quote) - gapsIn(b.quote) || a.total - b.total);

  const rows = materials.map((material) => {
    const key = keyOf(material);
    const taken = takenFrom(material);
    const minPrice = Math.min(...columns.flatMap(({ quote }) => Number(quote.lines[key]?.quotePrice) || []));
    const quoteList = columns.map(({ quote }): QuoteLine => {
      const { quotePrice, isEdit } = (quote.lines[key] ?? {}) as QuoteLine;
      const line = { id: `${quote.id}:${key}`, supplierMaterial: key, isAppoint: quote.id === taken ? 1 : 0 };
      if (!quotePrice) return line;
      return { ...line, quotePrice, isEdit, minPrice, diffPrice: decimal(quotePrice).minus(minPrice).toNumber() };
    });
    return { ...material, name: material.materialName, isAppoint: taken ? 1 : 0, quoteList };
  });
  const supplierList = columns.map(({ quote: { lines: _, ...quote }, total }) => ({ ...quote, totalPrice: total }));
  return { rows, supplierList };
}
