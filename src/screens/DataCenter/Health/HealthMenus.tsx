/*
 * Holds the two halves of the filter bar: the titles that are pressed, and the panel that drops
 * down over the list. Neither keeps state; the owner passes in the open menu and the choices and
 * gets the presses back. Titles, panels and choices belong together by their index in menus.
 */
import { Pressable, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { SortCaret } from '~/components/filter/SortCaret';
import { Text } from '~/components/text/Text';
import { normalColor, whiteColor } from '~/theme/colors';
import { type MenuOption, menus } from './healthProjects';

interface FilterMenuTitleProps {
  /**
   * Handed back unchanged through onSelect, so that the owner can tell the titles apart.
   */
  index: number;
  label: string;
  selected: boolean;
  onSelect: (index: number) => void;
}

export function FilterMenuTitle({ index, label, selected, onSelect }: FilterMenuTitleProps) {
  // The caret gets the same colour for both of its states, so it always matches the label.
  const color = { color: selected ? '#BFD6FF' : whiteColor };
  return (
    <TouchableOpacity
      style={styles.title}
      onPress={() => onSelect(index)}
      accessibilityRole="button"
      accessibilityState={{ expanded: selected }}
    >
      <Text style={[styles.label, color]}>{label}</Text>
      <SortCaret selected={selected} selectStyle={color} unSelectStyle={color} />
    </TouchableOpacity>
  );
}

interface FilterDropdownPanelProps {
  /**
   * One chosen option for each menu, in the order of menus. A shorter list would fail where the
   * open menu reads the id of its choice.
   */
  choices: readonly MenuOption[];
  /** The menu that is open. */
  openMenu?: number;
  /**
   * Gets the option without its menu; the owner has to take that from openMenu.
   */
  onSelect: (option: MenuOption) => void;
  /**
   * Called by a press on the dimmed area. The panels come after that area and so lie on top of it,
   * which leaves presses on an option to the option.
   */
  onClose: () => void;
}

/** Lies over the list; while no menu is open, every touch goes through to it. */
export const FilterDropdownPanel = ({ choices, openMenu, onSelect, onClose }: FilterDropdownPanelProps) => (
  <View style={[StyleSheet.absoluteFill, openMenu === undefined && styles.untouchable]}>
    <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, changing, openMenu !== undefined && styles.dim]}>
      <Pressable style={StyleSheet.absoluteFill} onPress={onClose} accessibilityLabel="关闭" />
    </Animated.View>
    {menus.map(({ label, options }, i) => (
      <Animated.View
        key={label}
        style={[styles.panel, changing, i === openMenu && { height: ROW * Math.min(options.length, 8) }]}
      >
        <ScrollView bounces={false}>
          {i === openMenu &&
            options.map((option) => {
              // Options are compared by id and not by identity, so an equal copy still counts as
              // chosen. The ids must be unique within a menu, as they are the keys too.
              const isChosen = option.id === choices[i].id;
              return (
                <TouchableOpacity
                  key={option.id}
                  style={[styles.option, isChosen && styles.chosen]}
                  onPress={() => onSelect(option)}
                  accessibilityRole="radio"
                  accessibilityState={{ checked: isChosen }}
                >
                  <Text numberOfLines={1} style={isChosen ? styles.chosenText : styles.optionText}>
                    {option.title}
                  </Text>
                </TouchableOpacity>
              );
            })}
        </ScrollView>
      </Animated.View>
    ))}
  </View>
);

/**
 * Height of a title and of an option, from which the open panel gets its own: 5 options make 250,
 * while 12 stop at 8 rows, or 400, and the rest is reached by scrolling.
 */
const ROW = 50;
/**
 * Shared by the backdrop and the panels, so the dimming and the change of height run for the same
 * 250 ms.
 */
const changing = { transitionProperty: 'all', transitionDuration: 250 } as const;

const styles = StyleSheet.create({
  title: { height: ROW, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 8 },
  // Both menus and the check box have to fit a small phone.
  label: { fontSize: 14 },
  untouchable: { pointerEvents: 'none' },
  backdrop: { opacity: 0, backgroundColor: 'rgba(0,0,0,0.2)' },
  dim: { opacity: 1 },
  panel: { position: 'absolute', top: 0, left: 0, right: 0, height: 0, overflow: 'hidden' },
  option: { height: ROW, alignItems: 'center', justifyContent: 'center', backgroundColor: whiteColor },
  chosen: { backgroundColor: '#E7F3FB' },
  optionText: { color: normalColor },
  chosenText: { color: '#108EE9' },
});
