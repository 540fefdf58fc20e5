import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HeaderButtons } from '~/components/headers/HeaderButtons';
import { NavigationBar } from '~/components/headers/NavigationBar';
import { NoNetworkView } from '~/components/states/NoNetworkView';
import { failureOf } from '~/framework/loading';
import { useStores } from '~/stores/useStores';
import { primaryColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { dial } from '~/utils/dial';
import { confirm } from '~/utils/feedback';
import { quietly } from '~/utils/quietly';
import { CONTRACT_US_PHONE } from '~/utils/storage';
import { Clock } from './Clock';
import { ClockInCard } from './ClockInCard';
import { useFrameBack } from './useFrameBack';
import { usePunchPlace } from './usePunchPlace';

const askForHelp = () =>
  confirm(`请拨打技术支持电话${CONTRACT_US_PHONE}`, '提示', { cancel: '以后再说', confirm: '立即拨打' }).then(
    () => dial(CONTRACT_US_PHONE),
    () => {},
  );

/** Where staff clock in and out. */
export function AttendancePage() {
  const { attendanceStore } = useStores();
  const back = useFrameBack();
  const [company, setCompany] = useState('');

  usePunchPlace();
  useEffect(() => {
    attendanceStore.getCompanyNameWithAsync().then(setCompany, () => {});
    quietly(attendanceStore.fetchAttendanceRule(), attendanceStore.fetchRecentAttendance());
  }, [attendanceStore]);

  return (
    <View style={styles.page}>
      <NavigationBar
        style={styles.bar}
        statusBar={{ barStyle: 'light-content', backgroundColor: primaryColor }}
        leftButton={HeaderButtons.getLeftBackButtonWithText(back, whiteColor)}
        title={company}
        titleColor={whiteColor}
        titleLayoutStyle={company.length > 20 && styles.long}
        rightButton={HeaderButtons.getRightButton('打不了卡?', askForHelp)}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Clock />
        <CardOrFailure />
      </ScrollView>
    </View>
  );
}

/** The judgement takes the card's place while it is on its way, and when it failed. */
const CardOrFailure = observer(function CardOrFailure() {
  const { attendanceStore } = useStores();
  const { attendanceLoading } = attendanceStore;
  if (!attendanceLoading) return <ClockInCard />;

  const startOver = () => {
    quietly(attendanceStore.fetchAttendanceRule(), attendanceStore.fetchRecentAttendance());
    attendanceStore.judgePlace();
  };
  return (
    <View style={styles.state}>
      <NoNetworkView
        title={failureOf(attendanceLoading)?.message || '网络错误'}
        isLoading={attendanceLoading === 1}
        onRefresh={startOver}
      />
    </View>
  );
});

const shade = 'linear-gradient(180deg, #1677E8, #3A95F5)';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#3A9BFF', ...{ experimental_backgroundImage: shade, backgroundImage: shade } },
  bar: { backgroundColor: 'transparent' },
  long: { paddingRight: 30 },
  content: { flexGrow: 1, gap: spaces.m, paddingTop: spaces.s, paddingBottom: spaces.l },
  state: {
    flex: 1,
    minHeight: 320,
    marginHorizontal: spaces.edge,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: whiteColor,
  },
});
