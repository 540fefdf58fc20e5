import CalendarIcon from 'lucide-react-native/icons/calendar-days';
import UserIcon from 'lucide-react-native/icons/user-round';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { SectionGap } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { ImageGrid } from '~/components/media/ImageGrid';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { getStatusBackgroundColor, getStatusText } from '~/screens/Diary/shared/statusLabels';
import { type CountdownItem, getCountdownDetails } from '~/services/SiteCircle/countdown';
import { grayTextColor, normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { CategoryEnums, isProcessed, useCountdownLinks } from './countdownRules';
import { DaysLeft } from './DaysLeft';

/** One countdown, and the way to the record in which it is dealt with. */
export default function CountdownDetails({ route }: ScreenProps<'CountdownDetails'>) {
  const { id, launcherType } = route.params.data;
  const { data: item, isLoaded, loading, reload } = useLoaded(() => getCountdownDetails(id), id);
  const { openRecord } = useCountdownLinks();
  useShownAgain(reload);

  if (!isLoaded || !item || isEmptyRecord(item)) {
    return <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(item)} />;
  }
  const { projectName, detail, content, photos, rectifierName, expiryDate } = item;
  return (
    <>
      <ScrollView style={styles.fill}>
        <SectionGap />
        <View style={styles.card}>
          <Row style={styles.head}>
            <View style={styles.fill}>
              <Text style={styles.title}>{`【${projectName ?? '-'}】`}</Text>
              {detail ? <Text style={styles.title}>{`#${detail}`}</Text> : null}
            </View>
            {isProcessed(item) ? <Text style={styles.done}>已处理</Text> : <DaysLeft item={item} />}
          </Row>
          <Text style={styles.content}>{content}</Text>
          <ImageGrid imageUrls={photos} />
          <Row style={styles.line}>
            <UserIcon size={16} color={grayTextColor} />
            <Text style={styles.note}>
              已指派 <Text style={styles.person}>{rectifierName || '暂无此人'}</Text> 整改
            </Text>
            <CountdownStatusTag item={item} />
          </Row>
          <Row style={styles.line}>
            <CalendarIcon size={16} color={grayTextColor} />
            <Text style={styles.note}>{`整改截止日期：${expiryDate ?? '-'}`}</Text>
          </Row>
        </View>
      </ScrollView>
      {launcherType !== 'StatisticsTeamPage' && <FooterButton text="去处理" onPress={() => openRecord(item)} />}
    </>
  );
}

function CountdownStatusTag({ item }: { item: CountdownItem }) {
  const text = getStatusText(item);
  return text ? <Text style={[styles.tag, { backgroundColor: getStatusBackgroundColor(item) }]}>{text}</Text> : null;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  card: { gap: spaces.edge, padding: spaces.edge, backgroundColor: whiteColor },
  head: { alignItems: 'center', gap: spaces.edge },
  title: { fontSize: fontSizes.title, fontWeight: 'bold', color: normalColor },
  done: { fontSize: fontSizes.title, fontWeight: 'bold', color: CategoryEnums.Processed.textColor },
  line: { alignItems: 'center', gap: spaces.s },
  content: { fontSize: fontSizes.title, lineHeight: 26, color: normalColor },
  note: { fontSize: fontSizes.body, color: grayTextColor },
  person: { fontWeight: 'bold', color: '#3A79EF' },
  tag: {
    paddingHorizontal: spaces.xs,
    paddingVertical: 1,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: fontSizes.small,
    color: whiteColor,
  },
});
