import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { UsageMember } from '~/services/Organization/authority';
import { dangerColor, dividerColor, grayColor, noteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatSpecialDate } from '~/utils/date';

interface UsageMemberRowProps {
  member: UsageMember;
  hasLine: boolean;
}

/** A member with what is overdue; a press shows the details. */
export function UsageMemberRow({ member, hasLine }: UsageMemberRowProps) {
  const { avatar, userName, lastTime, isException, exception } = member;
  const problems = [
    { text: '整改单逾期', count: exception?.rectificationOverdueCount, unit: '张' },
    { text: '待办逾期', count: exception?.todoTimeOutCount, unit: '个' },
    { text: '施工日志未提交', count: exception?.diaryUnsubmitDays, unit: '天' },
  ].filter(({ count }) => count);
  return (
    <TouchableOpacity
      style={[styles.row, hasLine && styles.line]}
      disabled={!isException}
      onPress={() => navigate('UsageDetail', { data: member })}
      accessibilityRole="button"
    >
      <Avatar isAvatar src={avatar} style={styles.avatar} />
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text style={styles.name}>{userName}</Text>
          <Text style={styles.note}>{String(formatSpecialDate(lastTime) ?? '')}</Text>
          {isException ? <ChevronRight size={20} color={grayColor} /> : null}
        </View>
        {isException ? (
          problems.map(({ text, count, unit }) => (
            <Text key={text} style={styles.problem}>
              {text}
              <Text style={styles.count}>
                {count}
                {unit}
              </Text>
            </Text>
          ))
        ) : (
          <Text style={styles.note}>无异常</Text>
        )}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spaces.edge, paddingVertical: spaces.edge, paddingRight: spaces.edge },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: dividerColor },
  avatar: { width: 48, height: 48, borderRadius: 4 },
  texts: { flex: 1, gap: 2 },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 24, gap: spaces.xs },
  name: { flex: 1, fontSize: fontSizes.title },
  note: { fontSize: fontSizes.note, color: noteColor },
  problem: { fontSize: fontSizes.body, lineHeight: 22 },
  count: { color: dangerColor },
});
