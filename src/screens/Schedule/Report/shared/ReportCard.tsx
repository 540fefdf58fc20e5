/*
 * Gives the report's cards their common frame: a white box with a title, an optional element
 * beside it and the content below. ReportLink is the matching text link, which cards put into that
 * header or into their own rows.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

interface ReportCardProps {
  title: string;
  /** At the right of the title. */
  link?: ReactNode;
  children: ReactNode;
}

/**
 * The header spreads its children apart, so a link goes to the right edge, and a title alone stays
 * at the left.
 */
export const ReportCard = ({ title, link, children }: ReportCardProps) => (
  <View style={styles.card}>
    <Row style={styles.header}>
      <Text style={styles.title}>{title}</Text>
      {link}
    </Row>
    {children}
  </View>
);

export const ReportLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity style={styles.link} onPress={onPress} accessibilityRole="link">
    <Text style={styles.linkText}>{text}</Text>
  </TouchableOpacity>
);

/**
 * The smaller top padding makes up for the header, whose minimum height already leaves space
 * around the title. The link has the same minimum height, so its small text is still easy to hit.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 8, padding: spaces.edge, paddingTop: spaces.xs, backgroundColor: whiteColor },
  header: { minHeight: touchSize, alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: fontSizes.title, fontWeight: 'bold' },
  link: { minHeight: touchSize, justifyContent: 'center', paddingLeft: spaces.s },
  linkText: { fontSize: fontSizes.note, color: primaryColor },
});
