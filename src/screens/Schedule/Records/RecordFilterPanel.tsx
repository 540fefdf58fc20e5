/*
 * Shows the options of one filter group as chips above a reset and confirm footer. The panel keeps
 * no state: a tap goes through toggled, and the new ids are handed to the owner with onChange,
 * which passes them back as `chosen`. Nothing is applied before onClose, which both the backdrop
 * and the confirm button call. While the group has not come, a retry line takes the place of the
 * chips.
 */
import { Pressable, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { ResetConfirmFooter } from '~/components/filter/ResetConfirmFooter';
import type { Loaded } from '~/components/hooks/useLoaded';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import type { RecordFilterGroup } from '~/stores/Schedule/ScheduleStore';
import { grayTextColor, primaryColor, whiteColor } from '~/theme/colors';

export type OptionId = string | number;
type Option = RecordFilterGroup['data'][number];

/**
 * Compared with the titles, as the id of this option is known only from the loaded data.
 */
const ALL = '全部';

/** What is chosen after a tap: "全部" stands for every option, so it stands alone. */
export function toggled(options: readonly Option[], chosen: readonly OptionId[], { id, title }: Option) {
  // With [6] chosen, a tap on 5 gives [6, 5], and a second tap on 6 leaves [5].
  if (chosen.includes(id)) return chosen.filter((one) => one !== id);
  if (title === ALL) return [id];
  // Undefined where the group has no such option; the filter below then drops nothing.
  const all = options.find((option) => option.title === ALL)?.id;
  return [...chosen.filter((one) => one !== all), id];
}

interface RecordFilterPanelProps {
  /** The open group, if it has come. */
  group?: RecordFilterGroup;
  groups: Loaded;
  chosen: readonly OptionId[];
  /** How many the person has chosen. */
  count: number;
  /**
   * The count travels with the ids because it can differ from their number: after a reset "全部" may
   * be chosen while the count is 0.
   */
  onChange: (ids: readonly OptionId[], count: number) => void;
  /** Closes the panel, which applies what was chosen. */
  onClose: () => void;
}

/** The options of one filter, over the list. */
export function RecordFilterPanel({ group, groups, chosen, count, onChange, onClose }: RecordFilterPanelProps) {
  const options = group?.data ?? [];
  const choose = (option: Option) => {
    // Ids that were chosen beforehand count from the first tap on: [6] plus a tap on 5 reports 2.
    const ids = toggled(options, chosen, option);
    onChange(ids, ids.length);
  };
  // Resetting chooses "全部", or nothing where the group lacks it, and leaves the panel open; the
  // person still has to close it for the reset to apply.
  return (
    <View style={StyleSheet.absoluteFill}>
      <Pressable style={styles.backdrop} onPress={onClose} accessibilityLabel="关闭筛选" />
      <Animated.View style={[styles.panel, opening]}>
        {group ? (
          <>
            <FilterOptionGrid options={options} chosen={chosen} onPress={choose} />
            <ResetConfirmFooter
              onReset={() =>
                onChange(
                  options.filter(({ title }) => title === ALL).map(({ id }) => id),
                  0,
                )
              }
              onConfirm={onClose}
              sureText={count ? `确认 (已选${count})` : '确认'}
            />
          </>
        ) : (
          <RetryLine loading={groups.loading} onRetry={groups.reload} />
        )}
      </Animated.View>
    </View>
  );
}

interface FilterOptionGridProps {
  options: readonly Option[];
  chosen: readonly OptionId[];
  onPress: (option: Option) => void;
}

function FilterOptionGrid({ options, chosen, onPress }: FilterOptionGridProps) {
  const { width } = useScreenSize();
  return (
    <ScrollView style={styles.scroll} contentContainerStyle={styles.grid}>
      {options.map((option) => {
        const isChosen = chosen.includes(option.id);
        // Four chips fill a row: 62 is the grid's padding of 16 on both sides plus three gaps of
        // 10. A screen 382 wide gives chips of 80.
        return (
          <TouchableOpacity
            key={option.id}
            style={[styles.chip, { width: (width - 62) / 4 }, isChosen && styles.chosen]}
            hitSlop={5}
            onPress={() => onPress(option)}
            accessibilityRole="checkbox"
            accessibilityState={{ checked: isChosen }}
          >
            <Text numberOfLines={1} style={[styles.title, isChosen && styles.chosenTitle]}>
              {option.title}
            </Text>
          </TouchableOpacity>
        );
      })}
    </ScrollView>
  );
}

/**
 * Only the start is given, so the panel slides down and fades in to whatever its own style says.
 */
const opening = {
  animationName: { from: { transform: [{ translateY: -40 }], opacity: 0 } },
  animationDuration: 250,
} as const;

/**
 * Two rows of chips take 102 with padding and fit into the scroll's 135; a third makes 142 and has
 * to be scrolled.
 */
const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.2)' },
  panel: { backgroundColor: whiteColor },
  scroll: { maxHeight: 135 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, padding: 16 },
  chip: {
    height: 30,
    paddingHorizontal: 4,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(242, 243, 245, 1)',
  },
  chosen: { backgroundColor: 'rgba(58, 121, 239, 0.2)' },
  title: { fontSize: 14, color: grayTextColor },
  chosenTitle: { color: primaryColor },
});
