import type Big from 'big.js';
import type { InvoiceItem } from '~/services/Expense/invoice';
import { clearNoNumDot, decimal } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';

/** An amount as it is typed. That of a discount, or of an invoice that takes back another, lies below 0. */
export const signedAmount = (text: string) => (/^[^\d.]*[-−－]/.test(text) ? '-' : '') + clearNoNumDot(text);

/** A typed or recognised amount as it is sent: without separators, and without a dot that nothing follows. */
export const sentAmount = <Amount>(amount: Amount) =>
  typeof amount === 'string' ? signedAmount(amount).replace(/\.$|^-$/, '') : amount;

/** The item with the amounts that follow from its quantity and unit price. */
export function changeInvoiceFormItemInfo<Item extends InvoiceItem>(item: Item): Item {
  const amount = decimal(item.quantity).times(decimal(item.unitPrice));
  const rate = rateOf(item) ?? decimal(0);
  const isBilled = !amount.eq(0);
  const taxAmount = isBilled && !rate.eq(0) ? percentOf(amount, rate) : item.taxAmount || 0;
  const totalAmount = isBilled ? formatNumber(amount.plus(decimal(taxAmount)), '0.00') : item.totalAmount;
  return { ...item, billingAmount: amount.toNumber(), taxAmount, totalAmount };
}

/** The item with tax and total as they follow from its amount. */
export function changeInvoiceFormAmount<Item extends InvoiceItem>(item: Item): Item {
  const amount = decimal(item.billingAmount);
  const rate = rateOf(item);
  const taxAmount = rate ? percentOf(amount, rate) : item.taxAmount;
  const totalAmount = formatNumber(amount.plus(decimal(taxAmount)), '0.00');
  return { ...item, billingAmount: item.billingAmount || 0, taxAmount, totalAmount };
}

/** The item with its total. The tax that is printed on an invoice stands: a seller may round each of its parts. */
export function withTotal<Item extends InvoiceItem>(item: Item): Item {
  if (!String(item.taxAmount ?? '').trim()) return changeInvoiceFormAmount(item);
  return { ...item, totalAmount: formatNumber(decimal(item.billingAmount).plus(decimal(item.taxAmount)), '0.00') };
}

/** Nothing for an empty list. */
export const changeInvoiceFormItemList = <Item extends InvoiceItem>(items: readonly Item[] | null | undefined) =>
  items?.length ? items.map(withTotal) : undefined;

const percentOf = (amount: Big, rate: Big) => formatNumber(amount.times(rate).div(100), '0.00');

/** Nothing for words in place of a rate, such as 免税: the printed tax stands. */
function rateOf({ taxRate }: InvoiceItem) {
  const rate = Number(String(taxRate ?? '').replace(/%$/, ''));
  return Number.isFinite(rate) ? decimal(rate) : undefined;
}
