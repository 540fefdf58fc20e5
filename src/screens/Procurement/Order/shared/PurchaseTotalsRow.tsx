import { useEffect, useRef } from 'react';
import { FormRow, type FormRowProps } from '~/components/form/FormRow';
import { useStable } from '~/components/hooks/useStable';
import { calcListTotal, priceFixed, sumOf } from '~/utils/amounts';

type Lines = readonly Readonly<Record<string, unknown>>[] | null;

interface PurchaseTotalsRowProps extends Omit<FormRowProps, 'value' | 'children'> {
  value?: number | string | null;
  onChange?: (total: number) => void;
  infoList?: Lines;
  otherList?: Lines;
  /** The fields of a material line whose product counts. */
  totalKeys?: readonly string[];
  otherTotalKeys?: readonly string[];
  isEdit?: boolean;
}

/** What materials and signed fees come to. A stored total stands until they change. */
export function PurchaseTotalsRow({
  value,
  onChange,
  infoList,
  otherList,
  totalKeys = ['totalPrice'],
  otherTotalKeys = ['amount', 'sumSymbol'],
  isEdit = true,
  ...row
}: PurchaseTotalsRowProps) {
  // None until the form has handed over its lists.
  const total =
    infoList || otherList
      ? sumOf([calcListTotal(infoList, totalKeys), calcListTotal(otherList, otherTotalKeys)])
      : undefined;
  const before = useRef(total);
  const follow = useStable((next: number | undefined) => {
    const isStored = before.current === undefined && value != null;
    if (next === before.current) return;
    before.current = next;
    if (!isStored && (next ?? 0) !== value) onChange?.(next ?? 0);
  });
  useEffect(() => {
    if (isEdit) follow(total);
  }, [total, isEdit, follow]);

  return <FormRow {...row} value={Number(value) ? priceFixed(value) : undefined} />;
}
