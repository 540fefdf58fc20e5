/*
 * Puts all the cards of a project on one scrolling page, with a strip of anchors that sticks below
 * the basic figures. WithBaseData fetches the base data once and shares it by context, and
 * OverviewLoads hands down a set of reload functions that a pull to refresh runs together. The
 * measured tops of the cards link page and strip both ways: follow finds the card for an offset,
 * and jumpTo finds the offset for a card.
 */
import { type ComponentType, memo, type ReactNode, useRef, useState } from 'react';
import { Animated, RefreshControl, type ScrollView, StyleSheet, View } from 'react-native';
import { useRunning } from '~/components/hooks/useRunning';
import { Spacer } from '~/components/layout/Dividers';
import { StickyBlock } from '~/components/layout/StickyBlock';
import { getBaseData } from '~/services/DataCenter/projectData';
import type { ProjectOption } from '~/services/Workbench/home';
import { whiteColor } from '~/theme/colors';
import { AnchorStrip, type AnchorStripHandle } from './AnchorStrip';
import { cardAt, STRIP_HEIGHT } from './anchors';
import { BaseFigures } from './BaseFigures';
import { ContractOverviewCard } from './ContractOverviewCard';
import { IncomeExpenseOverviewCard } from './IncomeExpenseOverviewCard';
import { MaterialOverviewCard } from './MaterialOverviewCard';
import { ConstructionOverviewCard, FinancialOverviewCard, InvoiceOverviewCard, LaborOverviewCard } from './statusCards';
import { BaseData, OverviewLoads, useOverview } from './useOverview';

interface CardProps {
  projectId: string;
  managementType?: number;
}

/**
 * The order here is that of the page and of the labels, and the index is shared by labels, tops
 * and onJump. The memo wrappers are made once, outside the component; made during a render, they
 * would be new types each time and remount the cards.
 */
const projectDataCards: readonly { title: string; Card: ComponentType<CardProps> }[] = [
  { title: '合同概览', Card: ContractOverviewCard },
  { title: '材料概览', Card: MaterialOverviewCard },
  { title: '收入支出', Card: IncomeExpenseOverviewCard },
  { title: '财务结算', Card: FinancialOverviewCard },
  { title: '发票概览', Card: InvoiceOverviewCard },
  { title: '劳务概览', Card: LaborOverviewCard },
  { title: '现场施工', Card: ConstructionOverviewCard },
].map(({ title, Card }) => ({ title, Card: memo(Card) }));

const labels = projectDataCards.map(({ title }) => title);

/** All that is known of one project, card below card. */
export function ProjectDataView({ projectInfo: { id, managementType } }: { projectInfo: ProjectOption }) {
  // One set for the life of the page. It is changed in place, so a load that joins or leaves
  // causes no render.
  const [loads] = useState(() => new Set<() => Promise<void>>());
  const [isRefreshing, refresh] = useRunning();
  // Moved by the native driver for the sticky strip; the listener passes the same offset to follow
  // in JavaScript.
  const [scrollY] = useState(() => new Animated.Value(0));
  const page = useRef<ScrollView>(null);
  const strip = useRef<AnchorStripHandle>(null);
  // Undefined marks a card that has not been laid out yet.
  const tops = useRef<(number | undefined)[]>(projectDataCards.map(() => undefined));
  /** Where a jump has ended: a page too short to bring the card to the top still shows that card. */
  const jump = useRef<{ offset?: number }>(undefined);

  // After a jump the first scroll event fixes where it ended, say 900. An event at 901 is then
  // ignored and the strip keeps the label tapped, while 903 is 2 or more away, ends the jump and
  // lets the strip follow the position again.
  const follow = (offset: number) => {
    const { current } = jump;
    if (current) {
      current.offset ??= offset;
      if (Math.abs(offset - current.offset) < 2) return;
      jump.current = undefined;
    }
    strip.current?.follow(cardAt(offset, tops.current));
  };
  // False tells the strip that the card has no measured place yet and nothing was scrolled. The
  // jump is noted before scrolling, so that the event caused by it already finds the note.
  const jumpTo = (index: number) => {
    const top = tops.current[index];
    if (top === undefined) return false;
    jump.current = {};
    // Without animation, because follow takes the first offset reported as the end of the jump,
    // and an animated scroll would report one on the way. The strip's height is left free so that
    // it doesn't cover the card.
    page.current?.scrollTo({ y: top - STRIP_HEIGHT, animated: false });
    return true;
  };

  return (
    <OverviewLoads value={loads}>
      <Animated.ScrollView
        ref={page}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
          useNativeDriver: true,
          listener: ({ nativeEvent }: { nativeEvent: { contentOffset?: { y: number } } }) =>
            follow(nativeEvent.contentOffset?.y ?? 0),
        })}
        refreshControl={
          <RefreshControl
            refreshing={isRefreshing}
            onRefresh={() => refresh(() => Promise.all([...loads].map((reload) => reload())))}
          />
        }
      >
        <WithBaseData projectId={id}>
          <View style={styles.card}>
            <BaseFigures />
          </View>
          <StickyBlock scrollY={scrollY}>
            <AnchorStrip ref={strip} labels={labels} onJump={jumpTo} />
          </StickyBlock>
          {projectDataCards.map(({ title, Card }, i) => (
            <View
              key={title}
              style={styles.card}
              onLayout={({ nativeEvent }) => {
                // Runs again when a card above grows or shrinks, so the tops stay current. The
                // offset is that within the scrolled content only as long as no other view wraps
                // the cards.
                tops.current[i] = nativeEvent.layout.y;
              }}
            >
              <Card projectId={id} managementType={managementType} />
            </View>
          ))}
        </WithBaseData>
        <Spacer height={10} />
      </Animated.ScrollView>
    </OverviewLoads>
  );
}

/**
 * Sits below OverviewLoads, so that its hook can reach that context. The children come in as a
 * prop, so a change of the load renders the readers of BaseData again but not the whole page.
 */
function WithBaseData({ projectId, children }: { projectId: string; children: ReactNode }) {
  const load = useOverview(() => getBaseData({ projectId }).then((answer) => answer ?? {}));
  return <BaseData value={load}>{children}</BaseData>;
}

const styles = StyleSheet.create({ card: { marginBottom: 8, paddingBottom: 8, backgroundColor: whiteColor } });
