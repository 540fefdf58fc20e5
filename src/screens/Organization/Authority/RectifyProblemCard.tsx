import { StyleSheet, TouchableOpacity, useWindowDimensions } from 'react-native';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { RectifyStatusTag } from '~/screens/Safety/shared/RectifyStatusTag';
import type { OverdueRectification } from '~/services/Organization/authority';
import { dividerColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { Toast } from '~/utils/feedback';

interface RectifyProblemCardProps {
  data: OverdueRectification;
  /** Absent until the service has told. */
  mayOpen?: boolean;
}

/** An overdue rectification order; three fit side by side. */
export function RectifyProblemCard({ data, mayOpen }: RectifyProblemCardProps) {
  const { width } = useWindowDimensions();
  const open = () => {
    if (mayOpen) navigate('RectifyDetails', { id: data.id });
    else Toast.show(mayOpen === false ? '无整改单权限' : '正在确认整改单权限，请稍后再试');
  };
  return (
    <TouchableOpacity style={[styles.card, { width: (width - 40) / 3 }]} onPress={open} accessibilityRole="button">
      <RectifyStatusTag labelText={data.statusText} status={data.status} style={styles.tag} />
      <Text numberOfLines={1} style={styles.text}>
        检查人:{data.proposerName}
      </Text>
      <Text numberOfLines={1} style={styles.text}>
        整改日期:{String(formatDate(data.expiryDate, 'MM.DD') ?? '')}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    height: 86,
    justifyContent: 'flex-end',
    gap: spaces.xs,
    padding: spaces.s,
    paddingHorizontal: spaces.xs,
    borderWidth: 1,
    borderColor: dividerColor,
    borderRadius: 4,
  },
  tag: { position: 'absolute', top: -1, left: -1 },
  text: { fontSize: fontSizes.small },
});
