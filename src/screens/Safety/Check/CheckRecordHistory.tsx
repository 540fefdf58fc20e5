import { StyleSheet, View } from 'react-native';
import { ImageGrid } from '~/components/media/ImageGrid';
import { Text } from '~/components/text/Text';
import { addressesOf } from '~/screens/Safety/shared/pictures';
import type { SafetyCheckRecord } from '~/services/Safety/safety';
import { dividerColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';

const SafetyRecordStatusEnum: Readonly<Record<number, { title: string; heading?: string }>> = {
  1: { title: '检查合格' },
  2: { title: '检查不合格', heading: '问题描述' },
  3: { title: '已完成整改', heading: '整改说明' },
};

/** What has happened to a check so far, in the service's order. */
export const CheckRecordHistory = ({ value }: { value: readonly SafetyCheckRecord[] }) => (
  <View style={styles.block}>
    <Text style={styles.title}>历史记录</Text>
    {!value.length && <Text style={styles.text}>暂无记录</Text>}
    {value.map((record, index) => (
      <View key={index}>
        {index > 0 && (
          <View style={styles.separator}>
            <View style={styles.dot} />
            <View style={styles.line} />
          </View>
        )}
        <Entry record={record} />
      </View>
    ))}
  </View>
);

function Entry({ record }: { record: SafetyCheckRecord }) {
  const { checkUserName, checkTime, remark, urls, rectifyUserName, rectifyTime } = record;
  const { title, heading } = SafetyRecordStatusEnum[record.status ?? 0] ?? { title: '未知' };
  return (
    <View style={styles.entry}>
      <Text style={styles.head}>
        {[checkUserName, formatDate(checkTime, 'MM月DD日'), title].filter(Boolean).join(' ')}
      </Text>
      {heading ? <Text style={styles.text}>{heading}</Text> : null}
      {remark ? <Text style={styles.remark}>{remark}</Text> : null}
      <ImageGrid imageUrls={addressesOf(urls)} imageSize={90} imageNumber={3} />
      {rectifyUserName ? (
        <>
          <Text style={styles.text}>{`整改负责人 ${rectifyUserName}`}</Text>
          <Text style={styles.text}>{`要求整改时间 ${formatDate(rectifyTime, 'YYYY年MM月DD日') || '-'}`}</Text>
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: spaces.edge, backgroundColor: whiteColor },
  title: { marginBottom: spaces.s, fontSize: fontSizes.title, fontWeight: 'bold' },
  entry: { gap: spaces.xs },
  head: { fontSize: fontSizes.body, lineHeight: 22, fontWeight: 'bold' },
  text: { fontSize: fontSizes.body, lineHeight: 22 },
  remark: { fontSize: fontSizes.body, lineHeight: 22, color: grayTextColor },
  separator: { flexDirection: 'row', alignItems: 'center', gap: spaces.s, marginVertical: spaces.edge },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: primaryColor },
  line: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: dividerColor },
});
