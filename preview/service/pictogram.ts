import { inline, svg } from './data/pictures';
import { iconShapes } from './iconShapes';

/** A square function icon with a drawing of the icon library. */
export const pictogram = (name: string, color: string) =>
  inline(
    svg(
      88,
      88,
      `<rect width="88" height="88" rx="20" fill="${color}"/><g transform="translate(20 20) scale(2)" color="#fff" fill="none" stroke="#fff" stroke-width="2" stroke-linecap="round" stroke-linejoin="round">${iconShapes(name)}</g>`,
    ),
  );
