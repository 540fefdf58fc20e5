import Lock from 'lucide-react-native/icons/lock';
import { StyleSheet } from 'react-native';
import ImagePickerField from '~/components/form/fields/ImagePickerField';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { whiteColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { clearNoNumDot } from '~/utils/amounts';
import { formatDate } from '~/utils/date';
import { formatNumber } from '~/utils/number';
import { CellInput, type CellInputProps } from './CellInput';
import { CompareNumberInput, type CompareNumberInputProps } from './CompareNumberInput';
import { DateCell } from './cells/DateCell';
import type { MaterialCellProps, MaterialCells } from './columns';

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

/** The price of a supplier that is chosen already can't be changed. */
const LockCell = ({ isLock, ...cell }: InputCellProps & { isLock?: boolean }) =>
  isLock && String(cell.data.isAppoint) === '1' ? (
    <Row style={styles.locked}>
      <Lock size={14} color={whiteColor} accessibilityLabel="已锁定" />
      <Text style={styles.lockedText}>{cell.value}</Text>
    </Row>
  ) : (
    <TextCell {...cell} required />
  );

const PlainNumberCell = ({ compareShowHint: _, ...cell }: MaterialCellProps & CompareNumberInputProps) => (
  <CompareNumberInput {...cell} />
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

/** The cells of `MaterialTableForm`. */
export const formCells: MaterialCells = {
  default: ValueCell,
  singleInput: TextCell,
  singleLockInput: LockCell,
  numberInput: CompareNumberInput,
  numberInputType: PlainNumberCell,
  textarea: TextareaCell,
  selectDate: DayCell,
  imagePicker: PictureCell,
};

/** Those of a table that is only read. */
export const detailCells: MaterialCells = { default: ValueCell, imagePicker: PictureCell };

const styles = StyleSheet.create({
  text: { fontSize: 14 },
  // Fills the cell.
  locked: {
    flex: 1,
    minHeight: touchSize,
    marginVertical: -10,
    marginHorizontal: -5,
    paddingHorizontal: 5,
    gap: 4,
    alignItems: 'center',
    backgroundColor: '#8C919C',
  },
  lockedText: { flexShrink: 1, fontSize: 14, color: whiteColor },
});
