/*
 * Lets the user pick a material category and, where the category has them, a status. The outer
 * component covers the list and animates the panel, while Choices keeps a draft that reaches the
 * owner only through onConfirm. Because Choices is mounted only while the panel is enabled, every
 * opening starts again from the confirmed value.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { FilterFooter } from '~/components/filter/FilterFooter';
import { Chip, chipRows } from '~/components/filter/OptionTags';
import { Divider, SectionGap } from '~/components/layout/Dividers';
import { whiteColor } from '~/theme/colors';
import { type MaterialCategory, type MaterialStatus, TABS } from '../materialCategories';

export interface MaterialChoice {
  category: MaterialCategory;
  /**
   * Undefined for a category without statuses, and after a reset.
   */
  status?: MaterialStatus;
}

interface MaterialFilterPanelProps {
  /**
   * While false, the cover stays in place but lets touches through to the list; while true, it
   * dims the list and catches them.
   */
  enabled: boolean;
  value: MaterialChoice;
  /**
   * Called by the reset button too, which applies the first category without a status at once
   * instead of just clearing the draft.
   */
  onConfirm: (choice: MaterialChoice) => void;
}

/** Drops down over the list; what is tapped in it waits for "确认". */
export const MaterialFilterPanel = ({ enabled, ...choices }: MaterialFilterPanelProps) => (
  <View style={[StyleSheet.absoluteFill, enabled ? styles.dimmed : styles.untouchable]}>
    <Animated.View style={[styles.panel, growing, enabled && styles.open]}>
      {enabled && <Choices {...choices} />}
    </Animated.View>
  </View>
);

function Choices({ value, onConfirm }: Omit<MaterialFilterPanelProps, 'enabled'>) {
  // The value is read only when mounting, so a later change of it would not reach an open panel.
  const [{ category, status }, setChoice] = useState(value);
  // A new category takes its own first status, since the old one may not exist there. A category
  // without statuses gets undefined, and its second row of chips is not drawn.
  const choose = (chosen: MaterialCategory) => setChoice({ category: chosen, status: chosen.status?.[0] });
  return (
    <>
      <SectionGap />
      <View style={styles.groups}>
        <View style={chipRows}>
          {TABS.map((one) => (
            <Chip
              key={one.label}
              title={one.label}
              isChosen={one.label === category.label}
              onPress={() => choose(one)}
            />
          ))}
        </View>
        {category.status && (
          <>
            <Divider />
            <View style={chipRows}>
              {category.status.map((one) => (
                <Chip
                  key={one.title}
                  title={one.title}
                  isChosen={one.type === status?.type}
                  onPress={() => setChoice({ category, status: one })}
                />
              ))}
            </View>
          </>
        )}
      </View>
      <FilterFooter
        confirmText="确认"
        onReset={() => onConfirm({ category: TABS[0] })}
        onConfirm={() => onConfirm({ category, status })}
      />
    </>
  );
}

/**
 * Animates the change of maxHeight between 0 and 320. As that is only a limit, contents lower than
 * 320 keep their natural height.
 */
const growing = { transitionProperty: 'all', transitionDuration: 250 } as const;

const styles = StyleSheet.create({
  dimmed: { backgroundColor: 'rgba(0,0,0,0.2)' },
  untouchable: { pointerEvents: 'none' },
  panel: {
    maxHeight: 0,
    overflow: 'hidden',
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: whiteColor,
  },
  // Room for chips that wrap on a small phone.
  open: { maxHeight: 320 },
  groups: { gap: 12, padding: 16 },
});
