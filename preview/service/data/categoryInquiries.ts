import type { InquiryMaterial } from '~/services/Inquiry/categoryInquiry';
import type { MaterialRow } from '~/services/Material/material';
import { decimal } from '~/utils/amounts';
import { collection } from '../collection';
import { catalogue, categories, findMaterial } from './materials';
import { suppliers } from './suppliers';

interface Offer {
  supplierName: string;
  quotePrice: number;
  negotiationPrice?: number;
}

export interface Line extends InquiryMaterial {
  projectId: string;
  inquirySubjectId?: string;
  offers: Offer[];
  appointed?: string;
}

const WAITING = 1;
const CONFIRMED = 3;
export const SENT = 4;

/** What each of the first three suppliers adds to the lowest price, in hundredths: with ties, and with gaps. */
const markups = [
  [0, 2, 5],
  [3, 0, 0],
  [0, null, 4],
  [null, 1, 0],
];

const offersOn = ({ minPrice }: MaterialRow, turn: number) =>
  markups[turn % markups.length].flatMap((markup, at): Offer[] => {
    const quotePrice = decimal(minPrice)
      .times(100 + (markup ?? 0))
      .div(100)
      .round(2)
      .toNumber();
    return markup === null ? [] : [{ supplierName: suppliers[at].supplierName, quotePrice }];
  });

const lineOf = (one: MaterialRow, inquiryStatus: number, turn: number): Line => ({
  projectId: 'p1',
  supplierMaterial: one.supplierMaterial as string,
  inquirySubjectId: one.subjectId as string,
  name: one.materialName,
  specificationType: one.specification,
  unit: one.unit,
  inquiryConsumption: Math.round(Number(one.budgetCount) / 4) || 40,
  remarks: turn === 1 ? '含运费及卸货' : undefined,
  inquiryStatus,
  offers: inquiryStatus === SENT ? offersOn(one, turn) : [],
});

/** Of the first categories' materials. */
const statuses = [SENT, WAITING, CONFIRMED, WAITING, SENT, SENT];

export const lines = collection<Line, 'supplierMaterial'>(
  [
    ...statuses.flatMap((status, at) =>
      catalogue
        .filter(({ subjectId }) => subjectId === categories[at].id)
        .slice(0, 4)
        // Nobody has answered on the last category yet.
        .map((one, turn) => ({ ...lineOf(one, status, turn), ...(at === 5 && { offers: [] }) })),
    ),
    ...catalogue
      .filter(({ subjectId }) => subjectId === categories[7].id)
      .slice(0, 2)
      .map((one, turn) => ({ ...lineOf(one, WAITING, turn), inquirySubjectId: undefined })),
  ],
  { name: '材料', key: 'supplierMaterial' },
);

type InSubject = { projectId?: string; inquirySubjectId?: string };

export const linesOf = ({ projectId, inquirySubjectId }: InSubject) => lines.filter({ projectId, inquirySubjectId });
export const quotersOf = (rows: Line[]) =>
  suppliers.map(({ supplierName }) => supplierName).filter((name) => rows.some((line) => offerOf(line, name)));
export const offerOf = ({ offers }: Line, name: string) => offers.find(({ supplierName }) => supplierName === name);

export const subjectsOf = (projectId: string) =>
  categories.flatMap(({ id: inquirySubjectId, name }) => {
    const rows = linesOf({ projectId, inquirySubjectId });
    const isSent = rows.some(({ inquiryStatus }) => inquiryStatus === SENT);
    // Scaffolding and formwork are rented.
    const type = isSent ? 4 : name === '周转材料' ? 1 : 3;
    const counts = { countSize: rows.length, itemTypeNumber: rows.length, supplierCounts: quotersOf(rows).length };
    return rows.length ? { inquirySubjectId, inquirySubjectName: name, type, ...counts } : [];
  });

/** The suppliers answer on a material that they were asked for. */
export function quote(projectId: string, row: MaterialRow) {
  const material = findMaterial(row);
  if (!material?.subjectId) return;
  const line =
    lines.get(material.supplierMaterial) ?? lines.add({ ...lineOf(material, SENT, 0), projectId, offers: [] });
  line.inquirySubjectId ??= material.subjectId as string;
  if (row.applyCount) line.inquiryConsumption = Number(row.applyCount);
  if (!line.offers.length) line.offers = offersOn(material, lines.rows.length);
  line.inquiryStatus = SENT;
}
