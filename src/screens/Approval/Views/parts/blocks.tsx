import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { LabelValueModal } from '~/components/dialogs/LabelValueModal';
import { Divider, SectionGap } from '~/components/layout/Dividers';
import { DataTable, type DataTableProps } from '~/components/table/DataTable';
import { Text } from '~/components/text/Text';
import {
  containerBackgroundColor,
  dividerColor,
  grayTextColor,
  linkColor,
  normalColor,
  primaryColor,
} from '~/theme/colors';
import { ApprovalSectionTitle } from '../shared/ApprovalSectionTitle';
import { type List, listOf, textOf } from './values';

interface InfoRowProps {
  label: string;
  value?: unknown;
  color?: string;
  /** Makes the value a link. */
  onPress?: () => void;
  /** In place of the value. */
  children?: ReactNode;
  hasLine?: boolean;
}

/** A label at the left, its value at the right. */
export function InfoRow({ label, value, color, onPress, children, hasLine = true }: InfoRowProps) {
  const Frame = onPress ? TouchableOpacity : View;
  return (
    <Frame style={[styles.row, hasLine && styles.line]} {...(onPress && { onPress, accessibilityRole: 'link' })}>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.end}>
        {children ?? (
          <Text style={[styles.value, { color: color ?? (onPress ? primaryColor : normalColor) }]}>
            {textOf(value)}
          </Text>
        )}
      </View>
    </Frame>
  );
}

/** A bold title behind a short bar. */
export const Heading = ({ title, large }: { title?: string; large?: boolean }) => (
  <View style={styles.heading}>
    <View style={styles.bar} />
    <Text style={[styles.title, large && styles.large]} accessibilityRole="header">
      {title}
    </Text>
  </View>
);

/** Free text in a frame. */
export const TextBox = ({ text, caption, isTall }: { text: unknown; caption?: string; isTall?: boolean }) => (
  <View style={styles.boxed}>
    {caption ? <Text style={[styles.label, styles.caption]}>{caption}</Text> : null}
    <Text style={[styles.box, isTall && styles.tall]} selectable>
      {textOf(text)}
    </Text>
  </View>
);

export const Band = ({ isApart }: { isApart?: boolean }) => (
  <SectionGap style={[styles.band, isApart && styles.apart]} />
);

/** Keeps what it holds off the page's edges. */
export const Inset = ({ children }: { children: ReactNode }) => <View style={styles.inset}>{children}</View>;

interface LinesProps extends Omit<DataTableProps, 'dataSource'> {
  rows: List<object>;
}

/** The lines of a record. They never move, and their ids may be missing or repeat. */
export const Lines = ({ rows, ...table }: LinesProps) => (
  <DataTable dataSource={listOf(rows)} rowKey={byPosition} borderColor="#DDE1E8" hasSideBorder={false} {...table} />
);

const byPosition = (_: unknown, index: number) => index;

export const TitledLines = ({ title, ...table }: LinesProps & { title: string }) => (
  <>
    <ApprovalSectionTitle title={title} />
    <Lines zebra {...table} />
  </>
);

/** A card over the page, with a round close icon below it. */
export const CardDialog = ({
  children,
  ...dialog
}: {
  visible?: boolean;
  title?: string;
  onClose?: () => void;
  children: ReactNode;
}) => (
  <LabelValueModal {...dialog} style={styles.dialog}>
    <Divider />
    <ScrollView style={styles.scroller}>{children}</ScrollView>
  </LabelValueModal>
);

const line = StyleSheet.hairlineWidth;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginHorizontal: 16, paddingVertical: 12 },
  line: { borderBottomWidth: line, borderBottomColor: dividerColor },
  label: { maxWidth: '50%', fontSize: 15, lineHeight: 21, color: grayTextColor },
  end: { flex: 1, alignItems: 'flex-end' },
  value: { fontSize: 15, lineHeight: 21, textAlign: 'right' },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  bar: { width: 3, height: 16, borderRadius: 2, backgroundColor: linkColor },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold' },
  large: { fontSize: 18 },
  boxed: { paddingHorizontal: 16, paddingVertical: 12 },
  caption: { marginBottom: 8 },
  box: {
    minHeight: 44,
    padding: 10,
    borderWidth: line,
    borderColor: '#D9D9D9',
    borderRadius: 4,
    fontSize: 15,
    lineHeight: 21,
  },
  tall: { minHeight: 93, color: grayTextColor, backgroundColor: '#F7F7F7' },
  band: { height: 10, backgroundColor: containerBackgroundColor },
  apart: { marginTop: 15 },
  inset: { paddingHorizontal: 16 },
  dialog: { width: '90%', overflow: 'hidden', paddingVertical: 8 },
  scroller: { flexGrow: 0 },
});
