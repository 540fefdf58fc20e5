import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldRow, type FieldRowProps } from '~/components/form/FieldRow';
import { dangerColor, dividerColor, grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** The look of every row of a request. */
export const cell = { isTable: true, noBorder: false };

/** A value that is only read. */
export const TextRow = ({ label, value }: Pick<FieldRowProps, 'label' | 'value'>) => (
  <FieldRow {...cell} label={label} value={value === '' ? undefined : value} placeholder="-" />
);

/** A row without a line of its own, with what is noted at its right end. */
export const NotedRow = ({ children, notes }: { children: ReactNode; notes?: ReactNode }) => (
  <View style={styles.line}>
    {children}
    {notes ? <View style={styles.notes}>{notes}</View> : null}
  </View>
);

const styles = StyleSheet.create({
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: dividerColor },
  block: { paddingHorizontal: spaces.edge },
  notes: { alignItems: 'flex-end', gap: 2, marginTop: -spaces.s, paddingHorizontal: spaces.edge, paddingBottom: 10 },
  note: { fontSize: fontSizes.note, color: grayTextColor, textAlign: 'right' },
  warning: { color: dangerColor },
});

export const noteStyle = styles.note;
export const warningStyle = [styles.note, styles.warning];

/** Around a field that draws more than its row. */
export const blockStyle = [styles.line, styles.block];
