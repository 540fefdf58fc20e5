import type { DashboardCard, DashboardSlice, HomeModuleEntry, HomeModulePart } from '~/services/DataCenter/dashboard';

/** Lets a card be chosen for the home page instead of leading anywhere. */
interface CardEditing {
  /** What has been chosen, of all cards. */
  selectItems: readonly HomeModuleEntry[];
  onAdd: (entry: HomeModuleEntry) => void;
}

export interface CardProps {
  data: DashboardCard;
  editing?: CardEditing;
}

const chosenOf = ({ code }: DashboardCard, editing?: CardEditing) =>
  editing?.selectItems.find((one) => one.code === code);

/** What the title bar of a card needs that is chosen as a whole. */
export function wholeCard(card: DashboardCard, editing?: CardEditing) {
  const { title, code } = card;
  return {
    title,
    edit: Boolean(editing),
    isAdd: Boolean(chosenOf(card, editing)),
    onAdd: () => editing?.onAdd({ title, code }),
  };
}

const partOf = ({ title, code }: DashboardSlice): HomeModulePart => ({ title, code });

/** For a card of which single parts are chosen; parts below a `group` are kept in it. */
export function cardParts(card: DashboardCard, editing: CardEditing) {
  const slices = chosenOf(card, editing)?.slices ?? [];
  const add = (parts: readonly HomeModulePart[]) =>
    editing.onAdd({ title: card.title, code: card.code, slices: parts });
  return {
    isAdded: ({ code }: DashboardSlice, group?: DashboardSlice) =>
      (group ? slices.flatMap(({ children }) => children ?? []) : slices).some((one) => one.code === code),
    add(part: DashboardSlice, group?: DashboardSlice) {
      if (!group) return add([...slices, partOf(part)]);
      const withPart = (one: HomeModulePart) => ({ ...one, children: [...(one.children ?? []), partOf(part)] });
      const isThere = slices.some(({ code }) => code === group.code);
      add(
        isThere
          ? slices.map((one) => (one.code === group.code ? withPart(one) : one))
          : [...slices, withPart(partOf(group))],
      );
    },
  };
}
