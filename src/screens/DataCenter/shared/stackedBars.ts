import type { ImageSourcePropType } from 'react-native';
import { sumOf } from '~/utils/amounts';

type Figure = number | string | null;

export interface BarPart {
  label?: string;
  value?: Figure;
  color?: string;
  /** Under the count in the callout. */
  desc?: string;
}

export interface StackedBar {
  title?: string;
  key?: string;
  count?: Figure;
  /** Top first. */
  children?: readonly BarPart[];
  ratio?: { icon?: ImageSourcePropType; title?: string; num?: Figure };
}

const STACK_HEIGHT = 318;
const MIN_PART = 4;
const MAX_PART = 314;
export const BOX_HEIGHT = 110;
const BOX_GAP = 98 / 3;

/** Outward from the bar's middle, and upward from its foot. */
export type Point = readonly [x: number, y: number];

export interface PlacedPart extends BarPart {
  height: number;
  /** The lower edge of its callout. */
  boxBottom: number;
  /** From the part's middle around one corner to the callout. */
  elbow: readonly [Point, Point, Point];
}

/** The parts of every bar that have a number, top first, all scaled to the largest bar. */
export function placeParts(list: readonly StackedBar[]): PlacedPart[][] {
  const largest = Math.max(0, ...list.map(({ children }) => sumOf(children, 'value')));
  return list.map(({ children = [] }) => {
    const placed: PlacedPart[] = [];
    let foot = 0;
    for (const [position, part] of [...children.entries()].reverse()) {
      const value = Number.parseFloat(String(part.value));
      if (!Number.isFinite(value)) continue;
      const share = largest > 0 ? Math.ceil((value / largest) * STACK_HEIGHT) : 0;
      const height = Math.min(Math.max(share, MIN_PART), MAX_PART);
      const boxBottom = (BOX_HEIGHT + BOX_GAP) * (1 - position) + BOX_GAP;
      placed.unshift({ ...part, height, boxBottom, elbow: elbowOf(foot + height / 2 + 2, boxBottom) });
      foot += height;
    }
    return placed;
  });
}

function elbowOf(middle: number, bottom: number): PlacedPart['elbow'] {
  const top = bottom + BOX_HEIGHT;
  const start: Point = [0, middle];
  if (bottom - BOX_GAP < middle && middle < bottom) return [start, [90, middle], [90, bottom]];
  if (top < middle && middle < top + BOX_GAP) return [start, [84, middle], [84, top]];
  const centre = top - BOX_HEIGHT / 2;
  return [start, [0, centre], [44, centre]];
}
