import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { DropdownTabItem } from '~/components/filter/DropdownTabItem';
import { Chip, chipRows } from '~/components/filter/OptionTags';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { dividerColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';

/** A panel of filters that covers the list it lies in. */
export const DropPanel = ({
  onDismiss,
  dim = '#0000008c',
  children,
}: {
  onDismiss: () => void;
  dim?: string;
  children: ReactNode;
}) => (
  <View style={styles.layer}>
    <Pressable
      style={[StyleSheet.absoluteFill, { backgroundColor: dim }]}
      onPress={onDismiss}
      accessibilityLabel="关闭筛选"
    />
    <Animated.View style={[styles.panel, dropping]}>{children}</Animated.View>
  </View>
);

interface ChipsProps<Id> {
  title?: string;
  options: readonly { id: Id; title: string }[];
  chosen: readonly Id[];
  multi?: boolean;
  onPress: (id: Id) => void;
}

export const Chips = <Id extends string | number>({ title, options, chosen, multi, onPress }: ChipsProps<Id>) => (
  <View style={styles.group}>
    {title ? <Text style={styles.title}>{title}</Text> : null}
    <View style={[chipRows, styles.chips]}>
      {options.map((option) => (
        <Chip
          key={option.id}
          title={option.title}
          isChosen={chosen.includes(option.id)}
          multi={multi}
          hasTick={multi}
          style={styles.chip}
          onPress={() => onPress(option.id)}
        />
      ))}
    </View>
  </View>
);

interface PanelTabsProps {
  labels: readonly string[];
  open?: number;
  /** Gets nothing when the tab of the open panel is tapped. */
  onChange: (open?: number) => void;
}

export const PanelTabs = ({ labels, open, onChange }: PanelTabsProps) => (
  <Row style={styles.tabs}>
    {labels.map((label, index) => (
      <DropdownTabItem
        key={label}
        index={index}
        label={label}
        selected={open === index}
        onSelect={() => onChange(open === index ? undefined : index)}
        selectStyle={styles.open}
        unSelectStyle={styles.closed}
        style={styles.tab}
      />
    ))}
  </Row>
);

const dropping = { animationName: { from: { transform: [{ translateY: -220 }] } }, animationDuration: 250 } as const;

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 10, overflow: 'hidden' },
  panel: { overflow: 'hidden', borderBottomLeftRadius: 10, borderBottomRightRadius: 10, backgroundColor: whiteColor },
  group: { gap: 12, paddingHorizontal: 12, paddingVertical: 12 },
  title: { fontSize: 15, fontWeight: 'bold' },
  chips: { columnGap: 8 },
  chip: { minWidth: 78 },
  tabs: { borderBottomWidth: 1, borderColor: dividerColor, backgroundColor: whiteColor },
  tab: { flex: 1, height: touchSize },
  open: { color: primaryColor },
  closed: { color: grayTextColor },
});
