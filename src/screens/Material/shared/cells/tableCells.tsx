import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { StockQuantityInput } from '~/components/controls/StockQuantityInput';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { MaterialRow } from '~/services/Material/material';
import { grayTextColor, placeholderTextColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { CompareNum, clearNoNumDot } from '~/utils/amounts';
import type { MaterialCellProps, MaterialCells } from '../columns';
import type { ChosenSubject } from '../pickerParams';
import { ReceiptDetailEntry } from '../ReceiptDetailEntry';
import { type InputCellProps, PictureCell, TextareaCell, TextCell, ValueCell } from './cells';
import { DateCell } from './DateCell';

interface FigureCellProps extends InputCellProps {
  unit?: string;
  /** Whether a quantity beyond what may be applied for is marked. */
  hasLimit?: boolean;
  /** Tells under the input how much may be applied for, was called, or is budgeted for the price. */
  isSurplusCount?: boolean;
  calledCount?: boolean;
  isActualPrice?: boolean;
}

/** A number in a box with its unit, and the figures that it should keep to. */
function FigureCell({
  data,
  value,
  onChange,
  editable,
  placeholder,
  label,
  unit,
  hasLimit = true,
  isSurplusCount,
  calledCount,
  isActualPrice,
}: FigureCellProps) {
  const isMoney = isActualPrice || unit === '元';
  const isOverLimit =
    !isMoney && hasLimit && Number(data.surplusCount) !== 0 && Number(CompareNum(value, data.surplusCount)) > 0;
  const isOtherPrice = isActualPrice && Number(data.actualPrice) !== 0 && CompareNum(value, data.actualPrice);
  const notes = [
    isSurplusCount && !isMoney && ['可申请量:', data.surplusCount],
    calledCount && ['应收量:', data.calledCount],
    isActualPrice && ['预算价:', data.actualPrice],
  ].flatMap((note) => (note && Number(note[1]) ? [note.join('')] : []));
  return (
    <View>
      <StockQuantityInput
        value={value}
        onChange={(text) => onChange(clearNoNumDot(text))}
        editable={editable}
        isRed={isOverLimit || Boolean(isOtherPrice)}
        unit={unit || data.unitName || data.unit}
        showEditIcon={false}
        placeholder={placeholder}
        keyboardType="numeric"
        accessibilityLabel={label}
      />
      {notes.map((note) => (
        <Text key={note} style={styles.note}>
          {note}
        </Text>
      ))}
    </View>
  );
}

const InputCell = (cell: FigureCellProps) =>
  cell.keyboardType === 'numeric' ? <FigureCell {...cell} /> : <TextCell {...cell} />;

const DayCell = (cell: MaterialCellProps) => <DateCell {...cell} placeholder="" format="YY-MM-DD" />;

const PicturesCell = (cell: MaterialCellProps) => <PictureCell {...cell} imageMaxNum={20} />;

const CountDetailCell = ({ data, onChange, editable }: MaterialCellProps) => (
  <ReceiptDetailEntry value={data} onChange={onChange} isDetail={!editable} />
);

/** The cells of tables that are filled in place, by the type of their column. */
export const tableCells: MaterialCells = {
  default: ValueCell,
  singleInput: InputCell,
  textarea: TextareaCell,
  selectDate: DayCell,
  imagePicker: PicturesCell,
  countDetail: CountDetailCell,
};

const PlainCell = ({ value }: MaterialCellProps) => <ValueCell value={value} />;

/** Those of a table that is only read. */
export const tableDetailCells: MaterialCells = {
  default: PlainCell,
  imagePicker: PicturesCell,
  countDetail: CountDetailCell,
};

interface SubjectCellProps {
  data: MaterialRow;
  editable: boolean;
  projectId?: string;
  onChange: (subject: MaterialRow) => void;
}

/** The cost category of a material, in two levels. */
export function SubjectCell({ data, editable, projectId, onChange }: SubjectCellProps) {
  const text = [data.subjectName, data.subjectNextName].filter(Boolean).join('/');
  const choose = () =>
    navigate('SelectSubject', {
      projectId,
      isSingle: true,
      maxDepth: 2,
      pruning: true,
      callBack: ([subject]) => subject && onChange(getSubject(subject)),
    });
  return (
    <TouchableOpacity style={styles.subject} onPress={choose} disabled={!editable} accessibilityRole="button">
      <Text style={[styles.text, !text && styles.placeholder]}>{text || (editable ? '请选择' : '')}</Text>
    </TouchableOpacity>
  );
}

/** A category as rows hold it; one of the first level has none below it. */
export const getSubject = (subject: ChosenSubject): MaterialRow => {
  const { parentItem: parent = subject } = subject;
  const next = parent === subject ? undefined : subject;
  return {
    subjectId: parent.id,
    subjectName: parent.name,
    subjectNextId: next?.id,
    subjectNextName: next?.name,
  };
};

const styles = StyleSheet.create({
  note: { marginTop: 2, fontSize: 11, color: grayTextColor },
  subject: { minHeight: touchSize, marginVertical: -10, justifyContent: 'center' },
  text: { fontSize: 14 },
  placeholder: { color: placeholderTextColor },
});
