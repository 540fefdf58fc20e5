import { ListItemDetail } from '../shared/ListItemDetail';
import { InfoRow } from './blocks';

/** A label, its value, and whether it is shown. */
export type Item = readonly [label: string, value: unknown, isShown?: boolean];

const shown = (items: readonly Item[]) => items.filter(([, , isShown = true]) => isShown);

/** Each label above its value. */
export const StackedItems = ({ items }: { items: readonly Item[] }) =>
  shown(items).map(([label, value]) => <ListItemDetail key={label} data={{ label }} value={value} />);

/** Each label beside its value. */
export const InfoRows = ({ items }: { items: readonly Item[] }) =>
  shown(items).map(([label, value]) => <InfoRow key={label} label={label} value={value} />);
