/*
 * Shows one visit day, picked by the id in the route, as a fixed summary card above a scrolling
 * list of visits. The loaded detail goes through LoadState to Day, which splits it into the
 * summary and the records, and Visit turns a record into titled rows. The text rows share
 * VisitDetailRow, which takes its value's width from the window, so a caller has to say how much
 * room the rest of the line needs.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { SaveToAlbumSheet } from '~/components/media/SaveToAlbumSheet';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { VisitDailyDetail, VisitRecord } from '~/services/ClockIn/visit';
import { useStores } from '~/stores/useStores';
import { normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { DailyLines, VisitCard } from './VisitCard';
import { placeOf } from './visitRules';

/** A salesperson's day with every visit of it. */
export default function MarketDailyDetail({ route }: ScreenProps<'MarketDailyDetail'>) {
  const { visitStore } = useStores();
  const { id } = route.params;
  const { data, loading, reload } = useLoaded(() => visitStore.fetchVisitDailyDetail(id), id);
  // The body is a function, so the Day element comes into being when LoadState calls for it and
  // not merely because this screen renders.
  return (
    <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
      {() => <Day {...data} />}
    </LoadState>
  );
}

/**
 * Both parts may be missing: without a daily the card shows dashes, as DailyLines gets an empty
 * object, and without a list nothing stands below it. The card is outside the ScrollView and so
 * stays in place while the visits scroll.
 */
const Day = ({ daily, list }: VisitDailyDetail) => (
  <View style={styles.page}>
    <VisitCard avatar={daily?.avatar}>
      <DailyLines daily={daily ?? {}} />
    </VisitCard>
    <ScrollView contentContainerStyle={styles.content}>
      {list?.map((record, i) => (
        <Visit key={record.id ?? i} record={record} />
      ))}
    </ScrollView>
  </View>
);

function Visit({ record }: { record: VisitRecord }) {
  // The titles serve as React keys below, so no two may be equal. The phone row is left out when
  // there is no number, while the other rows stay and show a dash.
  const rows: [title: string, content: string | null | undefined][] = [
    ['企业名称', record.visitCompanyName],
    ['省市区', placeOf(record, '/')],
    ['企业地址', record.address],
    ['企业意向', record.resultText],
    ['联系人', record.contactPerson],
    ['职位', record.contactPostText],
    ...(record.contactPhone ? [['联系电话', record.contactPhone] as [string, string]] : []),
  ];
  const detail = { textSize: fontSizes.body, contentTextSurplusWidth: 120 };
  return (
    <View style={styles.card}>
      <Text style={styles.caption}>拜访记录</Text>
      {rows.map(([title, content]) => (
        <VisitDetailRow key={title} {...detail} title={title} content={content} />
      ))}
      {record.images?.length ? <SaveToAlbumSheet title="照片" picList={record.images} /> : null}
      <VisitDetailRow {...detail} title="工作总结" content={record.summary} />
      <VisitDetailRow
        {...detail}
        title="提交时间"
        content={record.submitTime ? String(formatDate(record.submitTime)) : undefined}
      />
    </View>
  );
}

interface VisitDetailRowProps {
  title: string;
  content?: string | null;
  titleTextColor?: string;
  contentTextColor?: string;
  /** What the window is wider than the content. */
  contentTextSurplusWidth?: number;
  textSize?: number;
}

/**
 * An empty string is shown as a dash just like null, because the content is tested with || and not
 * with ??.
 */
function VisitDetailRow({
  title,
  content,
  titleTextColor = normalColor,
  contentTextColor = normalColor,
  contentTextSurplusWidth = 160,
  textSize = 14,
}: VisitDetailRowProps) {
  // The hook renders the row again when the window changes size. In a window 390 wide a surplus of
  // 120 leaves 270 for the value, and the default of 160 leaves 230.
  const { width } = useWindowDimensions();
  return (
    <Row style={styles.row}>
      <Text style={{ fontSize: textSize, color: titleTextColor }}>{title}</Text>
      <Text
        style={[styles.value, { width: width - contentTextSurplusWidth, fontSize: textSize, color: contentTextColor }]}
      >
        {content || '-'}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: spaces.l },
  card: {
    gap: spaces.s,
    marginTop: spaces.s,
    marginHorizontal: spaces.edge,
    padding: spaces.edge,
    borderRadius: 8,
    backgroundColor: whiteColor,
  },
  caption: { fontSize: fontSizes.title, fontWeight: 'bold' },
  row: { justifyContent: 'space-between' },
  value: { fontWeight: 'bold' },
});
