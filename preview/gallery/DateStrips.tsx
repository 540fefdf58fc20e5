import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateStrip, type DateStripProps } from '~/components/pickers/DateStrip';
import { Text } from '~/components/text/Text';
import { DemoButton } from './Demo';

interface DaySheets {
  jobDate: string;
  quantity: number;
  status: number;
}

/** Every other day has some sheets, and every sixth one that waits for its check. */
const loadDays = async (months: string[]) =>
  months.flatMap((month) =>
    Array.from({ length: dayjs(month).daysInMonth() }, (_, i): DaySheets => {
      const day = dayjs(month).date(i + 1);
      return { jobDate: day.format('YYYY-MM-DD HH:mm:ss'), quantity: (i % 5) + 1, status: i % 6 ? 0 : 1 };
    }).filter((_, i) => i % 2),
  );

const Mark = ({ text, isSelected, hasDot }: { text: string; isSelected: boolean; hasDot?: boolean }) => (
  <View>
    <Text style={[styles.mark, isSelected && styles.chosen]}>{text}</Text>
    {hasDot && <View style={styles.dot} />}
  </View>
);

function Strip(props: DateStripProps<DaySheets>) {
  const [day, setDay] = useState(props.value);
  return (
    <View>
      <DateStrip
        {...props}
        value={day}
        onChange={setDay}
        api={loadDays}
        dateKey="jobDate"
        renderItemStatus={({ quantity, status }, { isSelected }) => (
          <Mark text={`${quantity}单`} isSelected={isSelected} hasDot={status !== 0} />
        )}
        renderDefaultStatus={({ isSelected }) => <Mark text="0单" isSelected={isSelected} />}
      />
      <Text note style={styles.day}>
        {day}
      </Text>
    </View>
  );
}

export default function DateStrips() {
  const [count, setCount] = useState(0);
  return (
    <View style={styles.page}>
      <Strip light value={dayjs().format('YYYY-MM-DD')} refreshData={count} />
      <Strip light value={dayjs().subtract(20, 'day').format('YYYY-MM-DD')} cardHeight={400} />
      <DateStrip value={dayjs().format('YYYY-MM-DD')} />
      <View style={styles.day}>
        <DemoButton text="重新加载第一条" onPress={() => setCount(count + 1)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12 },
  mark: { fontSize: 11, color: '#757575' },
  chosen: { color: '#fff' },
  dot: { position: 'absolute', right: -7, top: 0, width: 5, height: 5, borderRadius: 3, backgroundColor: '#FF1515' },
  day: { padding: 12 },
});
