import Frown from 'lucide-react-native/icons/frown';
import Meh from 'lucide-react-native/icons/meh';
import Smile from 'lucide-react-native/icons/smile';
import { StyleSheet } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { noteColor, successColor, warningColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

const looks: { [status: number]: { Icon: typeof Smile; color: string; text: string } } = {
  1: { Icon: Smile, color: successColor, text: '很好' },
  2: { Icon: Meh, color: warningColor, text: '一般' },
};
const poor = { Icon: Frown, color: noteColor, text: '较差' };

/** How the work of a day went. */
export function EvaluationTag({ status }: { status?: number | null }) {
  const { Icon, color, text } = looks[status ?? 0] ?? poor;
  return (
    <Row style={styles.tag}>
      <Icon size={18} color={color} />
      <Text gray>{text}</Text>
    </Row>
  );
}

const styles = StyleSheet.create({ tag: { alignItems: 'center', gap: spaces.xs } });
