import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PopoverMenu, type PopoverValue } from '~/components/dialogs/PopoverMenu';

interface InfoPopoverProps {
  actions: readonly { label: string; value?: PopoverValue; onSelect?: () => void }[];
  placement?: 'top' | 'bottom';
  /** What opens it when tapped. */
  children: ReactNode;
}

/** Explains a figure by what it is made of: labels at the left, values at the right. */
export const InfoPopover = ({ actions, placement = 'bottom', children }: InfoPopoverProps) => (
  <PopoverMenu black wrap placement={placement} actions={actions} contentStyle={styles.row}>
    {children}
  </PopoverMenu>
);

const styles = StyleSheet.create({ row: { justifyContent: 'space-between', paddingVertical: 12 } });
