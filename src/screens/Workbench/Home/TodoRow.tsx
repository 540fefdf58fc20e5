import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import chevron from '~/assets/chevron_right.png';
import { DayBadge } from '~/components/text/DayBadge';
import { Text } from '~/components/text/Text';
import { daysSince, openTodo } from '~/screens/Workbench/Todo/shared/todos';
import type { TodoRecord } from '~/services/Workbench/todo';
import { DINProRegularFont } from '~/theme/sizes';
import { tagColors } from './todoColors';

export function TodoRow({ todo }: { todo: TodoRecord }) {
  const colors = todo.timer ? { background: '#3A79EF', text: '#fff' } : tagColors(todo.type ?? undefined);
  return (
    <TouchableOpacity style={styles.row} onPress={() => openTodo(todo)} accessibilityRole="button">
      <View style={[styles.tag, { backgroundColor: colors.background }]}>
        <Text style={[styles.tagText, { color: colors.text }]}>{todo.name?.[0]}</Text>
      </View>
      <View style={styles.body}>
        <Text style={styles.title} numberOfLines={2}>
          {todo.title}
        </Text>
        <Text style={styles.time}>{todo.gmtCreate}</Text>
      </View>
      {todo.timer && <Deadline endTime={todo.endTime ?? undefined} />}
      <Image source={chevron} style={styles.chevron} />
    </TouchableOpacity>
  );
}

function Deadline({ endTime }: { endTime?: string }) {
  const overdue = daysSince(endTime);
  return (
    <View style={styles.deadline}>
      <Text style={styles.deadlineText}>{overdue > 0 ? '超时' : '还有'}</Text>
      <DayBadge props={{ days: Math.abs(overdue), isOvertimeStatus: overdue > 0 }} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 14, gap: 10 },
  tag: {
    width: 20,
    height: 20,
    borderRadius: 2,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-start',
  },
  tagText: { fontSize: 14, fontWeight: '500', lineHeight: 20 },
  body: { flex: 1, gap: 6 },
  title: { fontSize: 18, fontWeight: 'bold', lineHeight: 24 },
  time: { fontSize: 16, fontFamily: DINProRegularFont, color: '#666666' },
  chevron: { width: 20, height: 20 },
  deadline: { alignItems: 'center', gap: 4 },
  deadlineText: { fontSize: 14, fontWeight: '500' },
});
