import type { InquiryMaterial } from '~/services/Inquiry/categoryInquiry';
import type { MaterialInquiry } from '~/services/Inquiry/materialCart';
import type { MaterialRow } from '~/services/Material/material';
import { decimal } from '~/utils/amounts';
import { afterAWhile } from '../afterAWhile';
import { collection } from '../collection';
import { now, timeAgo } from '../data/dates';
import { catalogue, categories, findMaterial, materials } from '../data/materials';
import { suppliers } from '../data/suppliers';
import { type Endpoints, page, Refusal } from '../types';

interface Offer {
  supplierName: string;
  quotePrice: number;
  negotiationPrice?: number;
}

interface Line extends InquiryMaterial {
  projectId: string;
  inquirySubjectId?: string;
  offers: Offer[];
  appointed?: string;
}

const WAITING = 1;
const CONFIRMED = 3;
const SENT = 4;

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
  inquiryConsumption: Number(one.remainingPlanCount) || 40,
  remarks: turn === 1 ? '含运费及卸货' : undefined,
  inquiryStatus,
  offers: inquiryStatus === SENT ? offersOn(one, turn) : [],
});

/** Of the first categories' materials. */
const statuses = [SENT, WAITING, CONFIRMED, WAITING, SENT, SENT];

const lines = collection<Line, 'supplierMaterial'>(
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

const linesOf = ({ projectId, inquirySubjectId }: InSubject) => lines.filter({ projectId, inquirySubjectId });
const quotersOf = (rows: Line[]) =>
  suppliers.map(({ supplierName }) => supplierName).filter((name) => rows.some((line) => offerOf(line, name)));
const offerOf = ({ offers }: Line, name: string) => offers.find(({ supplierName }) => supplierName === name);
const asMaterial = ({ offers: _, appointed: _name, ...material }: Line) => material;

const subjectsOf = (projectId: string) =>
  categories.flatMap(({ id: inquirySubjectId, name }) => {
    const rows = linesOf({ projectId, inquirySubjectId });
    const isSent = rows.some(({ inquiryStatus }) => inquiryStatus === SENT);
    // Scaffolding and formwork are rented.
    const type = isSent ? 4 : name === '周转材料' ? 1 : 3;
    const counts = { countSize: rows.length, itemTypeNumber: rows.length, supplierCounts: quotersOf(rows).length };
    return rows.length ? { inquirySubjectId, inquirySubjectName: name, type, ...counts } : [];
  });

function compared(line: Line, names: string[]) {
  const { supplierMaterial, name, specificationType, unit, offers, appointed } = line;
  const totalOf = (price?: number) =>
    price && decimal(price).times(decimal(line.inquiryConsumption)).round(2).toNumber();
  const minPrice = offers.length ? Math.min(...offers.map(({ quotePrice }) => quotePrice)) : undefined;
  const quoteList = names.map((supplierName) => {
    const offer = offerOf(line, supplierName);
    if (!offer) return null;
    return {
      ...offer,
      totalPrice: totalOf(offer.quotePrice),
      negotiationTotalPrice: totalOf(offer.negotiationPrice),
      diffThanMin: decimal(offer.negotiationPrice ?? offer.quotePrice)
        .minus(decimal(minPrice))
        .toNumber(),
      isAppoint: Number(appointed === supplierName),
    };
  });
  const facts = { id: supplierMaterial, supplierMaterial, name, specification: specificationType, unit };
  return { ...facts, minPrice, totalPrice: totalOf(minPrice), isAppoint: Number(Boolean(appointed)), quoteList };
}

function requireOffer(supplierMaterial: string, supplierName: string) {
  const line = lines.find(supplierMaterial);
  const offer = offerOf(line, supplierName);
  if (!offer) throw new Refusal(`该供应商没有对${line.name}报价`);
  return offer;
}

/** The suppliers answer on a material that they were asked for. */
function quote(projectId: string, row: MaterialRow) {
  const material = findMaterial(row);
  if (!material?.subjectId) return;
  const line =
    lines.get(material.supplierMaterial) ?? lines.add({ ...lineOf(material, SENT, 0), projectId, offers: [] });
  line.inquirySubjectId ??= material.subjectId as string;
  if (row.applyCount) line.inquiryConsumption = Number(row.applyCount);
  if (!line.offers.length) line.offers = offersOn(material, lines.rows.length);
  line.inquiryStatus = SENT;
}

const leaf = (at: number) => ({ id: categories[at].id, title: categories[at].name, description: `0${at + 1}` });

const inquiries = collection<MaterialInquiry & { projectId: string }>(
  [{ id: 'inquiry1', projectId: 'p1', gmtCreate: timeAgo(2), itemList: [{ ...materials[3], applyCount: 560 }] }],
  { name: '询价', prefix: 'inquiry' },
);

export const inquiry: Endpoints = {
  'POST /contract/material/machine/inquiry/subject/list/v2': ({ projectId }) =>
    [3, 4, 1].map((type) => ({ type, listVO: subjectsOf(projectId).filter((subject) => subject.type === type) })),
  'POST /contract/material/machine/inquiry/subject/list/v1': ({ projectId }) =>
    subjectsOf(projectId)
      .filter(({ type }) => type !== 1)
      .sort((a, b) => a.type - b.type),
  'POST /contract/material/machine/list/v3': (query) => linesOf(query).map(asMaterial),
  'POST /contract/material/machine/inquiry/list/v1': ({ projectId }) =>
    linesOf({ projectId })
      .filter((line) => !line.inquirySubjectId)
      .map(asMaterial),
  'POST /contract/material/machine/inquiry/update/v1': ({
    supplierMaterial,
    name,
    specificationType,
    unit,
    inquiryConsumption,
    remarks,
  }) => Boolean(lines.change(supplierMaterial, { name, specificationType, unit, inquiryConsumption, remarks })),
  'POST /contract/material/machine/inquiry/update/status/v1': ({ inquiryStatus, ...query }) => {
    for (const line of linesOf(query)) if (line.inquiryStatus !== SENT) line.inquiryStatus = inquiryStatus;
    return true;
  },
  'POST /contract/material/machine/batch/move/v4': ({ supplierMaterialList, inquirySubjectId }) => {
    for (const key of supplierMaterialList) lines.change(key, { inquirySubjectId });
    return true;
  },
  'POST /category/tree/v1': () => [
    {
      id: 'civil',
      title: '土建材料',
      child: [{ id: 'structure', title: '主体结构', child: [0, 1, 2].map(leaf) }, leaf(3), leaf(4)],
    },
    { id: 'services', title: '安装材料', child: [5, 6].map(leaf) },
    leaf(7),
  ],

  'POST /contract/quote/list/v1': ({ projectId, type, ...paging }) =>
    page(
      subjectsOf(projectId).filter((subject) => (type === 'quote' ? subject.supplierCounts : subject.type === 4)),
      paging,
    ),
  'POST /contract/quote/item/list/v1': (query) => {
    const supplierList = quotersOf(linesOf(query));
    return { supplierList, materialList: linesOf(query).map((line) => compared(line, supplierList)) };
  },
  'POST /contract/quote/supplier/list/v1': ({ supplierMaterial, ...query }) => ({
    list: quotersOf(supplierMaterial ? [lines.find(supplierMaterial)] : linesOf(query)),
  }),
  'POST /contract/quote/inputNegotiationPrice/v1': ({ supplierMaterial, supplierName, negotiationPrice }) =>
    Boolean(Object.assign(requireOffer(supplierMaterial, supplierName), { negotiationPrice })),
  'POST /contract/quote/appointSupplier/batch/v1': ({ supplierMaterialList, supplierName }) => {
    for (const key of supplierMaterialList) requireOffer(key, supplierName);
    for (const key of supplierMaterialList) lines.change(key, { appointed: supplierName });
    return true;
  },

  'POST /contract/app/inquiry/inInquiryList/v1': ({ projectId, ...paging }) => inquiries.page(paging, { projectId }),
  'POST /contract/purchase/inquiry/add/v1': ({ projectId, itemList }) => {
    afterAWhile(() => {
      for (const row of itemList) quote(projectId, row);
    });
    return inquiries.add({ projectId, itemList, gmtCreate: now() }).id;
  },
  'POST /contract/app/inquiry/cancel/v1': ({ id }) => inquiries.remove(id),
};
