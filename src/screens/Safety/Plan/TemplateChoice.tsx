/*
 * Draws a grouped list of offers with tick boxes and a footer that cancels or adds. The ticks live
 * in the TickList handed in by the owner: rows toggle single offers, category heads replace the
 * whole selection, and the footer reads the count. The head and the footer are observers of their
 * own, so they follow the ticks without the surrounding list being drawn again. What happens to
 * the ticked offers is up to onAdd.
 */
import { observer } from 'mobx-react-lite';
import type { ReactElement } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '~/components/controls/Button';
import { CheckBox } from '~/components/controls/CheckBox';
import { DataList } from '~/components/lists/DataList';
import { NoContentView } from '~/components/states/NoContentView';
import { Text } from '~/components/text/Text';
import type { TickList } from '~/framework/TickList';
import { containerBackgroundColor, dividerColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import type { Offer } from './itemRules';

interface TemplateChoiceProps {
  /**
   * Offers of one category need not be filtered beforehand; each head picks out its own.
   */
  offers: readonly Offer[];
  /**
   * Read and changed in place, so the owner sees the selection without a callback for each tick.
   */
  ticks: TickList<Offer>;
  /** Whether a whole category can be ticked. */
  hasCategoryTicks?: boolean;
  /** While the templates load, or when they couldn't be. */
  loading?: ReactElement;
  onCancel: () => void;
  /**
   * Gets no arguments: the owner reads the selection from ticks. It can't be pressed while nothing
   * is ticked.
   */
  onAdd: () => void;
}

/** Check items by category, to be ticked. A tick redraws its row, its category's head and the footer alone. */
export const TemplateChoice = ({ offers, ticks, hasCategoryTicks, loading, onCancel, onAdd }: TemplateChoiceProps) => (
  <>
    <DataList
      data={offers}
      rowKey="key"
      keyboardShouldPersistTaps="handled"
      ListEmptyComponent={loading ? noRows : <NoContentView textTips="暂无检查内容" />}
      ListFooterComponent={loading}
      groupOf={({ category }) => category}
      renderGroupHeader={(category) => (
        <CategoryHead
          category={category}
          offers={offers.filter((offer) => offer.category === category)}
          ticks={hasCategoryTicks ? ticks : undefined}
        />
      )}
      renderRow={({ item: offer }) => (
        <TouchableOpacity style={styles.row} onPress={() => ticks.toggle(offer)} accessibilityRole="button">
          <CheckBox checked={ticks.has(offer)} />
          <Text style={styles.name}>{offer.item.name || '-'}</Text>
        </TouchableOpacity>
      )}
    />
    <Footer ticks={ticks} onCancel={onCancel} onAdd={onAdd} />
  </>
);

/**
 * Stands in for the empty list while the loading element is shown in the footer, so the list
 * doesn't claim to have no content before that is known.
 */
const noRows = <View />;

interface CategoryHeadProps {
  category: string;
  offers: readonly Offer[];
  /**
   * Left out when whole categories can't be ticked; the head is then plain text.
   */
  ticks?: TickList<Offer>;
}

const CategoryHead = observer(function CategoryHead({ category, offers, ticks }: CategoryHeadProps) {
  if (!ticks) return <Text style={[styles.head, styles.category]}>{category}</Text>;
  // One unticked offer is enough to clear the box of the head. The method is passed on without its
  // object, so it must work when called unbound.
  const isWhole = offers.every(ticks.has);
  // A partly ticked category is filled up first, and only a whole one is cleared. With own-0 and
  // t1 ticked and a head over t1 and t2, a tap gives own-0, t1, t2, and the next tap leaves own-0.
  const toggle = () => {
    const keys = new Set(offers.map(({ key }) => key));
    // Offers are compared by key, not as objects. Taking this category's ticks out before adding
    // all its offers keeps t1 from being listed twice.
    const others = ticks.rows.filter(({ key }) => !keys.has(key));
    ticks.replace(isWhole ? others : [...others, ...offers]);
  };
  return (
    <TouchableOpacity style={styles.head} onPress={toggle} accessibilityRole="button">
      <CheckBox checked={isWhole} />
      <Text style={styles.category}>{category}</Text>
    </TouchableOpacity>
  );
});

/**
 * The count is read here and not in TemplateChoice, so that a tick redraws the footer instead of
 * the list.
 */
const Footer = observer(function Footer({
  ticks,
  onCancel,
  onAdd,
}: Pick<TemplateChoiceProps, 'ticks' | 'onCancel' | 'onAdd'>) {
  // Counts ticks in all categories. At 0 the add button is disabled and turns grey.
  const count = ticks.rows.length;
  return (
    <SafeAreaView edges={['bottom']} style={styles.footer}>
      <View style={styles.buttons}>
        <Button bordered rounded onPress={onCancel} style={styles.button}>
          取消
        </Button>
        <Button
          rounded
          disabled={!count}
          onPress={onAdd}
          style={[styles.button, !count && { backgroundColor: '#BBBCCC' }]}
        >
          {`添加${count}项`}
        </Button>
      </View>
    </SafeAreaView>
  );
});

const styles = StyleSheet.create({
  head: {
    minHeight: touchSize,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    paddingHorizontal: spaces.edge,
    backgroundColor: containerBackgroundColor,
  },
  category: { flex: 1, fontSize: fontSizes.body, lineHeight: touchSize, fontWeight: 'bold' },
  row: {
    minHeight: touchSize,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    paddingHorizontal: spaces.edge,
    paddingVertical: spaces.s,
    backgroundColor: whiteColor,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  name: { flex: 1, fontSize: fontSizes.body, lineHeight: 20 },
  footer: { backgroundColor: whiteColor },
  buttons: { flexDirection: 'row', gap: spaces.edge, padding: spaces.edge },
  button: { flex: 1 },
});
