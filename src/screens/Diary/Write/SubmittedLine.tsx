import X from 'lucide-react-native/icons/x';
import { useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { PopoverBubble } from '~/components/dialogs/PopoverBubble';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { DiaryDayOverview } from '~/services/Diary/diary';
import { dividerColor, noteColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

/** How many have written the day's diary; who hasn't, at a tap. */
export function SubmittedLine({ day }: { day?: DiaryDayOverview }) {
  const { submitPersons, unsubmitPersons, unsubmitPerson } = day ?? {};
  const hasReporters = Boolean(submitPersons || unsubmitPersons);
  const missing = useRef<View>(null);
  const [top, setTop] = useState<number>();
  const open = () => missing.current?.measureInWindow((_x, y) => setTop(y));
  const close = () => setTop(undefined);
  return (
    <Row style={styles.line}>
      <Text>{`共${submitPersons ?? 0}人提交${hasReporters ? '，' : ''}`}</Text>
      {unsubmitPersons ? (
        <TouchableOpacity ref={missing} style={styles.missing} onPress={open} accessibilityRole="button">
          <Text style={styles.link}>共{unsubmitPersons}人未提交</Text>
        </TouchableOpacity>
      ) : (
        hasReporters && <Text>已全部提交</Text>
      )}
      <View style={styles.note}>
        <Text style={styles.noteText}>汇总日志将于每日</Text>
        <Text style={styles.noteText}>20:00 自动生成</Text>
      </View>
      <PopoverBubble
        visible={top !== undefined}
        left={16}
        right={34}
        top={top ?? 185}
        arrowsX={90}
        offset={32}
        dismissCallBack={close}
      >
        <Row style={styles.bubble}>
          <Text style={styles.names}>
            <Text style={styles.title}>未提交人员：</Text>
            {unsubmitPerson?.map(({ userName }) => userName).join('、')}
          </Text>
          <TouchableOpacity onPress={close} hitSlop={12} accessibilityRole="button" accessibilityLabel="关闭">
            <X size={18} color={whiteColor} />
          </TouchableOpacity>
        </Row>
      </PopoverBubble>
    </Row>
  );
}

const styles = StyleSheet.create({
  line: { minHeight: touchSize, alignItems: 'center', paddingHorizontal: spaces.edge },
  missing: { minHeight: touchSize, justifyContent: 'center' },
  link: { color: primaryColor },
  note: { marginLeft: 'auto', paddingLeft: spaces.edge, borderLeftWidth: 1, borderLeftColor: dividerColor },
  noteText: { fontSize: fontSizes.small, color: noteColor },
  bubble: { gap: spaces.s, padding: spaces.edge },
  names: { flex: 1, lineHeight: 22, color: whiteColor },
  title: { color: '#CCCCCC' },
});
