import { CompactImageUploader } from '~/components/media/CompactImageUploader';
import { CellInput, type CellInputProps } from '../CellInput';
import { CompareNumberInput } from '../CompareNumberInput';
import type { MaterialCellProps, MaterialCells } from '../columns';
import { TextareaCell } from './cells';
import { DateCell } from './DateCell';

const TextCell = ({
  value,
  onChange,
  editable,
  placeholder,
  keyboardType,
  label,
}: MaterialCellProps & CellInputProps) => (
  <CellInput
    value={value}
    onChange={onChange}
    editable={editable}
    placeholder={placeholder}
    keyboardType={keyboardType}
    accessibilityLabel={label}
  />
);

const PictureCell = ({ value, onChange, editable, imageSize }: MaterialCellProps & { imageSize?: number }) => (
  <CompactImageUploader value={value} onChange={onChange} preview={!editable} imageSize={imageSize} />
);

/** The cells of `MaterialSelectForm`, by the type of their column. */
export const MaterialCellRegistry: MaterialCells = {
  default: TextCell,
  numberInput: CompareNumberInput,
  selectDate: DateCell,
  imagePicker: PictureCell,
  textarea: TextareaCell,
};
