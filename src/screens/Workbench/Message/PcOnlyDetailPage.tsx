import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { EmptyView } from '~/components/states/EmptyView';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { grayTextColor, newBackgroundColor, primaryColor, whiteColor } from '~/theme/colors';

/** A notification about something that a phone can't do. */
export default function PcOnlyDetailPage({ route }: ScreenProps<'PcOnlyDetailPage'>) {
  const { title, time } = route.params;
  const milliseconds = Number.parseInt(String(time), 10);
  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="light-content" backgroundColor={primaryColor} />
      <View style={styles.box}>
        <Text style={styles.title}>· {title}</Text>
        {milliseconds ? <Text style={styles.time}>{dayjs(milliseconds).format('YYYY-MM-DD HH:mm')}</Text> : null}
      </View>
      <EmptyView code="content" bold title="请在Vorrim电脑端进行处理" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  box: { gap: 8, margin: 16, padding: 16, borderRadius: 8, backgroundColor: newBackgroundColor },
  title: { fontSize: 15, lineHeight: 22 },
  time: { fontSize: 13, color: grayTextColor },
});
