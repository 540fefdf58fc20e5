import type { CheckTemplateCategory, SafetyCheckItem } from '~/services/Safety/safety';

export const OWN_ITEMS = '自定义检查项';

type Items = readonly SafetyCheckItem[];

/** Gives the person's own items names by which they can be told apart while the plan is written. */
export const numbered = (items: Items | null | undefined): SafetyCheckItem[] =>
  (items ?? []).map((item, index) => (item.templateId ? item : { ...item, customId: String(index) }));

const isSame = (a: SafetyCheckItem, b: SafetyCheckItem) =>
  a.templateId ? a.templateId === b.templateId : a.customId !== undefined && a.customId === b.customId;

/** The list with that item edited, or without it. */
export const withItem = (items: Items, opened: SafetyCheckItem, edited: SafetyCheckItem | null) =>
  items.flatMap((item) => (isSame(item, opened) ? (edited ?? []) : item));

/** What can be ticked. */
export interface Offer {
  key: string;
  category: string;
  item: SafetyCheckItem;
}

export const ownOffer = (item: SafetyCheckItem, key: string): Offer => ({
  key: `own-${key}`,
  category: OWN_ITEMS,
  item,
});

export const templateOffers = (categories: readonly CheckTemplateCategory[] | null | undefined): Offer[] =>
  (categories ?? []).flatMap(({ sort, securityTemplateList }) =>
    (securityTemplateList ?? []).map((template) => ({
      key: `${template.id}`,
      category: sort ?? '',
      item: template,
    })),
  );

/** A template becomes an item of the plan, which gets an id of its own once it is saved. */
const fromTemplate = ({ id, ...template }: SafetyCheckItem): SafetyCheckItem => ({ ...template, templateId: id });

/**
 * The plan's items after a choice. Those that stay are left as they are, also those whose template isn't offered:
 * nobody could have unticked them.
 */
export function chosenItems(before: Items, offers: readonly Offer[], isTicked: (offer: Offer) => boolean) {
  const offered = new Set(offers.map(({ key }) => key));
  const ticked = offers.filter(isTicked);
  const known = new Map(before.map((item) => [item.templateId, item]));
  const own = ticked.filter(({ category }) => category === OWN_ITEMS).map(({ item }) => item);
  const templates = ticked
    .filter(({ category }) => category !== OWN_ITEMS)
    .map(({ key, item }) => known.get(key) ?? fromTemplate(item));
  const withoutOffer = before.filter(({ templateId }) => templateId && !offered.has(templateId));
  return [...own, ...templates, ...withoutOffer];
}
