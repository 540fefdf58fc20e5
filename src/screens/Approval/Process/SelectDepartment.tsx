import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useFollowing } from '~/components/hooks/useFollowing';
import { Text } from '~/components/text/Text';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { hasLeader, NO_LEADER } from '~/screens/Approval/shared/flowRules';
import type { DepartmentLeaderEntry } from '~/services/Approval/approval';
import { dangerColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** Lets the applicant say for which department they apply, and so whose leaders approve. */
export default function SelectDepartment({ route }: ScreenProps<'SelectDepartment'>) {
  const { data, confirm } = route.params;
  const [chosen, choose] = useFollowing(data, () => 0);
  if (!data) return <Text style={styles.elsewhere}>请到PC端处理</Text>;

  const chain = data[chosen]?.departmentLeaderVOList ?? [];
  const add = () => {
    if (chain.length) confirm?.(chain.filter(hasLeader));
    closeScreen(route.key);
  };

  return (
    <>
      <View style={styles.page}>
        <ScrollView style={styles.departments}>
          {data.map(({ name }, index) => (
            <TouchableOpacity
              key={index}
              style={[styles.department, index === chosen && styles.chosen]}
              onPress={() => choose(index)}
              accessibilityRole="tab"
              aria-selected={index === chosen}
            >
              <Text numberOfLines={2} style={[styles.text, index === chosen ? styles.bold : styles.other]}>
                {name}
              </Text>
            </TouchableOpacity>
          ))}
        </ScrollView>
        <ScrollView style={styles.chain} contentContainerStyle={styles.chainContent}>
          {chain.map((entry, index) => (
            <Leader key={index} {...entry} isLast={index === chain.length - 1} />
          ))}
          {!chain.length && <Text style={[styles.text, styles.missing]}>{NO_LEADER}</Text>}
        </ScrollView>
      </View>
      <FooterButton text="添加" onPress={add} />
    </>
  );
}

const Leader = ({ name, leaderUserName, isLast }: DepartmentLeaderEntry & { isLast: boolean }) => (
  <View style={styles.leader}>
    <View style={styles.rail}>
      <View style={styles.dot} />
      {!isLast && <View style={styles.line} />}
    </View>
    <Text style={[styles.text, styles.leaderText]}>
      {name}（
      <Text style={[styles.text, !leaderUserName && styles.missing]}>{leaderUserName || '当前部门未设置负责人'}</Text>）
    </Text>
  </View>
);

const styles = StyleSheet.create({
  elsewhere: { padding: spaces.l, textAlign: 'center', color: grayTextColor },
  page: { flex: 1, flexDirection: 'row' },
  departments: { flexGrow: 0, flexShrink: 0, width: 100 },
  department: { height: 54, justifyContent: 'center', paddingHorizontal: spaces.edge },
  chosen: { backgroundColor: whiteColor },
  text: { fontSize: fontSizes.body, lineHeight: 20 },
  bold: { fontWeight: 'bold' },
  other: { color: grayTextColor },
  missing: { color: dangerColor },
  chain: { flex: 1, backgroundColor: whiteColor },
  chainContent: { padding: spaces.m },
  leader: { flexDirection: 'row', gap: spaces.edge },
  leaderText: { flex: 1 },
  rail: { top: 5, alignItems: 'center' },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: primaryColor },
  line: { width: 2, height: 46, backgroundColor: primaryColor },
});
