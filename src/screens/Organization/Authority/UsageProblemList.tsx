import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Divider } from '~/components/layout/Dividers';
import { Text } from '~/components/text/Text';
import type { OverdueRectification, OverdueTodo } from '~/services/Organization/authority';
import { useStores } from '~/stores/useStores';
import { dividerColor, noteColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { RectifyProblemCard } from './RectifyProblemCard';
import { UnfoldRow } from './UnfoldRow';

/** What is overdue: 1 rectification orders, 2 to-dos, 3 the days without a construction log. */
type Problems =
  | { type: 1; userList?: readonly OverdueRectification[] | null; mayOpen?: boolean }
  | { type: 2; userList?: readonly OverdueTodo[] | null }
  | { type: 3; userList?: readonly string[] | null };

const units = { 1: '张', 2: '条', 3: '天' };
const FOLDED = 3;

/** One kind of overdue things; more than three orders or to-dos stay folded at first. */
export function UsageProblemList({ label, ...problems }: Problems & { label: string }) {
  const { type, userList } = problems;
  const [isFolded, setFolded] = useState(type !== 3);
  if (!userList?.length) return null;
  const unit = units[type];
  const left = isFolded ? userList.length - FOLDED : 0;
  const count = isFolded ? FOLDED : undefined;
  return (
    <View style={styles.section}>
      <Text style={styles.title}>{`${label}(${userList.length}${unit})`}</Text>
      <View style={styles.entries}>
        {problems.type === 1 &&
          problems.userList
            ?.slice(0, count)
            .map((order) => <RectifyProblemCard key={order.id} data={order} mayOpen={problems.mayOpen} />)}
        {problems.type === 2 &&
          problems.userList?.slice(0, count).map((todo, index) => <Todo key={index} todo={todo} hasLine={index > 0} />)}
        {problems.type === 3 && <Text style={styles.days}>{problems.userList?.join('、')}</Text>}
      </View>
      {left > 0 && type === 2 && <Divider />}
      {left > 0 && <UnfoldRow text={`还剩${left}${unit}`} onPress={() => setFolded(false)} />}
    </View>
  );
}

function Todo({ todo: { title, endTime, scheme }, hasLine }: { todo: OverdueTodo; hasLine: boolean }) {
  const { redirect } = useStores();
  return (
    <TouchableOpacity
      style={[styles.todo, hasLine && styles.line]}
      onPress={() => (scheme ? redirect(scheme) : Toast.show('请在Vorrim电脑端进行处理'))}
      accessibilityRole="button"
    >
      <Text style={styles.todoTitle}>{title}</Text>
      {endTime ? <Text style={styles.date}>{endTime.slice(5, 10)}</Text> : null}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: spaces.s, paddingTop: spaces.m, backgroundColor: whiteColor },
  title: { marginHorizontal: spaces.m, fontSize: 20, fontWeight: '500' },
  entries: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, paddingVertical: spaces.edge, paddingLeft: spaces.m },
  days: { flex: 1, paddingRight: spaces.m, paddingBottom: 8, fontSize: fontSizes.title, lineHeight: 26 },
  todo: { width: '100%', paddingVertical: spaces.edge, paddingRight: spaces.m, gap: spaces.xs },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: dividerColor },
  todoTitle: { fontSize: fontSizes.title },
  date: { fontSize: fontSizes.note, color: noteColor },
});
