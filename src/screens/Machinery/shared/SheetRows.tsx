import ChevronDown from 'lucide-react-native/icons/chevron-down';
import CircleX from 'lucide-react-native/icons/circle-x';
import type { ReactNode } from 'react';
import type { KeyboardTypeOptions, StyleProp, TextStyle } from 'react-native';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { FieldHint } from '~/components/form/FieldHint';
import { Text } from '~/components/text/Text';
import type { DaySheet, Figure } from '~/services/Machinery/machinery';
import { dangerColor, grayColor, grayTextColor, normalColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { clearNoNumDot } from '~/utils/amounts';
import { rowStyles } from './rowStyles';
import { isGiven } from './sheetRules';

export interface LineProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  isEdit?: boolean;
  required?: boolean;
  hiddenBottowLine?: boolean;
  leftWidth?: number;
  /** Puts the content under the title. */
  vertical?: boolean;
}

const SheetTitle = ({ title = '备注', titleStyle, isEdit, required, leftWidth }: LineProps) => (
  <Text style={[styles.title, isEdit && styles.dark, { minWidth: leftWidth }, titleStyle]}>
    {title}
    {isEdit && required ? <Text style={styles.red}>*</Text> : null}
  </Text>
);

/** One ruled line of a paper register. */
export const SheetLine = ({ children, ...line }: LineProps & { children?: ReactNode }) => (
  <View style={[styles.line, line.vertical ? styles.stacked : styles.inline, !line.hiddenBottowLine && styles.ruled]}>
    <SheetTitle {...line} />
    {children}
  </View>
);

interface SelectRowProps extends LineProps {
  showData?: string | null;
  numberOfLines?: number;
  /** Without it the row can't be tapped yet. */
  onSelect?: () => void;
  spaceBetween?: boolean;
  showSelect?: boolean;
  emptyMark?: string;
  /** Stands at the right end. */
  children?: ReactNode;
}

export function SheetSelectRow({
  showData,
  numberOfLines = 1,
  onSelect,
  spaceBetween,
  showSelect = true,
  required = true,
  emptyMark = '---',
  children,
  ...line
}: SelectRowProps) {
  return (
    <SheetLine {...line} required={required}>
      {line.isEdit ? (
        <TouchableOpacity
          style={[rowStyles.select, spaceBetween && rowStyles.atEnd, !onSelect && styles.faded]}
          disabled={!onSelect}
          onPress={() => {
            onSelect?.();
          }}
          accessibilityRole="button"
          accessibilityLabel={line.title}
        >
          <Text
            style={[rowStyles.choice, !showData && styles.link]}
            numberOfLines={numberOfLines && Math.max(numberOfLines, showData?.split('\n').length ?? 1)}
            ellipsizeMode="middle"
          >
            {showData || '请选择 '}
          </Text>
          {(showSelect || !showData) && <ChevronDown size={16} color={primaryColor} />}
        </TouchableOpacity>
      ) : (
        <Text style={[rowStyles.value, spaceBetween && rowStyles.right]} numberOfLines={numberOfLines}>
          {showData || emptyMark}
        </Text>
      )}
      {children}
    </SheetLine>
  );
}

/** Takes back what was picked by mistake. */
export const ClearButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <TouchableOpacity
    style={styles.clear}
    onPress={onPress}
    accessibilityRole="button"
    accessibilityLabel={`清除${title}`}
  >
    <CircleX size={18} color={grayColor} />
  </TouchableOpacity>
);

export interface SheetValue {
  title?: string;
  required?: boolean;
  showData?: Figure;
  unit?: string;
  /** Explains the title. */
  info?: string;
  /** A result that follows from other rows is not. */
  editable?: boolean;
  placeholder?: string;
  /** With "numeric" it takes a figure, and keeps nothing else of what is typed. */
  keyboardType?: KeyboardTypeOptions;
  maxLength?: number;
  onChange?: (text: string) => void;
  onBlur?: () => void;
}

interface InputRowProps extends LineProps, SheetValue {
  spaceBetween?: boolean;
  emptyMark?: string;
}

export function SheetInputRow({
  showData,
  unit,
  info,
  editable = true,
  placeholder = '请输入',
  keyboardType,
  maxLength,
  onChange,
  onBlur,
  spaceBetween,
  emptyMark = '--',
  ...line
}: InputRowProps) {
  // Beside a title and its hint there is little room, and a figure must not break.
  const isTight = Boolean(info) && String(showData ?? '').length > 7;
  const look = [line.vertical ? rowStyles.block : rowStyles.value, spaceBetween && rowStyles.right];
  return (
    <SheetLine {...line}>
      {info ? <FieldHint text={info} /> : null}
      {line.isEdit && editable ? (
        <>
          <AppTextInput
            style={[look, rowStyles.input]}
            value={String(showData ?? '')}
            multiline={line.vertical}
            returnKeyType="done"
            accessibilityLabel={line.title ?? '备注'}
            onChangeText={(text) => onChange?.(keyboardType === 'numeric' ? clearNoNumDot(text) : text)}
            {...{ placeholder, keyboardType, maxLength, onBlur }}
          />
          {unit ? <Text style={rowStyles.note}>{unit}</Text> : null}
        </>
      ) : (
        <Text style={[look, isTight && styles.tight]}>
          {isGiven(showData) ? `${showData}${unit ?? ''}` : emptyMark}
        </Text>
      )}
    </SheetLine>
  );
}

export const SheetDualInputRow = ({
  isEdit,
  left,
  right,
}: {
  isEdit?: boolean;
  left: SheetValue;
  right: SheetValue;
}) => (
  <View style={[styles.halves, styles.ruled]}>
    <View style={[styles.half, styles.divided]}>
      <SheetInputRow {...left} isEdit={isEdit} hiddenBottowLine spaceBetween />
    </View>
    <View style={styles.half}>
      <SheetInputRow {...right} isEdit={isEdit} hiddenBottowLine spaceBetween emptyMark={`--${right.unit ?? ''}`} />
    </View>
  </View>
);

export const SheetRegistrantRow = ({ creatorName }: Pick<DaySheet, 'creatorName'>) => (
  <SheetInputRow title="登记人" showData={creatorName} />
);

/** The frame around the rows; the last row's rule closes it. */
export const SheetGrid = ({ children }: { children: ReactNode }) => <View style={styles.grid}>{children}</View>;

const styles = StyleSheet.create({
  grid: { borderWidth: 1, borderBottomWidth: 0, borderColor: grayTextColor },
  line: { minHeight: touchSize, paddingHorizontal: spaces.s, gap: spaces.xs },
  inline: { flexDirection: 'row', alignItems: 'center' },
  stacked: { paddingVertical: spaces.edge },
  ruled: { borderBottomWidth: 1, borderColor: grayTextColor },
  halves: { flexDirection: 'row' },
  half: { flex: 1, justifyContent: 'center' },
  tight: { fontSize: fontSizes.small },
  divided: { borderRightWidth: 1, borderColor: grayTextColor },
  title: { marginRight: spaces.xs, fontSize: fontSizes.body, color: grayTextColor },
  dark: { color: normalColor },
  red: { color: dangerColor },
  link: { color: primaryColor },
  faded: { opacity: 0.4 },
  clear: { minWidth: 36, minHeight: touchSize, alignItems: 'center', justifyContent: 'center' },
});
