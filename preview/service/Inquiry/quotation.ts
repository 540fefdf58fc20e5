import { decimal } from '~/utils/amounts';
import { type Line, lines, linesOf, offerOf, quotersOf, subjectsOf } from '../data/categoryInquiries';
import { type Endpoints, page, Refusal } from '../types';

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

export const quotation: Endpoints = {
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
};
