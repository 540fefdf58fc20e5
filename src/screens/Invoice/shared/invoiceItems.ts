import Big from 'big.js';
import type { InvoiceItem } from '../../../services/invoice';
import { formatNumber } from '../../../utils/number';

const toBig = (value: unknown) => new Big(Number(value) || 0);

/** The item with the amounts that follow from its quantity and unit price. */
export function changeInvoiceFormItemInfo<Item extends InvoiceItem>(item: Item): Item {
  const amount = toBig(item.quantity).times(toBig(item.unitPrice));
  const rate = toBig(item.taxRate);
  const isBilled = !amount.eq(0);
  const taxAmount = isBilled && !rate.eq(0) ? percentOf(amount, rate) : item.taxAmount || 0;
  const totalAmount = isBilled ? formatNumber(amount.plus(toBig(taxAmount)), '0.00') : item.totalAmount;
  return { ...item, billingAmount: amount.toNumber(), taxAmount, totalAmount };
}

/** The item with tax and total as they follow from its amount. */
export function changeInvoiceFormAmount<Item extends InvoiceItem>(item: Item): Item {
  const amount = toBig(item.billingAmount);
  const taxAmount = percentOf(amount, toBig(item.taxRate));
  const totalAmount = formatNumber(amount.plus(taxAmount), '0.00');
  return { ...item, billingAmount: item.billingAmount || 0, taxAmount, totalAmount };
}

/** Nothing for an empty list. */
export const changeInvoiceFormItemList = <Item extends InvoiceItem>(items: readonly Item[] | null | undefined) =>
  items?.length ? items.map(changeInvoiceFormAmount) : undefined;

const percentOf = (amount: Big, rate: Big) => formatNumber(amount.times(rate).div(100), '0.00');
