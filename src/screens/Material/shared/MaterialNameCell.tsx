import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { MaterialRow } from '../../../services/material';
import { EditableMaterialNameCell } from './EditableMaterialNameCell';

interface MaterialNameCellProps {
  data: MaterialRow;
  /** Marks materials beyond the budget. */
  hasTag?: boolean;
  onPress?: () => void;
  /** Shows a mark that takes the row away. */
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Which material a row of a table or card is about. */
export const MaterialNameCell = ({ data, hasTag, onPress, onClose, style }: MaterialNameCellProps) => (
  <View style={style}>
    <EditableMaterialNameCell
      data={String(data.origin) === '2' ? { ...data, addSource: 2 } : data}
      hasTag={hasTag}
      onPress={onPress}
      onDelete={onClose}
    />
  </View>
);
