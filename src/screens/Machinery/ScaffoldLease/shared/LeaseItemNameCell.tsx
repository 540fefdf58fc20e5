import { type StyleProp, View, type ViewStyle } from 'react-native';
import { EditableMaterialNameCell } from '~/screens/Material/shared/EditableMaterialNameCell';
import type { MaterialRow } from '~/services/Material/material';

interface LeaseItemNameCellProps {
  data: MaterialRow;
  onPress?: () => void;
  /** Shows a mark that takes the row away. */
  onClose?: () => void;
  isSpecification?: boolean;
  materialPlaceholder?: string;
  style?: StyleProp<ViewStyle>;
}

/** Which leased item a row is about, short enough for rows of a fixed height. */
export const LeaseItemNameCell = ({
  materialPlaceholder = '请选择',
  onClose,
  style,
  ...cell
}: LeaseItemNameCellProps) => (
  <View style={style}>
    <EditableMaterialNameCell {...cell} isShort hasTag={false} placeholder={materialPlaceholder} onDelete={onClose} />
  </View>
);
