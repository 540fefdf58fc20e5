import { cleanCosts, cleanFigure, faultOfCosts, isFigure } from '~/screens/Receiving/shared/checks';
import { NOT_PURCHASED, onlyIdOf } from '~/screens/Receiving/shared/receiptLines';
import type { MaterialRow } from '~/services/Material/material';
import type { ReceiptRemark, ReceivingSheet } from '~/services/Receiving/receiving';
import { decimal, isNothing, sumOf } from '~/utils/amounts';
import { isEmpty } from '~/utils/objects';

type Rows = readonly MaterialRow[];

/** What the receiver fills in. */
export interface OrderForm {
  itemInfoList: Rows;
  totalImageList: readonly string[];
  imageList: readonly string[];
  approvalImageList: readonly string[];
  receiptRemark: ReceiptRemark;
}

export function formOf(stored: ReceivingSheet, selected: Rows = []): OrderForm {
  const storedRows = stored.receiptItemInfoList ?? [];
  const isNew = (row: MaterialRow) => !storedRows.some((one) => onlyIdOf(one) === onlyIdOf(row));
  const remark = stored.receiptRemark ?? {};
  return {
    itemInfoList: [...selected.filter(isNew), ...storedRows],
    totalImageList: stored.totalImageList ?? [],
    imageList: stored.imageList ?? [],
    approvalImageList: stored.approvalImageList ?? [],
    receiptRemark: {
      ...remark,
      collaborativeReceiving: remark.collaborativeReceiving ?? '',
      isHaveQuality: Boolean(remark.isHaveQuality),
      qualityRemark: remark.qualityRemark ?? '',
      isHaveCost: Boolean(remark.isHaveCost),
      receiptCostRemarkList: remark.receiptCostRemarkList ?? [],
    },
  };
}

/** The rows, each with what the submitted receipt recorded of it. A draft has recorded nothing. */
export function withRecorded(rows: Rows, recorded: Rows): Rows {
  const counts = new Map(recorded.map((row) => [onlyIdOf(row), row.receiptCount]));
  return rows.map((row) => ({ ...row, originalReceiptCount: counts.get(onlyIdOf(row)) ?? undefined }));
}

/** What is waiting, and what this receipt has taken of it before. */
export const dueOf = ({ residueCount, originalReceiptCount }: MaterialRow) =>
  sumOf([residueCount, originalReceiptCount]);

export const isOverReceived = (row: MaterialRow) =>
  row.receiptType !== NOT_PURCHASED && !isEmpty(row.residueCount) && decimal(row.receiptCount).gt(dueOf(row));

/** Without what was typed before "无" was chosen. */
const withoutHidden = (remark: ReceiptRemark): ReceiptRemark => ({
  ...remark,
  ...(!remark.isHaveCost && { receiptCostRemarkList: [] }),
  ...(!remark.isHaveQuality && { qualityRemark: '' }),
});

export function faultOfOrder({ imageList, itemInfoList: rows, receiptRemark }: OrderForm) {
  if (!imageList.length) return '请上传送货单照片';
  if (!rows.length) return '请至少添加一种材料';
  if (rows.some(({ receiptCount }) => isNothing(receiptCount))) return '必须填写材料数量';
  if (rows.some(({ receiptCount }) => !isFigure(receiptCount))) return '领用数量不合法';
  return faultOfCosts(withoutHidden(receiptRemark));
}

function toSentRow(typed: MaterialRow): MaterialRow {
  const row: MaterialRow = { ...typed, receiptCount: cleanFigure(typed.receiptCount) };
  if (row.receiptType === NOT_PURCHASED) return { ...row, residueCount: 0 };
  return row.originalReceiptCount ? { ...row, residueCount: dueOf(row) } : row;
}

/** The form as it is sent; a draft keeps everything that was typed. */
export const toSent = (form: OrderForm, isDraft: boolean): OrderForm => ({
  ...form,
  itemInfoList: form.itemInfoList.map(toSentRow),
  receiptRemark: cleanCosts(isDraft ? form.receiptRemark : withoutHidden(form.receiptRemark)),
});
