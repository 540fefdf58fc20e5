import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { newBackgroundColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { PlacePill } from './PlacePill';
import { RuleSectionCard } from './RuleSectionCard';

const OFFICE = '办公地址';

const times = [
  'A \n【上班】05:00后可打卡【下班】09:00后可打卡',
  'B \n【上班】11:00后可打卡 【下班】15:00后可打卡',
  'C \n【上班】18:30后可打卡 【下班】03:00后可打卡',
].join(' \n');

const sections = [
  {
    title: '考勤时间',
    data: [
      { title: '上班时间', content: '周一、二、三、四、五、六 09:00~18:00 \n周日休息' },
      { title: '可打卡时间段', content: times },
    ],
  },
  {
    title: '迟到和早退',
    data: [
      { title: '迟到', content: '过打卡时间点未打卡视为迟到' },
      { title: '早退', content: '提前下班视为早退' },
    ],
  },
  {
    title: '补卡/更新',
    data: [
      { title: '缺卡', content: '缺卡后可以申请补卡' },
      { title: '更新', content: '上下班时间可以根据实际情况进行更新打卡时间' },
    ],
  },
  { title: '考勤区域', data: [{ title: OFFICE, content: '未来科技创新园' }] },
];

/** What attendance rules can look like. Those that hold come from the service, in the tabs of clock-in. */
export default function AttendanceRuleSamplePage() {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Text style={styles.heading}>考勤规则</Text>
      {sections.map(({ title, data }) => (
        <RuleSectionCard key={title} title={title} isOpenAtFirst>
          {data.map((item) => (
            <View key={item.title} style={styles.item}>
              <Text style={styles.title}>{item.title}</Text>
              {item.title === OFFICE ? (
                <PlacePill name={item.content} />
              ) : (
                <Text style={styles.text}>{item.content}</Text>
              )}
            </View>
          ))}
        </RuleSectionCard>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: newBackgroundColor },
  content: { gap: 10, paddingBottom: 10 },
  heading: { margin: spaces.m, marginBottom: spaces.xs, fontSize: 24, fontWeight: 'bold' },
  item: { gap: spaces.xs },
  title: { fontSize: 15, fontWeight: '500' },
  text: { fontSize: 14, lineHeight: 22 },
});
