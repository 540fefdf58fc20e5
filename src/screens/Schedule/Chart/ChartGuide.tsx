import Pointer from 'lucide-react-native/icons/pointer';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { Text } from '~/components/text/Text';
import { GuideTipOverlay } from '~/screens/Schedule/shared/GuideTipOverlay';
import { primaryColor, whiteColor } from '~/theme/colors';
import { getItem, IS_FIRST_SCHEDULE_DETAIL, setItem } from '~/utils/storage';

/** Shows who sees a chart for the first time what can be done with it. */
export function ChartGuide() {
  const [step, setStep] = useState(0);
  const { width } = useScreenSize();
  useEffect(() => {
    let isGone = false;
    getItem(IS_FIRST_SCHEDULE_DETAIL).then((isSeen) => {
      if (!isSeen && !isGone) setStep(1);
    });
    return () => {
      isGone = true;
    };
  }, []);

  const finish = () => {
    setStep(0);
    setItem(IS_FIRST_SCHEDULE_DETAIL, true);
  };
  if (step === 1) {
    return (
      <GuideTipOverlay
        isVisible
        absoluteX={0}
        absoluteY={300}
        targetComponents={() => (
          <View style={[styles.row, { width }]}>
            <Text style={styles.name}>计划事项</Text>
            <View style={styles.bar} />
          </View>
        )}
        tipsText="点击可提交工程进度"
        buttonText="下一步"
        buttonCallBack={() => setStep(2)}
        tipsStyle={styles.tip}
      />
    );
  }
  return (
    <GuideTipOverlay
      isVisible={step === 2}
      absoluteX={60}
      absoluteY={300}
      targetComponents={() => <Pointer size={72} strokeWidth={1.2} color={whiteColor} style={styles.swipe} />}
      tipsText="数据可以向右滑动，查看更多信息"
      buttonText="我知道了"
      buttonCallBack={finish}
      triangleStyle={styles.triangle}
    />
  );
}

const styles = StyleSheet.create({
  row: { height: 50, flexDirection: 'row', alignItems: 'center', paddingLeft: 12, backgroundColor: whiteColor },
  name: { width: 118, fontSize: 14, fontWeight: '500' },
  bar: { width: 158, height: 20, borderRadius: 4, backgroundColor: primaryColor },
  tip: { minWidth: 300 },
  swipe: { marginLeft: 92 },
  triangle: { marginLeft: 120 },
});
