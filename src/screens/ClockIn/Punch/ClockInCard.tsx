import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Popover } from '~/components/dialogs/Popover';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { hasCoordinates } from './coordinates';
import { NAV_MAP_PURPOSE_ATTENDANCE } from './mapPurposes';
import { PunchButton } from './PunchButton';
import { mayPunch, placeText } from './placeText';
import { RecentPunches } from './RecentPunches';
import { usePunch } from './usePunch';

/** The button that clocks in and out, the place from which it would, and the last punches. */
export const ClockInCard = observer(function ClockInCard() {
  const { attendanceStore } = useStores();
  const { attendancePrerequisite: judgement, recentAttendances } = attendanceStore;
  const { state, location } = attendanceStore.punchPlace;
  const punches = recentAttendances.records ?? [];
  const coords = attendanceStore.getCompanyCoords;
  const address = (location.location as { address?: string } | undefined)?.address || location.address;
  const where = judgement.isInRange === 1 ? `已进入考勤区域${mayPunch(judgement) ? '，请点击打卡' : ''}` : address;
  const punch = usePunch();

  /** Each tap starts anew: the phone may not have answered the one before. */
  const locateAgain = async () => {
    attendanceStore.catchUp();
    if (await attendanceStore.judgePlace({ delay: 1000 })) Toast.show('重新定位成功');
  };

  const openMap = () => {
    navigate('MapAttendancePage', { companyCoords: coords, purpose: NAV_MAP_PURPOSE_ATTENDANCE });
  };

  return (
    <View style={styles.card}>
      <PunchButton
        isRangeValid={judgement.isValidRange}
        status={judgement.isAbnormal}
        attendanceType={judgement.importSign}
        onPress={punch}
      />
      <Text style={styles.kind}>{judgement.isFieldWork === 1 ? '外勤打卡' : '考勤打卡'}</Text>
      <Row style={styles.place}>
        <PrivacyHint />
        <TouchableOpacity
          style={styles.placeText}
          disabled={!hasCoordinates(coords)}
          onPress={openMap}
          accessibilityRole="button"
          accessibilityHint="查看地图"
        >
          <Text style={styles.text}>{placeText(state, judgement, where)}</Text>
        </TouchableOpacity>
      </Row>
      <TouchableOpacity style={styles.again} onPress={locateAgain} accessibilityRole="button">
        <Text style={[styles.text, styles.link]}>重新定位</Text>
      </TouchableOpacity>
      {punches.length > 0 && <RecentPunches punches={punches} />}
    </View>
  );
});

function PrivacyHint() {
  const anchor = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <TouchableOpacity
        ref={anchor}
        style={styles.safe}
        hitSlop={12}
        onPress={() => setOpen(true)}
        accessibilityRole="button"
        accessibilityLabel="隐私保护"
      >
        <ShieldCheck size={18} color={whiteColor} />
      </TouchableOpacity>
      <Popover visible={isOpen} anchor={anchor} onClose={() => setOpen(false)} style={styles.hint}>
        <Text style={styles.hintText}>隐私保护：Vorrim只会在打卡时访问你的位置。打卡完毕，不再定位。</Text>
      </Popover>
    </>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center' },
  kind: { marginTop: spaces.s, fontSize: 20, fontWeight: 'bold', color: whiteColor },
  place: { alignItems: 'center', justifyContent: 'center', marginTop: spaces.xs, paddingHorizontal: spaces.l },
  placeText: { flexShrink: 1, minHeight: touchSize, justifyContent: 'center' },
  text: { fontSize: fontSizes.body, color: whiteColor },
  safe: { paddingRight: spaces.s },
  again: { minHeight: touchSize, justifyContent: 'center', marginBottom: spaces.m },
  link: { textDecorationLine: 'underline' },
  hint: { width: 250, minHeight: 70, justifyContent: 'center', paddingHorizontal: spaces.edge },
  hintText: { fontSize: fontSizes.note },
});
