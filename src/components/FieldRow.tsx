import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import { primaryColor } from '../theme/colors';
import { LabelledRow, type RowProps } from './LabelledRow';

export interface FieldRowProps extends RowProps {
  isPrimaryValue?: boolean;
  onViewLayout?: (layout: LayoutChangeEvent['nativeEvent']['layout']) => void;
}

/** The row of the form fields: a label and a value, or the field's own control as children. */
export const FieldRow = ({ isPrimaryValue, onViewLayout, ...row }: FieldRowProps) => (
  <LabelledRow
    {...row}
    space={16}
    labelAlign="center"
    valueStyle={isPrimaryValue && styles.primary}
    isInfoRed={row.showHint}
    onLayout={onViewLayout && ((event) => onViewLayout(event.nativeEvent.layout))}
  />
);

const styles = StyleSheet.create({ primary: { color: primaryColor } });
