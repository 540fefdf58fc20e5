import {
  type ImageSourcePropType,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native';
import { primaryColor } from '~/theme/colors';
import { FieldHint } from './FieldHint';
import { LabelledRow, type RowProps } from './LabelledRow';

export interface FieldRowProps extends RowProps {
  /** Explains the field at a mark after its label. */
  popoverHintText?: string;
  hintImage?: ImageSourcePropType;
  isPrimaryValue?: boolean;
  valueStyle?: StyleProp<TextStyle>;
  onViewLayout?: (layout: LayoutChangeEvent['nativeEvent']['layout']) => void;
}

/** The row of the form fields: a label and a value, or the field's own control as children. */
export const FieldRow = ({ popoverHintText, hintImage, isPrimaryValue, onViewLayout, ...row }: FieldRowProps) => (
  <LabelledRow
    {...row}
    space={16}
    labelAlign="center"
    afterLabel={popoverHintText ? <FieldHint text={popoverHintText} image={hintImage} /> : null}
    valueStyle={[isPrimaryValue && styles.primary, row.valueStyle]}
    isInfoRed={row.showHint}
    onLayout={onViewLayout && ((event) => onViewLayout(event.nativeEvent.layout))}
  />
);

const styles = StyleSheet.create({ primary: { color: primaryColor } });
