import { holdsWork } from '~/navigation/navigate';
import { type StockKind, selectionRouteOf, stockDirections } from '~/screens/Stock/shared/kinds';

interface Stack {
  getState(): { routes: readonly { key: string; name: string }[] };
}

/** The screens below that one, the nearest first, but none in which something else is being written. */
export function screensBelow(navigation: Stack, key: string) {
  const { routes } = navigation.getState();
  const lower = routes
    .slice(
      0,
      routes.findIndex((one) => one.key === key),
    )
    .reverse();
  const unfinished = lower.findIndex((one) => holdsWork(one.key));
  return unfinished < 0 ? lower : lower.slice(0, unfinished);
}

/** Of these, where the materials of a document were chosen: the selection, perhaps under its search. */
export function choicesBelow(navigation: Stack, key: string, kind: StockKind) {
  const lower = screensBelow(navigation, key);
  // Three kinds of stock-out share their page.
  const choice = kind.way === stockDirections.in ? selectionRouteOf(kind) : 'OutWarehouseSelectMaterial';
  const end = lower.findIndex((one) => !one.name.includes(choice));
  return end < 0 ? lower : lower.slice(0, end);
}
