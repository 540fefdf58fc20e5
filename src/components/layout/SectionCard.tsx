import type { ReactNode } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { whiteColor } from '~/theme/colors';
import { Text } from '../text/Text';

export interface SectionCardProps {
  /** Whether `label` stands above as a title. */
  hasTitle?: boolean;
  label?: string;
  /** The look of a card, set apart from what is above. */
  isItem?: boolean;
  /** The same without the gap above, also where `isItem` is false. */
  isDetail?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
  children?: ReactNode;
}

/** One white section of a page. */
export const SectionCard = ({
  hasTitle,
  label,
  isItem = true,
  isDetail = false,
  onLayout,
  children,
}: SectionCardProps) => (
  <View style={[(isItem || isDetail) && styles.card, isItem && !isDetail && styles.apart]} onLayout={onLayout}>
    {hasTitle && label ? <Text style={styles.title}>{label}</Text> : null}
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, backgroundColor: whiteColor },
  apart: { marginTop: 8 },
  title: { paddingTop: 12, fontSize: 16, fontWeight: 'bold' },
});
