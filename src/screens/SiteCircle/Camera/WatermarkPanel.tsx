import HardHatIcon from 'lucide-react-native/icons/hard-hat';
import { StyleSheet, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { DinText } from '~/screens/SiteCircle/shared/DinText';
import { blackColor, grayTextColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import type { WatermarkText } from './watermarkLines';

const bands: Record<string, string> = {
  engineering: primaryColor,
  record: primaryColor,
  warning: '#FF6532',
  inspection: '#008832',
};
/** Of one text: the photo is to be seen. */
const MOST_LINES = 3;
const atLeft = ['engineering', 'record'];

/** Draws what a watermark says in the layout of its type. */
export function WatermarkPanel({ text, isSmall }: { text: WatermarkText; isSmall?: boolean }) {
  if (text.type === 'failed') return <FailedPanel {...text} />;
  if (text.type === 'attendance') return <AttendancePanel {...text} />;
  const { type = '', title, time, lines, intro } = text;
  const color = bands[type];
  const titleColor = { color: color ? whiteColor : blackColor };
  return (
    <View style={styles.panel}>
      <View style={[styles.band, { backgroundColor: color }, atLeft.includes(type) && styles.left]}>
        <Row style={styles.heading}>
          {type === 'engineering' && <HardHatIcon size={14} color={whiteColor} />}
          <Text numberOfLines={1} style={[styles.title, titleColor]}>
            {title}
          </Text>
        </Row>
        {type === 'record' && time ? (
          <Text style={styles.time}>{String(formatDate(time, 'YYYY-MM-DD HH:mm'))}</Text>
        ) : null}
      </View>
      <View style={styles.body}>
        {lines.map(({ label, value }, i) => (
          <Row key={i} style={styles.line}>
            <Text style={styles.label}>{label}：</Text>
            <Text numberOfLines={isSmall ? 1 : MOST_LINES} style={styles.value}>
              {value}
            </Text>
          </Row>
        ))}
        {intro ? (
          <Text numberOfLines={1} style={styles.value}>
            {intro}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

const AttendancePanel = ({ title, time, lines }: WatermarkText) => (
  <View>
    <Row style={styles.attendance}>
      <Text numberOfLines={1} style={styles.pill}>
        {title}
      </Text>
      {time ? (
        <DinText isBold style={styles.clock}>
          {String(formatDate(time, 'HH:mm'))}
        </DinText>
      ) : null}
    </Row>
    {lines.map(({ label, value }, i) => (
      <Text key={i} numberOfLines={MOST_LINES} style={styles.onPhoto}>
        {`${label}：${value}`}
      </Text>
    ))}
  </View>
);

const FailedPanel = ({ title, lines }: WatermarkText) => (
  <View style={styles.failed}>
    <View style={styles.stamp}>
      <Text style={styles.stampText}>{title}</Text>
    </View>
    <Row style={styles.underStamp}>
      <View style={styles.bar} />
      <View style={styles.fill}>
        {lines.map(({ value }, i) => (
          <Text key={i} numberOfLines={MOST_LINES} style={styles.onPhoto}>
            {value}
          </Text>
        ))}
      </View>
    </Row>
  </View>
);

const failedColor = '#E02020';

const styles = StyleSheet.create({
  panel: { borderRadius: 6, overflow: 'hidden', backgroundColor: 'rgba(245, 246, 248, 0.88)' },
  band: { alignItems: 'center', paddingHorizontal: spaces.s, paddingVertical: spaces.xs },
  left: { alignItems: 'flex-start' },
  heading: { alignItems: 'center', gap: spaces.xs },
  title: { flexShrink: 1, fontSize: fontSizes.body, fontWeight: 'bold' },
  time: { fontSize: fontSizes.small, color: whiteColor },
  body: { paddingHorizontal: spaces.s, paddingVertical: spaces.xs, gap: 2 },
  line: { alignItems: 'flex-start' },
  label: { fontSize: fontSizes.small, color: normalColor },
  value: { flex: 1, fontSize: fontSizes.small, color: grayTextColor },
  attendance: {
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: spaces.xs,
    padding: spaces.xs,
    borderRadius: 6,
    backgroundColor: whiteColor,
  },
  pill: {
    flexShrink: 1,
    paddingHorizontal: spaces.s,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: fontSizes.note,
    color: whiteColor,
    backgroundColor: primaryColor,
  },
  clock: { marginLeft: spaces.xs, fontSize: 20, color: blackColor },
  onPhoto: { fontSize: fontSizes.small, color: whiteColor, textShadowColor: 'rgba(0,0,0,0.6)', textShadowRadius: 2 },
  failed: { gap: spaces.s },
  stamp: {
    alignSelf: 'flex-start',
    paddingHorizontal: spaces.s,
    paddingVertical: 2,
    borderWidth: 3,
    borderColor: failedColor,
    borderRadius: 6,
    transform: [{ rotate: '-8deg' }],
  },
  stampText: { fontSize: 20, fontWeight: 'bold', color: failedColor },
  underStamp: { gap: spaces.s },
  bar: { width: 3, backgroundColor: '#FFC300' },
  fill: { flex: 1 },
});
