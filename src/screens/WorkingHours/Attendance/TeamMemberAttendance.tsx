import dayjs from 'dayjs';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { type ReactNode, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { RefreshList } from '~/components/lists/RefreshList';
import { Avatar } from '~/components/media/Avatar';
import { DateTimePickerModal } from '~/components/pickers/DateTimePickerModal';
import { NoContentView } from '~/components/states/NoContentView';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { TeamMemberAttendanceRow } from '~/services/WorkingHours/attendance';
import { useStores } from '~/stores/useStores';
import { grayTextColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

const patterns = { day: 'YYYY-MM-DD', month: 'YYYY-MM' } as const;

/** How much each worker of a team has worked on a day or in a month. */
export default function TeamMemberAttendance({ route: { params } }: ScreenProps<'TeamMemberAttendance'>) {
  const { attendanceStore } = useStores();
  const { teamId, teamName } = params;
  const [mode, setMode] = useState<keyof typeof patterns>('day');
  const [periods, setPeriods] = useState(() => ({
    day: dayjs().format(patterns.day),
    month: dayjs().format(patterns.month),
  }));
  const period = periods[mode];
  const load = useLoaded(
    () => attendanceStore.getTeamMembersAttendanceList({ date: period.replaceAll('-', ''), teamId }),
    [period, teamId],
  );
  const step = (by: number) => setPeriods({ ...periods, [mode]: dayjs(period).add(by, mode).format(patterns[mode]) });

  return (
    <View style={styles.page}>
      <Row style={styles.bar}>
        <TouchableOpacity
          style={styles.mode}
          onPress={() => setMode(mode === 'day' ? 'month' : 'day')}
          accessibilityRole="button"
        >
          <Text style={styles.link}>{mode === 'day' ? '切换按月显示' : '切换按日显示'}</Text>
        </TouchableOpacity>
        <Arrow label={mode === 'day' ? '前一天' : '上个月'} onPress={() => step(-1)}>
          <ChevronLeft size={20} color={normalColor} />
        </Arrow>
        <DateTimePickerModal
          hiddenHour
          defaultValue={periods.day}
          onSelect={(day) => setPeriods({ day, month: day.slice(0, 7) })}
        >
          <Row style={styles.period}>
            <CalendarDays size={16} color={grayTextColor} />
            <Text style={styles.gray}>{period}</Text>
          </Row>
        </DateTimePickerModal>
        <Arrow label={mode === 'day' ? '后一天' : '下个月'} onPress={() => step(1)}>
          <ChevronRight size={20} color={normalColor} />
        </Arrow>
      </Row>
      <RefreshList
        load={load}
        data={load.data}
        rowKey="baseId"
        ListEmptyComponent={<NoContentView textTips="暂无数据" />}
        contentContainerStyle={styles.list}
        renderRow={({ item }) => (
          <MemberCard
            member={item}
            onPress={() => navigate('WorkerAttendanceDetail', { baseId: item.baseId, teamId, teamName, period })}
          />
        )}
      />
    </View>
  );
}

const Arrow = ({ label, onPress, children }: { label: string; onPress: () => void; children: ReactNode }) => (
  <TouchableOpacity style={styles.arrow} onPress={onPress} accessibilityRole="button" accessibilityLabel={label}>
    {children}
  </TouchableOpacity>
);

const MemberCard = ({ member, onPress }: { member: TeamMemberAttendanceRow; onPress: () => void }) => (
  <TouchableOpacity style={styles.card} onPress={onPress} accessibilityRole="button">
    <Avatar small isAvatar src={member.headPhoto} />
    <View style={styles.names}>
      <Text numberOfLines={1}>{member.name || '-'}</Text>
      <Text style={styles.phone}>{member.phone}</Text>
    </View>
    <Text>{`${member.workload ?? 0}工 / ${member.duration ?? 0}小时`}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { alignItems: 'center', paddingLeft: spaces.m, paddingRight: spaces.xs, backgroundColor: whiteColor },
  mode: { flex: 1, minHeight: touchSize + spaces.xs, justifyContent: 'center' },
  link: { color: primaryColor },
  arrow: { width: touchSize, height: touchSize, alignItems: 'center', justifyContent: 'center' },
  period: { alignItems: 'center', gap: spaces.xs, minHeight: touchSize },
  gray: { color: grayTextColor },
  list: { flexGrow: 1, padding: spaces.edge, paddingTop: 0 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: spaces.s,
    padding: spaces.edge,
    borderRadius: 6,
    backgroundColor: whiteColor,
  },
  names: { flex: 1, marginHorizontal: spaces.edge },
  phone: { fontSize: fontSizes.note, color: grayTextColor },
});
