import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { TintedTag } from '~/screens/Procurement/shared/TintedTag';
import { containerBackgroundColor, dividerColor, grayTextColor, noteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import type { Fact } from './rules';
import { CANCELLED, OrderStatusMap, SETTLED } from './rules';

export function OrderStatusTag({ status }: { status?: number | null }) {
  const color = status === CANCELLED ? '#999999' : status === SETTLED ? '#2EAE49' : '#F19818';
  return <TintedTag text={OrderStatusMap[String(status)]} color={color} />;
}

/** The grey band above a list of materials. */
export const Band = ({ title }: { title: string }) => (
  <Text style={styles.band} accessibilityRole="header">
    {title}
  </Text>
);

/** Labelled values under a title. */
export const Facts = ({
  title,
  facts = [],
  children,
}: {
  title?: string;
  facts?: readonly Fact[];
  children?: ReactNode;
}) => (
  <View style={styles.facts}>
    {title ? (
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
    ) : null}
    {facts.map(([label, value]) => (
      <Row key={label} style={styles.fact}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.value}>{value}</Text>
      </Row>
    ))}
    {children}
  </View>
);

interface LineRowProps {
  name?: string | null;
  notes: readonly string[];
  /** Under the notes. */
  footer?: ReactNode;
  /** At the right. */
  children?: ReactNode;
}

/** One material of an order. */
export const LineRow = ({ name, notes, footer, children }: LineRowProps) => (
  <Row style={styles.line}>
    <View style={styles.left}>
      <Text style={styles.name}>{name || '-'}</Text>
      {notes.map((note) => (
        <Text key={note} style={styles.note}>
          {note}
        </Text>
      ))}
      {footer}
    </View>
    <View style={styles.right}>{children}</View>
  </Row>
);

const styles = StyleSheet.create({
  band: {
    paddingHorizontal: spaces.m,
    paddingVertical: spaces.s,
    fontSize: fontSizes.note,
    color: grayTextColor,
    backgroundColor: containerBackgroundColor,
  },
  facts: { gap: spaces.s, padding: spaces.m },
  title: { fontSize: 16, fontWeight: 'bold' },
  fact: { alignItems: 'flex-start' },
  label: { fontSize: 14, color: noteColor },
  value: { flex: 1, fontSize: 14 },
  line: {
    alignItems: 'flex-start',
    gap: spaces.edge,
    marginHorizontal: spaces.m,
    paddingVertical: spaces.edge,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: dividerColor,
  },
  left: { flex: 1, gap: spaces.xs },
  right: { alignItems: 'flex-end', gap: spaces.xs },
  name: { fontSize: fontSizes.body, fontWeight: 'bold' },
  note: { fontSize: fontSizes.note, color: noteColor },
});
