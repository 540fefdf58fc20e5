import Lock from 'lucide-react-native/icons/lock';
import { StyleSheet } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { whiteColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { CompareNumberInput, type CompareNumberInputProps } from '../CompareNumberInput';
import type { MaterialCellProps, MaterialCells } from '../columns';
import { DayCell, type InputCellProps, PictureCell, TextareaCell, TextCell, ValueCell } from './cells';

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
