import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { useRunning } from '~/components/hooks/useRunning';
import { Divider, SectionGap, Spacer } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { INVITATION_PASSED, INVITATION_REJECTED, type PendingMember } from '~/services/Organization/projectAdmin';
import { dangerColor, grayTextColor, normalColor, primaryColor, successColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { formatDate } from '~/utils/date';

interface PendingMemberCardProps {
  member: PendingMember;
  projectId: string;
  onDecide: (type: number) => Promise<unknown>;
}

/** One person who was invited: to be decided on, or with the decision. */
export function PendingMemberCard({ member, projectId, onDecide }: PendingMemberCardProps) {
  const { type, beInviterId, inviteTime } = member;
  const inviterName = member.inviterName ?? '';
  const beInviterName = member.beInviterName ?? '';
  const isPassed = type === INVITATION_PASSED;
  const isDecided = isPassed || type === INVITATION_REJECTED;
  return (
    <View style={styles.card}>
      <Row style={styles.head}>
        <View style={styles.texts}>
          <Text style={styles.name}>{isDecided ? beInviterName : `${beInviterName}邀请`}</Text>
          <Text style={styles.note}>{`${inviterName}${formatDate(inviteTime, 'YYYY.MM.DD') ?? ''}邀请`}</Text>
        </View>
        {isDecided && <Stamp isPassed={isPassed} />}
      </Row>
      {!isDecided && (
        <>
          <Divider style={styles.divider} />
          <Decision onDecide={onDecide} />
        </>
      )}
      {isPassed && (
        <>
          <Divider style={styles.divider} />
          <TouchableOpacity
            style={styles.link}
            onPress={() => beInviterId && navigate('ModifyPermission', { data: { userId: beInviterId, projectId } })}
            accessibilityRole="link"
          >
            <Text style={styles.linkText}>去设置功能权限</Text>
            <ChevronRight size={18} color={primaryColor} />
          </TouchableOpacity>
        </>
      )}
      {isDecided && !isPassed && <Spacer height={20} />}
      <SectionGap />
    </View>
  );
}

function Decision({ onDecide }: Pick<PendingMemberCardProps, 'onDecide'>) {
  const [isRunning, run] = useRunning();
  return (
    <Row style={styles.buttons}>
      <Button
        rounded
        disabled={isRunning}
        onPress={() => run(() => onDecide(INVITATION_REJECTED))}
        style={[styles.button, styles.reject]}
        textStyle={[styles.buttonText, styles.rejectText]}
      >
        拒绝
      </Button>
      <Button
        rounded
        disabled={isRunning}
        onPress={() => run(() => onDecide(INVITATION_PASSED))}
        style={styles.button}
        textStyle={styles.buttonText}
      >
        通过
      </Button>
    </Row>
  );
}

function Stamp({ isPassed }: { isPassed: boolean }) {
  const color = isPassed ? successColor : dangerColor;
  return (
    <View style={[styles.stamp, { borderColor: color }]}>
      <Text style={[styles.stampText, { color }]}>{isPassed ? '已通过' : '已拒绝'}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: whiteColor },
  head: { minHeight: 86, alignItems: 'center', paddingHorizontal: 15, paddingVertical: 10 },
  texts: { flex: 1, gap: spaces.xs },
  name: { fontSize: 18, fontWeight: 'bold', color: normalColor },
  note: { fontSize: fontSizes.body, color: grayTextColor },
  divider: { width: 'auto', marginHorizontal: 15, backgroundColor: '#F0F0F0' },
  buttons: { justifyContent: 'space-evenly', paddingVertical: spaces.edge },
  button: { width: 140, minHeight: 40, height: 40 },
  buttonText: { fontSize: 16, fontWeight: 'bold' },
  reject: { backgroundColor: '#F6F6F6', borderWidth: StyleSheet.hairlineWidth, borderColor: '#CCCCCC' },
  rejectText: { color: grayTextColor },
  link: {
    minHeight: touchSize,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: 15,
  },
  linkText: { fontSize: fontSizes.body, color: primaryColor },
  stamp: {
    width: 66,
    height: 66,
    borderRadius: 33,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
    transform: [{ rotate: '-20deg' }],
    opacity: 0.8,
  },
  stampText: { fontSize: fontSizes.body, fontWeight: 'bold' },
});
