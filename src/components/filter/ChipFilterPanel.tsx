import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { useFollowing } from '../hooks/useFollowing';
import { Text } from '../text/Text';
import { FilterFooter } from './FilterFooter';
import { ALL, Chip, chipRows } from './OptionTags';

export interface ChipGroup<Filter> {
  /** The field of the filter that the group sets. */
  key: keyof Filter & string;
  title: string;
  options: readonly { label: string; value: unknown }[];
  /** Leaves out the first chip, "全部", which sets the field as `empty` has it. */
  noAll?: boolean;
}

interface ChipFilterPanelProps<Filter> {
  groups: readonly ChipGroup<Filter>[];
  /** The filter in force. What is tapped waits in the panel until "确定". */
  value: Filter;
  /** The filter that lets everything pass. */
  empty: Filter;
  onConfirm: (filter: Filter) => void;
  /** Whether "重置" only clears the panel; otherwise it confirms the empty filter at once. */
  resetWaits?: boolean;
  /** For further fields that keep their own values. */
  onReset?: () => void;
  scrollEnabled?: boolean;
  /** Further fields below the chips, such as dates. */
  children?: (pending: Filter, change: (fields: Partial<Filter>) => void) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Groups of chips above "重置" and "确定", for a drop-down or a `SideDrawer`. Its owner closes it. */
export function ChipFilterPanel<Filter extends object>({
  groups,
  value,
  empty,
  onConfirm,
  resetWaits,
  onReset,
  scrollEnabled,
  children,
  style,
}: ChipFilterPanelProps<Filter>) {
  const [pending, setPending] = useFollowing(value);
  const change = (fields: Partial<Filter>) => setPending((before) => ({ ...before, ...fields }));
  const reset = () => {
    setPending(empty);
    onReset?.();
    if (!resetWaits) onConfirm(empty);
  };

  return (
    <View style={[styles.panel, style]}>
      <ScrollView scrollEnabled={scrollEnabled} keyboardShouldPersistTaps="handled">
        {groups.map(({ key, title, options, noAll }) => (
          <View key={`${key} ${title}`} style={styles.group}>
            <Text style={styles.title}>{title}</Text>
            <View style={chipRows}>
              {(noAll ? options : [{ label: ALL, value: empty[key] }, ...options]).map((option, i) => (
                <Chip
                  key={i}
                  title={option.label}
                  isChosen={pending[key] === option.value}
                  style={styles.chip}
                  onPress={() => change({ [key]: option.value } as Partial<Filter>)}
                />
              ))}
            </View>
          </View>
        ))}
        {children?.(pending, change)}
      </ScrollView>
      <FilterFooter onReset={reset} onConfirm={() => onConfirm(pending)} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flexGrow: 1, flexShrink: 1, backgroundColor: whiteColor },
  group: { gap: spaces.edge, padding: spaces.m, paddingBottom: spaces.s },
  title: { fontWeight: 'bold' },
  chip: { minWidth: '29%', maxWidth: '100%' },
});
