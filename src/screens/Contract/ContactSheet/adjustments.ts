import type { ContactSummary } from '~/services/Contract/contactSheet';

export const STATUS = [
  { value: 1, label: '发起' },
  { value: 2, label: '监理已签字' },
  { value: 3, label: '业主已签字' },
];

export const costChanges = [
  { value: 0, label: '不调整' },
  { value: 1, label: '增加' },
  { value: -1, label: '减少' },
];

export const durationChanges = [
  { value: 0, label: '不调整' },
  { value: 1, label: '延长' },
  { value: -1, label: '缩短' },
];

export const labelOf = (table: typeof STATUS, value: unknown) => table.find((one) => one.value === value)?.label;

export interface Adjustment {
  /** 1 more, -1 less, 0 unchanged. */
  way?: number | null;
  text?: string | null;
  by?: number | string | null;
  unit: string;
}

export const costOf = (sheet: ContactSummary): Adjustment => ({
  way: sheet.costAdjust,
  text: sheet.costAdjustText ?? labelOf(costChanges, sheet.costAdjust),
  by: sheet.costAdjustAmount,
  unit: '元',
});

export const durationOf = (sheet: ContactSummary): Adjustment => ({
  way: sheet.durationAdjust,
  text: sheet.durationAdjustText ?? labelOf(durationChanges, sheet.durationAdjust),
  by: sheet.durationAdjustDays,
  unit: '天',
});

export const wordsOf = ({ way, text, by, unit }: Adjustment, gap = '') =>
  (way && by != null ? [text, by, unit].join(gap) : text) || '-';
