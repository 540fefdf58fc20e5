import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import changed from '~/assets/workBench/waitTodo_change.png';
import closed from '~/assets/workBench/waitTodo_close.png';
import handled from '~/assets/workBench/waitTodo_manager.png';
import { Chevron } from '~/components/layout/Chevron';
import { DayBadge } from '~/components/text/DayBadge';
import { Text } from '~/components/text/Text';
import type { TodoRecord } from '~/services/Workbench/todo';
import { dividerColor, grayTextColor, normalColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { deadlineOf } from './shared/todos';

interface CardProps {
  data: TodoRecord;
  onPress: () => void;
}

export function TodoAlertCard({ data, onPress }: CardProps) {
  const { word, ...badge } = deadlineOf(data);
  const stamp = data.extStatus === '1' ? changed : data.extStatus === '2' ? closed : undefined;
  return (
    <TouchableOpacity style={[styles.card, styles.line]} onPress={onPress} accessibilityRole="button">
      <View style={styles.texts}>
        <Text style={styles.title} numberOfLines={2}>
          {data.title}
        </Text>
        <Text style={styles.note}>{data.gmtCreate}</Text>
      </View>
      <Text style={styles.note}>{word}</Text>
      <DayBadge props={badge} />
      <Chevron />
      {stamp ? <Image source={stamp} style={styles.stamp} /> : null}
    </TouchableOpacity>
  );
}

export const TodoListCard = ({ data, onPress }: CardProps) => (
  <TouchableOpacity style={styles.card} onPress={onPress} accessibilityRole="button">
    <View style={styles.line}>
      <Text style={[styles.title, styles.texts]} numberOfLines={2}>
        {data.title}
      </Text>
      <Chevron />
    </View>
    {data.itemContent?.length ? <View style={styles.divider} /> : null}
    {data.itemContent?.map(({ key, value }, index) => (
      <Text key={index} style={styles.note} numberOfLines={2}>
        {key}：<Text style={styles.value}>{value ?? '-'}</Text>
      </Text>
    ))}
    <Text style={styles.note}>{data.gmtCreate}</Text>
    {data.complete ? <Image source={handled} style={styles.stamp} /> : null}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  card: {
    gap: 6,
    marginTop: 8,
    marginHorizontal: spaces.edge,
    padding: 14,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: whiteColor,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  texts: { flex: 1, gap: 6 },
  title: { fontSize: 16, fontWeight: 'bold' },
  divider: { height: StyleSheet.hairlineWidth, marginVertical: 4, backgroundColor: dividerColor },
  note: { fontSize: 13, color: grayTextColor },
  value: { fontSize: 13, color: normalColor },
  stamp: { position: 'absolute', top: 0, right: 0, width: 54, height: 54 },
});
