import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import clockSelected from '~/assets/attendance/ic_attendance_tab_selected.png';
import clock from '~/assets/attendance/ic_attendance_tab_unselected.png';
import rulesSelected from '~/assets/attendance/ic_instrucations_tab_selected.png';
import rules from '~/assets/attendance/ic_instrucations_tab_unselected.png';
import figuresSelected from '~/assets/attendance/ic_statistics_tab_selected.png';
import figures from '~/assets/attendance/ic_statistics_tab_unselected.png';
import { createTabFrame } from '~/components/layout/TabFrame';
import { brightBlueColor } from '~/theme/colors';
import { AttendancePage } from './AttendancePage';
import { AttendanceRulePage } from './AttendanceRulePage';
import { AttendanceStatisticsPage } from './AttendanceStatisticsPage';

const LargeIcon = ({ source }: { source: ImageSourcePropType }) => <Image source={source} style={styles.large} />;

const tabs = {
  Page1: { screen: AttendanceStatisticsPage, title: '统计', icon: figures, selectedIcon: figuresSelected },
  Page2: {
    screen: AttendancePage,
    title: '打卡',
    isIconOnly: true,
    icon: clock,
    selectedIcon: clockSelected,
    iconCom: LargeIcon,
  },
  Page3: { screen: AttendanceRulePage, title: '规则', icon: rules, selectedIcon: rulesSelected },
};

const styles = StyleSheet.create({ large: { width: 36, height: 36, marginTop: 10 } });

/** A month's figures, clocking in, and the company's rules. */
const AttendanceTabFrame = createTabFrame(
  tabs,
  {
    iconSize: 20,
    label: { fontSize: 11, color: '#7A8599' },
    selectedLabel: { color: brightBlueColor },
    bar: { height: 49 },
  },
  { initialRouteName: 'Page2', backBehavior: 'none' },
);

export default AttendanceTabFrame;
