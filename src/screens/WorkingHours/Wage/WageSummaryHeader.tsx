import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { FormatNumber } from '~/components/text/FormatNumber';
import { Text } from '~/components/text/Text';
import { grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { DINProBoldFont, fontSizes, spaces } from '~/theme/sizes';

interface WageSummaryHeaderProps {
  amount?: number | string | null;
  label: string;
  /** At the right of the amount. */
  title?: ReactNode;
  rightTitle?: string | null;
  rightNote?: string | null;
}

/** How much was paid, and to whom. */
export const WageSummaryHeader = ({ amount, label, title, rightTitle, rightNote }: WageSummaryHeaderProps) => (
  <View style={styles.header}>
    <Row style={styles.line}>
      <FormatNumber value={amount} noneText="-" style={styles.amount} />
      {title}
      {rightTitle ? (
        <Text numberOfLines={1} style={styles.title}>
          {rightTitle}
        </Text>
      ) : null}
    </Row>
    <Row style={styles.line}>
      <Text style={styles.note}>{label}</Text>
      <Text style={styles.note}>{rightNote}</Text>
    </Row>
  </View>
);

const styles = StyleSheet.create({
  header: { gap: spaces.xs, marginBottom: spaces.edge, padding: spaces.m, backgroundColor: whiteColor },
  line: { alignItems: 'center', justifyContent: 'space-between' },
  amount: { fontFamily: DINProBoldFont, fontSize: 28, lineHeight: 36, color: primaryColor },
  title: { flexShrink: 1, marginLeft: spaces.edge, fontWeight: 'bold' },
  note: { fontSize: fontSizes.note, fontWeight: 'bold', color: grayTextColor },
});
