/*
 * Keeps the contact sheets of a project, which record changes of cost and duration, and adds them
 * up for a summary. Each change is stored as a direction (-1, 0 or 1) and an absolute amount;
 * adjustments splits signed numbers into that form and the summary multiplies them back. worded
 * turns status and directions into texts for each sheet that is read. A new sheet is stored first
 * and then sent into approval.
 */
import type { ContactSheet } from '~/services/Contract/contactSheet';
import { decimal, sumOf } from '~/utils/amounts';
import { collection } from '../collection';
import { daysAgo } from '../data/dates';
import { file } from '../data/files';
import { type Endpoints, page } from '../types';
import { startApproval } from '../workflow';

type Sheet = ContactSheet & { id: string };

/**
 * Splits a signed change: a cost of -12500.5 becomes direction -1 and amount 12500.5, and 0 gives
 * 0 for both.
 */
const adjustments = (cost: number, days: number) => ({
  costAdjust: Math.sign(cost),
  costAdjustAmount: Math.abs(cost),
  durationAdjust: Math.sign(days),
  durationAdjustDays: Math.abs(days),
});

/**
 * A higher number means a later sheet: number 7 is dated 16 days ago (100 - 84), number 5 40 days
 * ago. `more` may override the defaults, as sheet 5 does with isCanEdit, but not the id, which
 * comes last.
 */
const sheet = (number: number, promoter: string, cost: number, days: number, more: ContactSheet): Sheet => ({
  projectId: 'p1',
  contactNo: `LX-2026-00${number}`,
  promoter,
  contactTime: daysAgo(100 - number * 12),
  isCanEdit: 1,
  ...adjustments(cost, days),
  ...more,
  id: `contact${number}`,
});

const sheets = collection(
  [
    sheet(7, '王建军', 36800, -3, {
      status: 1,
      accessories: [file('工程联系单.pdf')],
      remark: '二号楼基坑支护改用钢板桩。',
    }),
    sheet(6, '陈国强', -12500.5, 0, { status: 2 }),
    sheet(5, '周大海', 0, 12, { status: 3, isCanEdit: 0, accessories: [file('业主签字页.jpg')] }),
  ],
  { name: '联系单', prefix: 'contact' },
);

/**
 * Shifts the values to array positions: status starts at 1, so it loses one, and directions start
 * at -1, so they gain one. Missing values read as status 1 and as no adjustment.
 */
const worded = <One extends ContactSheet>(one: One) => ({
  ...one,
  statusText: ['发起', '监理已签字', '业主已签字'][(one.status ?? 1) - 1],
  costAdjustText: ['减少', '不调整', '增加'][(one.costAdjust ?? 0) + 1],
  durationAdjustText: ['缩短', '不调整', '延长'][(one.durationAdjust ?? 0) + 1],
});

export const contactSheet: Endpoints = {
  'POST /contract/app/contactList/page/v1': ({ projectId, overall = '', ...paging }) =>
    page(
      sheets
        .filter({ projectId })
        .filter(({ contactNo, promoter }) => contactNo?.includes(overall) || promoter?.includes(overall))
        .map(worded),
      paging,
    ),
  'POST /contract/app/contactList/summary/v1': ({ projectId }) => {
    // The sum covers the whole project and ignores any search text used on the page.
    const rows = sheets.filter({ projectId });
    // Restores the sign before adding, since the stored amounts are absolute. The three samples
    // give 36800 - 12500.5 + 0 = 24299.5.
    const cost = sumOf(rows, (one) => decimal(one.costAdjustAmount).times(one.costAdjust ?? 0));
    // Likewise for days: -3 + 0 + 12 = 9, which worded then shows as an extension.
    const days = sumOf(rows, (one) => decimal(one.durationAdjustDays).times(one.durationAdjust ?? 0));
    return worded(adjustments(cost, days));
  },
  'GET /contract/app/contactList/get/v1': ({ id }) => worded(sheets.find(id)),
  'POST /contract/app/contactList/add/v1': ({ id, approver, ...sent }) => {
    // For an existing sheet only status and accessories are written; other sent fields are dropped
    // and no approval starts.
    if (id) return sheets.change(id, { status: sent.status, accessories: sent.accessories }).id;
    // Must come before startApproval, whose input data carries the stored sheet. The approver is
    // not stored with it, having been split off from the sent fields.
    const added = sheets.add({ ...sent, isCanEdit: 1 });
    startApproval({
      businessType: 'CONTACT_APPLY',
      title: '工程联系单',
      inputData: { contactApply: worded(added) },
      projectId: sent.projectId,
      summary: { 联系单编号: sent.contactNo, 发起人: sent.promoter },
      approver,
    });
    return added.id;
  },
  'POST /contract/app/contactList/remove/v1': ({ id }) => sheets.remove(id),
};
