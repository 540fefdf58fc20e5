import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { TouchableOpacity } from 'react-native';
import { dangerColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

/** The red mark after an input, which tells what is wrong with it. */
export const AlertMark = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity
    style={{ marginLeft: spaces.xs }}
    onPress={() => onPress()}
    hitSlop={14}
    accessibilityRole="button"
    accessibilityLabel="说明"
  >
    <CircleAlert size={16} color={dangerColor} />
  </TouchableOpacity>
);
