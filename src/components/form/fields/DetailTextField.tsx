import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { normalColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { Text } from '../../text/Text';
import { FieldRow, type FieldRowProps } from '../FieldRow';

/** Of a row with one line. */
const rowHeight = 52;

/** A text that is only read: at the right while it fits one line, from the left when it takes more. */
export default memo(function DetailTextField({ value, extraStyle, labelStyle, ...row }: FieldRowProps) {
  const [height, setHeight] = useState(0);
  const isLong = height > rowHeight;
  return (
    <FieldRow
      leftStyle={styles.label}
      isLeft={isLong}
      onViewLayout={(layout) => setHeight(layout.height)}
      extraStyle={[styles.row, extraStyle]}
      labelStyle={[styles.line, labelStyle]}
      {...row}
    >
      <Text style={[styles.text, styles.line, isLong && styles.long]}>{value ?? '-'}</Text>
    </FieldRow>
  );
});

const styles = StyleSheet.create({
  // With a border, one line still is no higher than `rowHeight`.
  row: { paddingVertical: 14 },
  line: { lineHeight: 23 },
  label: { alignItems: 'flex-start' },
  text: { flexShrink: 1, fontSize: fontSizes.title, color: normalColor, textAlign: 'right' },
  long: { textAlign: 'left' },
});
