import type { ReportSearchComponent } from '~/services/DataCenter/report';

export type FilterField = ReportSearchComponent & { key: string };

/** The fields that can be shown. */
export const fieldsOf = (components: readonly ReportSearchComponent[] | null | undefined) =>
  (components ?? []).filter((one): one is FilterField => Boolean(one.key));

/** What the service is asked for the values of the fields. A field without one asks for nothing. */
export function handleBeforeSearch(fields: readonly FilterField[], values: Readonly<Record<string, unknown>>) {
  const asked: Record<string, unknown> = {};
  for (const { key, dataKeys } of fields) {
    const value = values[key];
    if (dataKeys?.length) {
      const [start, end] = Array.isArray(value) ? value : [];
      Object.assign(asked, { [dataKeys[0]]: start, [dataKeys[1]]: end });
    } else asked[key] = value;
  }
  return Object.fromEntries(Object.entries(asked).filter(([, value]) => value !== undefined && value !== ''));
}
