import type { CurrentData, WatermarkField, WatermarkTemplate } from '~/stores/SiteCircle/watermarks';
import { formatDate } from '~/utils/date';
import { isEmpty } from '~/utils/objects';
import { isRecord } from '~/utils/plainCopy';

interface WatermarkLine {
  label: string;
  value: string;
}

/** What a watermark says, whoever draws it. */
export interface WatermarkText {
  type?: string;
  title?: string;
  time?: number;
  lines: readonly WatermarkLine[];
  /** One more line, under the others. */
  intro?: string;
}

/** A value as text; nothing for a missing one. */
export function valueText({ comType, nameKey }: WatermarkField, value: unknown, datePattern = 'YYYY-MM-DD HH:mm') {
  const shown = nameKey && isRecord(value) ? value[nameKey] : value;
  if (isEmpty(shown) || typeof shown === 'object') return '';
  return comType === 'currentDate' ? String(formatDate(shown as number, datePattern)) : String(shown);
}

/** A template as the chooser shows it: here and now where that is known, else what belongs there. */
export function previewText(template: WatermarkTemplate, current: CurrentData): WatermarkText {
  const { type, title, formItem } = template;
  const shownValue = (field: WatermarkField) =>
    valueText(field, current[field.comType as keyof CurrentData], 'YYYY-MM-DD') || (field.placeholder ?? '');
  return {
    type,
    title,
    time: current.currentDate ?? Date.now(),
    lines: formItem.filter(({ isInfo }) => isInfo).map((field) => ({ label: field.label, value: shownValue(field) })),
    intro: formItem
      .filter(({ isInfo, isIntro }) => isIntro && !isInfo)
      .map(({ label }) => label)
      .join('，'),
  };
}

/** The watermark of a photo: the fields that are switched on and filled. */
export function photoText({ type, title, formItem = [], data = {}, checkedList }: Partial<WatermarkTemplate>) {
  const shown = formItem.filter(({ dataKey }) => !checkedList || checkedList.includes(dataKey));
  const time = shown.find(({ comType }) => comType === 'currentDate');
  const text: WatermarkText = {
    type,
    title,
    time: (time && (data[time.dataKey] as number)) || undefined,
    lines: shown
      // The heading of this one says when.
      .filter((field) => type !== 'record' || field !== time)
      .map((field) => ({ label: field.label, value: valueText(field, data[field.dataKey]) }))
      .filter(({ value }) => value),
  };
  return text;
}
