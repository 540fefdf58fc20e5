import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ApprovalSectionHeader } from '~/screens/Approval/Views/shared/ApprovalSectionHeader';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

interface SectionProps {
  title?: string;
  /** The content keeps off the edges by itself. */
  isFlush?: boolean;
  children: ReactNode;
}

export const Section = ({ title, isFlush, children }: SectionProps) => (
  <View style={styles.section}>
    {title ? <ApprovalSectionHeader title={title} /> : null}
    <View style={isFlush ? styles.flush : styles.body}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  section: { marginTop: spaces.s, backgroundColor: whiteColor },
  flush: { paddingBottom: spaces.s },
  body: { paddingHorizontal: spaces.m, paddingBottom: spaces.m },
});
