/** How often something is checked, in days. */
export const cycleTypes = [
  { label: '日', value: 1 },
  { label: '周', value: 7 },
  { label: '月', value: 30 },
  { label: '季', value: 90 },
  { label: '年', value: 365 },
];

type Days = number | null | undefined;

export const cycleText = (cycle: Days) => {
  const found = cycleTypes.find(({ value }) => value === cycle);
  return found && `每${found.label}`;
};

/** How many days before a check people can be reminded; not at all of a daily one. */
export const advanceDays = (cycle: Days) =>
  Array.from({ length: Math.max(0, (cycle ?? 0) - 1) }, (_, index) => ({
    value: index + 1,
    label: `${index + 1}天`,
  }));

/** A reminder that a new cycle doesn't offer is gone. */
export const keptAdvance = (cycle: Days, advance: Days) => (advance && cycle && advance < cycle ? advance : undefined);
