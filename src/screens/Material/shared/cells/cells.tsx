import { StyleSheet } from 'react-native';
import ImagePickerField from '~/components/form/fields/ImagePickerField';
import { Text } from '~/components/text/Text';
import { clearNoNumDot } from '~/utils/amounts';
import { formatDate } from '~/utils/date';
import { formatNumber } from '~/utils/number';
import { CellInput, type CellInputProps } from '../CellInput';
import type { MaterialCellProps } from '../columns';
import { DateCell } from './DateCell';

export type InputCellProps = MaterialCellProps & Pick<CellInputProps, 'keyboardType' | 'placeholder' | 'maxLength'>;

export const TextCell = ({ value, onChange, editable, required, keyboardType, label }: InputCellProps) => (
  <CellInput
    value={value}
    onChange={(text) => onChange(keyboardType === 'numeric' ? clearNoNumDot(text) : text)}
    editable={editable}
    keyboardType={keyboardType}
    multiline={keyboardType !== 'numeric'}
    placeholder={required ? '请输入' : undefined}
    accessibilityLabel={label}
  />
);

export const TextareaCell = ({
  value,
  onChange,
  editable,
  placeholder = '请输入',
  maxNum,
  label,
}: InputCellProps & { maxNum?: number }) => (
  <CellInput
    multiline
    value={value}
    onChange={onChange}
    editable={editable}
    placeholder={placeholder}
    maxLength={maxNum}
    accessibilityLabel={label}
  />
);

type DetailSetting = MaterialCellProps & { isDetail?: boolean };

export const DayCell = ({ value, isDetail, required, ...cell }: DetailSetting) =>
  isDetail ? (
    <Text style={styles.text}>{String(formatDate(value, 'YYYY/MM/DD') || '/')}</Text>
  ) : (
    <DateCell {...cell} value={value} placeholder={required ? '请选择' : ''} />
  );

export const PictureCell = ({
  value,
  onChange,
  editable,
  isDetail,
  imageMaxNum,
}: DetailSetting & { imageMaxNum?: number }) => (
  <ImagePickerField
    value={value}
    onChange={onChange}
    preview={isDetail || !editable}
    imageMaxNum={imageMaxNum}
    imageSize={pictureSize}
  />
);

const pictureSize = { width: 32, height: 32 };

/** What is only read, or what its column says while there is nothing. */
export const ValueCell = ({
  value,
  placeholder,
  format,
}: Pick<InputCellProps, 'value' | 'placeholder'> & { format?: string }) => (
  <CellInput value={format ? formatNumber(value, format) : value} placeholder={placeholder} editable={false} />
);

const styles = StyleSheet.create({
  text: { fontSize: 14 },
});
