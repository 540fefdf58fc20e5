import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '../text/Text';
import { DashedDivider } from './Dividers';
import { Row } from './Row';

interface LabelValueRowProps {
  item?: { label?: ReactNode; value?: ReactNode };
  /** The dashed line below. */
  isShowLine?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  labelTextStyle?: StyleProp<TextStyle>;
  valueTextStyle?: StyleProp<TextStyle>;
}

export const LabelValueRow = ({
  item,
  isShowLine = true,
  containerStyle,
  labelTextStyle,
  valueTextStyle,
}: LabelValueRowProps) => (
  <>
    <Row style={[styles.row, containerStyle]}>
      <Text style={[styles.text, labelTextStyle]}>{item?.label}</Text>
      <Text style={[styles.text, styles.value, valueTextStyle]}>{item?.value}</Text>
    </Row>
    {isShowLine && <DashedDivider />}
  </>
);

const styles = StyleSheet.create({
  // A value of several lines makes the row higher.
  row: { minHeight: 48, marginHorizontal: 16, paddingVertical: 15, gap: 12 },
  text: { fontSize: 16, lineHeight: 18, color: '#121212FF' },
  value: { flex: 1, textAlign: 'right' },
});
