import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { DashboardSlice, SliceData } from '~/services/DataCenter/dashboard';
import { CardTitleBar } from './CardTitleBar';
import { type CardProps, wholeCard } from './editing';
import { ComparisonBar } from './figures/ComparisonBar';
import { FunnelSection } from './figures/FunnelSection';
import { OperatorFundsRow } from './figures/OperatorFundsRow';
import { StackedBarSection } from './figures/StackedBarSection';
import { TotalSection } from './figures/TotalSection';

interface Section {
  fits: (data: SliceData) => unknown;
  draw: (slice: { title?: string | null; data: SliceData; noLine: boolean; isFormat: boolean }) => ReactNode;
}

/** The service decides which figures a card has: each part is drawn by the first section that fits what it carries. */
const sections: Section[] = [
  {
    fits: ({ bars }) => bars?.length === 2,
    draw: ({ data: { bars, unit }, ...look }) => <StackedBarSection {...look} list={bars ?? []} unit={unit} />,
  },
  {
    fits: ({ leftNum, rightNum }) => leftNum != null && rightNum != null,
    draw: ({ title, data, ...look }) => <ComparisonBar {...look} data={{ ...data, title }} />,
  },
  {
    fits: ({ list }) => list?.some(({ operator }) => operator),
    draw: ({ title, data: { list } }) => <OperatorFundsRow isFormat littleTitle={title} list={list ?? []} />,
  },
  {
    fits: ({ list }) => list?.some(({ ratio }) => ratio != null),
    draw: ({ title, data: { list, hintText }, noLine }) => (
      <FunnelSection isFormat noLine={noLine} littleTitle={title} list={list ?? []} hintText={hintText} />
    ),
  },
  {
    fits: ({ total, list }) => total || list?.length,
    draw: ({ title, data, ...look }) => <TotalSection {...look} data={{ ...data, title }} />,
  },
  {
    fits: () => true,
    draw: ({ title, data: { num, unit }, ...look }) => (
      <TotalSection {...look} data={{ title, total: { totalNum: num, totalUnit: unit } }} />
    ),
  },
];

/** Money has two decimals, whatever is counted has none. */
const isMoney = ({ unit, total, list }: SliceData) =>
  [unit, total?.totalUnit, ...(list ?? []).map((one) => one.unit)].some((one) => one?.match(/[万元]/));

/** A card of figures, such as that of the funds or of the materials. */
export const FirstFloorCard = ({ data: card, editing, move }: CardProps & { move?: () => void }) => (
  <View>
    <CardTitleBar {...wholeCard(card, editing)} move={move} />
    {card.slices?.map((slice, i) => (
      <View key={slice.code ?? i}>{drawSlice(slice, i === 0)}</View>
    ))}
  </View>
);

function drawSlice({ title, data }: DashboardSlice, noLine: boolean) {
  const shown = data ?? {};
  return sections.find(({ fits }) => fits(shown))?.draw({ title, data: shown, noLine, isFormat: isMoney(shown) });
}
