import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode, Ref } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { dangerColor, dividerColor, grayColor, grayTextColor, normalColor, placeholderTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Text } from '../text/Text';

export interface RowProps {
  ref?: Ref<View>;
  label?: ReactNode;
  labelStyle?: StyleProp<TextStyle>;
  /** The box around label, star and picture. */
  leftStyle?: StyleProp<ViewStyle>;
  required?: boolean;
  /** Label and value side by side; false puts the value under the label. */
  inline?: boolean;
  /** The field's own control in place of the value text. */
  children?: ReactNode;
  hasArrow?: boolean;
  noBorder?: boolean;
  /** With a border, also a line above the row. */
  isFirst?: boolean;
  /** Keeps the row off both edges; on by itself for rows with a border. */
  isSpace?: boolean;
  isPadding?: boolean;
  /** The look of a table cell. */
  isTable?: boolean;
  extraStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  value?: ReactNode;
  placeholder?: string;
  errors?: string | readonly string[];
  /** Marks a value that is missing in red. */
  showHint?: boolean;
  /** A note under the row. */
  info?: ReactNode;
  image?: ImageSourcePropType;
  /** Grey, for records that are only read. */
  isDetail?: boolean;
  /** The value follows its label at the start of the line. */
  isLeft?: boolean;
}

interface LookProps {
  /** Above and below a row with a label. */
  space: number;
  labelAlign?: 'center' | 'flex-end';
  afterLabel?: ReactNode;
  valueStyle?: StyleProp<TextStyle>;
  isInfoRed?: boolean;
  /** Dims the row while it is pressed. */
  hasFeedback?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** What the rows of forms and details are drawn with: use `FieldRow` or `FormRow`. */
export function LabelledRow(props: RowProps & LookProps) {
  const { ref, label, noBorder = true, isSpace = !noBorder, isFirst, isPadding, isTable, extraStyle, onPress } = props;
  const frame = [
    isSpace && styles.spaced,
    !noBorder && styles.bottomLine,
    !noBorder && isFirst && styles.topLine,
    label ? [{ paddingVertical: props.space }, isPadding && styles.padded] : undefined,
    isTable && styles.cell,
    extraStyle,
  ];
  const content = label ? <Labelled {...props} /> : <Unlabelled {...props} />;
  const onLayout = label ? props.onLayout : undefined;
  if (!onPress) {
    return (
      <View ref={ref} style={frame} onLayout={onLayout}>
        {content}
      </View>
    );
  }
  return (
    <TouchableOpacity
      ref={ref}
      style={frame}
      activeOpacity={props.hasFeedback ? undefined : 1}
      onPress={() => onPress()}
      onLayout={onLayout}
      accessibilityRole="button"
    >
      {content}
    </TouchableOpacity>
  );
}

function Labelled(props: RowProps & LookProps) {
  const { label, required, inline = true, image, isDetail, isLeft, info, children } = props;
  const errors = errorText(props.errors);
  return (
    <>
      <View style={inline ? styles.line : undefined}>
        <View style={[styles.label, { alignItems: props.labelAlign }, inline && styles.inlineLabel, props.leftStyle]}>
          {image ? <Image source={image} style={styles.image} /> : null}
          <Text style={[styles.labelText, isDetail && styles.detail, props.labelStyle]}>{label}</Text>
          {required && !isDetail && <Text style={styles.star}>*</Text>}
          {props.afterLabel}
        </View>
        <View style={[inline ? styles.fill : styles.below, inline && !isLeft && styles.apart, isLeft && styles.left]}>
          <View style={[styles.value, inline && !isLeft && styles.end]}>
            {children ?? <ValueText {...props} />}
            {props.hasArrow && <ChevronRight size={22} color={grayColor} style={styles.arrow} />}
          </View>
          {errors && (children || isPresent(props.value)) ? (
            <Text style={[styles.error, inline && styles.right]}>{errors}</Text>
          ) : null}
        </View>
      </View>
      {info ? <Text style={[styles.info, props.isInfoRed && styles.red]}>{info}</Text> : null}
    </>
  );
}

function Unlabelled(props: RowProps & LookProps) {
  const { children, info } = props;
  const errors = errorText(props.errors);
  return (
    <>
      <View style={styles.value}>
        {children ?? <ValueText {...props} valueStyle={undefined} isLeft={false} />}
        {props.hasArrow && <ChevronRight size={22} color={grayColor} style={styles.arrow} />}
      </View>
      {info ? <Text style={styles.info}>{info}</Text> : null}
      {errors && (children || isPresent(props.value)) ? <Text style={styles.error}>{errors}</Text> : null}
    </>
  );
}

function ValueText({
  value,
  errors,
  placeholder = '请选择',
  showHint,
  isDetail,
  isLeft,
  inline = true,
  valueStyle,
}: RowProps & LookProps) {
  const isAtStart = isLeft || !inline;
  if (isPresent(value)) {
    return (
      <Text style={[styles.valueText, isDetail && styles.detailValue, isAtStart && styles.leftText, valueStyle]}>
        {value}
      </Text>
    );
  }
  const message = errorText(errors);
  return (
    <Text
      style={[styles.valueText, styles.placeholder, isAtStart && styles.leftText, (message || showHint) && styles.red]}
    >
      {message || placeholder}
    </Text>
  );
}

const isPresent = (value: ReactNode) => value !== undefined && value !== null && value !== false;

const errorText = (errors: RowProps['errors']) => (typeof errors === 'string' ? errors : errors?.join(''));

const red = '#FF1616';

const styles = StyleSheet.create({
  spaced: { marginHorizontal: 16 },
  bottomLine: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: dividerColor },
  topLine: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: dividerColor },
  padded: { paddingHorizontal: 16 },
  cell: { marginHorizontal: 0, paddingHorizontal: 12, paddingVertical: 14 },
  line: { flexDirection: 'row' },
  fill: { flex: 1, justifyContent: 'center' },
  below: { marginTop: spaces.s },
  apart: { paddingLeft: spaces.edge },
  left: { paddingLeft: 16 },
  label: { flexDirection: 'row' },
  inlineLabel: { maxWidth: '65%' },
  image: { width: 20, height: 20, marginRight: spaces.s },
  labelText: { flexShrink: 1, fontSize: fontSizes.title, color: normalColor },
  star: { marginLeft: 2, fontSize: fontSizes.title, color: dangerColor },
  detail: { fontSize: 16, color: grayTextColor },
  value: { flexDirection: 'row', alignItems: 'center' },
  end: { justifyContent: 'flex-end' },
  arrow: { flexShrink: 0 },
  valueText: { flexShrink: 1, fontSize: fontSizes.title, color: normalColor, textAlign: 'right' },
  detailValue: { fontSize: 16, color: grayTextColor, textAlign: 'left' },
  leftText: { textAlign: 'left' },
  placeholder: { fontSize: 16, color: placeholderTextColor },
  red: { color: red },
  error: { marginTop: spaces.xs, fontSize: fontSizes.note, color: red },
  right: { textAlign: 'right' },
  info: { marginTop: spaces.xs, fontSize: fontSizes.small, color: grayTextColor },
});
