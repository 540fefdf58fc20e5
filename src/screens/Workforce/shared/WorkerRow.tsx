import Star from 'lucide-react-native/icons/star';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { CheckBox } from '~/components/controls/CheckBox';
import { Row } from '~/components/layout/Row';
import { Avatar } from '~/components/media/Avatar';
import { HighlightText } from '~/components/text/HighlightText';
import { STARRED, type WorkerRecord } from '~/services/Workforce/worker';
import { dividerColor, warningColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

interface WorkerRowProps<Worker> {
  data: Worker;
  hasChecked?: boolean;
  checked?: boolean;
  /** Whether a star marks those who have one. */
  hasTag?: boolean;
  searchValue?: string;
  last?: boolean;
  onPress?: (worker: Worker) => void;
}

/** One worker in a list. */
export const WorkerRow = <Worker extends WorkerRecord>({
  data,
  hasChecked = false,
  checked,
  hasTag = true,
  searchValue,
  last,
  onPress,
}: WorkerRowProps<Worker>) => (
  <TouchableOpacity
    style={styles.row}
    onPress={() => onPress?.(data)}
    activeOpacity={0.7}
    accessibilityRole={hasChecked ? 'checkbox' : 'button'}
    accessibilityState={hasChecked ? { checked } : undefined}
    accessibilityLabel={data.name ?? undefined}
  >
    {hasChecked && <CheckBox checked={checked} style={styles.box} />}
    <Avatar small isAvatar src={data.headPhoto} />
    <Row style={[styles.text, last && styles.last]}>
      <HighlightText name={data.name || '-'} search={searchValue} numberOfLines={1} style={styles.name} />
      {hasTag && data.type === STARRED && <StarMark />}
    </Row>
  </TouchableOpacity>
);

export const StarMark = () => <Star size={16} color={warningColor} fill={warningColor} accessibilityLabel="星标" />;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: spaces.m, backgroundColor: whiteColor },
  box: { marginRight: spaces.edge },
  text: {
    flex: 1,
    alignItems: 'center',
    height: 60,
    marginLeft: spaces.edge,
    paddingRight: 48,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  last: { borderBottomWidth: 0 },
  name: { flexShrink: 1, marginRight: spaces.s, fontSize: 16 },
});
