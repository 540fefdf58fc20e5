import { createContext, type RefObject } from 'react';
import type { Animated, ScrollView } from 'react-native';

/** Where a table that scrolls sideways stands. */
export interface TableScroll {
  /** How far the table is scrolled sideways. */
  scrollWidth: Animated.Value;
  /** How far its rows are scrolled. */
  scrollHeight: Animated.Value;
  /** How much higher the rows are than their place; below zero where they leave some of it empty. */
  rowsBeyond: Animated.Value;
  horizontalRef: RefObject<ScrollView | null>;
  /** The flat or sectioned list of the rows. */
  // biome-ignore lint/suspicious/noExplicitAny: the two lists offer different methods
  listRef: RefObject<any>;
}

export const TableScrollContext = createContext<TableScroll | undefined>(undefined);
