import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { dividerColor, grayTextColor } from '~/theme/colors';
import { CardTitleBar } from './CardTitleBar';
import { alertColor } from './colors';
import { type CardProps, wholeCard } from './editing';

/** What has to be put right, or what is being worked on: how many, and the first three. */
export function SafetyProgressCard({ data: card, editing }: CardProps) {
  const isSafety = card.code === 'anquan';
  return (
    <View>
      <CardTitleBar {...wholeCard(card, editing)} />
      {card.slices?.map(({ code, data }, i) => {
        const detail = data?.detail ?? [];
        return (
          <View key={code ?? i} style={styles.row}>
            <View style={styles.count}>
              <Text style={isSafety && styles.red}>
                <Text style={[styles.num, isSafety && styles.red]}>{detail.length}</Text>项
              </Text>
              <Text style={styles.caption}>{isSafety ? '待整改项' : '当前进行任务数'}</Text>
            </View>
            <View style={styles.lines}>
              {detail.slice(0, 3).map(({ name, caption }, at) => (
                <Text key={at} style={styles.line} numberOfLines={1}>
                  {at + 1}、{name || caption}
                </Text>
              ))}
            </View>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 88, flexDirection: 'row', alignItems: 'center', paddingVertical: 12 },
  count: { width: 110, borderRightWidth: 1, borderRightColor: dividerColor },
  num: { fontSize: 26, fontWeight: 'bold' },
  red: { color: alertColor },
  caption: { marginTop: 4, fontSize: 13, color: grayTextColor },
  lines: { flex: 1, gap: 6, paddingLeft: 12 },
  line: { fontWeight: 'bold' },
});
