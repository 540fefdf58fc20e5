/*
 * Builds a project's daily reports on request from records kept elsewhere, storing none itself.
 * The wanted days are listed and paged first; then the business dates are gathered once, and
 * reportOf counts them for each day on the page. Each kind yields a figure for the day and a
 * running total up to it.
 */
import { ProblemTypeEnum } from '~/screens/Diary/shared/problemTypes';
import type { ProjectDailyReport } from '~/services/Diary/projectDaily';
import { signedContracts } from '../data/contracts';
import { daysAgo } from '../data/dates';
import { payments, settlements } from '../data/payments';
import { purchaseOrders } from '../data/purchaseOrders';
import { CONFIRMED, receipts } from '../data/receipts';
import { rectifications } from '../data/rectifications';
import { type Endpoints, page } from '../types';

/**
 * An entry may be missing, for instance a date not yet set; reportOf leaves it out of both
 * figures.
 */
type Days = readonly (string | null | undefined)[];

/** The days on which each kind of business was done, from the records that all areas share. */
const businessOf = (projectId: string): Record<string, Days> => ({
  receipt: receipts.filter({ projectId, status: CONFIRMED }).map(({ signTime }) => signTime),
  reconciliation: settlements.filter({ projectId }).map(({ settlementDay }) => settlementDay),
  payment: payments.filter({ projectId }).map(({ payDate }) => payDate),
  procurement: purchaseOrders.filter({ projectId }).map(({ gmtCreate }) => gmtCreate),
  contract: signedContracts(projectId).map(({ signDate }) => signDate),
  security: rectifications
    .filter({ projectId, type: ProblemTypeEnum.SAFETY, status: 1 })
    .map(({ messages }) => messages.at(-1)?.createTime),
});

const reportOf = (projectId: string, day: string, business: Record<string, Days>) => ({
  id: `${projectId}-${day}`,
  gmtCreated: day,
  ...Object.fromEntries(
    Object.entries(business).flatMap(([kind, days]) => {
      // Times are cut to the date, so dates compare correctly as text. For 2024-05-02, the entries
      // "2024-05-01 09:00", "2024-05-02", "2024-05-03" and null leave two: Count is 1 and Total 2.
      const past = days.flatMap((one) => (one && one.slice(0, 10) <= day ? [one.slice(0, 10)] : []));
      return [
        [`${kind}Count`, past.filter((one) => one === day).length],
        [`${kind}Total`, past.length],
      ];
    }),
  ),
});

/** Projects that have ended write no reports. */
const reportedDays: Record<string, number> = { p1: 60, p2: 25, p3: 3 };

export const projectDaily: Endpoints = {
  'POST /office/project/daily/page': ({ projectId, startDate, endDate, ...query }) => {
    // Today comes first. A project not listed in reportedDays gets no days and thus an empty page.
    const days = Array.from({ length: reportedDays[projectId] ?? 0 }, (_, ago) => daysAgo(ago));
    // Both ends are included, and a missing end leaves that side open.
    const wanted = days.filter((day) => (!startDate || day >= startDate) && (!endDate || day <= endDate));
    const { records, ...rest } = page(wanted, query);
    const business = businessOf(projectId);
    return { ...rest, records: records.map((day): ProjectDailyReport => reportOf(projectId, day, business)) };
  },
};
