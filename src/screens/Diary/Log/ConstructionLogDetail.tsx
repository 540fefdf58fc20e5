/*
 * Loads a log by the id in the route and lays it out for reading. Until there is a usable record
 * the load state takes the whole screen; after that come recorder and time, a bordered table, two
 * long texts and the attachments. The table's rows come from one function as plain arrays, so its
 * layout rests on the order of cells within them.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { AttachmentList } from '~/components/media/AttachmentList';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { ConstructionLogEntry } from '~/services/Diary/constructionLog';
import { useStores } from '~/stores/useStores';
import { blackColor, noteColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { evaluations } from './logOptions';

/** One log as it was written. */
export default function ConstructionLogDetail({ route }: ScreenProps<'ConstructionLogDetail'>) {
  const { id } = route.params;
  const { diaryStore } = useStores();
  const { data, loading, isLoaded, reload } = useLoaded(() => diaryStore.fetchDiaryDetailInfo(id), id);
  // Covers both a request that has not finished and one that brought an empty record. The second
  // counts as gone, because isGone is true only once loading has completed.
  if (!isLoaded || isEmptyRecord(data)) return <LoadState loading={loading} onRefresh={reload} isGone={isLoaded} />;

  // Every field may be absent, which is why the texts below fall back to a dash or to nothing.
  const log: ConstructionLogEntry = data ?? {};
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Row style={styles.head}>
        <Text style={styles.note}>{`记录人: ${log.recorderName || '-'}`}</Text>
        <Text style={styles.note}>{`填写时间: ${log.recordTime ?? ''}`}</Text>
      </Row>
      <View style={styles.grid}>
        {gridOf(log).map((cells, line) => (
          <Row key={line}>
            {cells.map((text, i) => (
              <View key={i} style={[styles.cell, i % 2 ? styles.value : styles.label]}>
                <Text style={styles.text}>{text || '-'}</Text>
              </View>
            ))}
          </Row>
        ))}
      </View>
      <Section label="情况记录 :" text={log.caseRecord} />
      <Section label="待解决问题 :" text={log.toSolveProblems} />
      <AttachmentList title="附件 :" titleStyle={styles.title} list={log.accessories} style={styles.files} />
    </ScrollView>
  );
}

/**
 * Each row alternates label and value, and the renderer styles cells by odd or even index. Two
 * pairs fill a row exactly: 20% + 30% + 20% + 30% = 100%. A row with another number of cells, or a
 * label in an odd place, would break the columns. Missing date parts are dropped before joining,
 * so no stray line break remains, and an evaluation id without a match ends as a dash.
 */
const gridOf = (log: ConstructionLogEntry) => [
  ['日期', [log.date, log.weekDay].filter(Boolean).join('\n'), '风力', log.windPower],
  ['天气情况', log.weather, '最低/\n最高气温', log.temperature],
  ['项目', log.projectName, '评价', evaluations.find(({ id }) => id === log.constructionEvaluation)?.title],
];

/**
 * Null, undefined and empty text all show a dash, so the heading never stands alone.
 */
const Section = ({ label, text }: { label: string; text?: string | null }) => (
  <View style={styles.section}>
    <Text style={styles.title}>{label}</Text>
    <Text style={styles.body}>{text || '-'}</Text>
  </View>
);

/**
 * Shared by the grid and its cells, so the outer frame and the inner lines have the same colour
 * and the thinnest width the device draws.
 */
const line = { borderColor: blackColor, borderWidth: StyleSheet.hairlineWidth };

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  content: { padding: spaces.edge, gap: spaces.m },
  head: { justifyContent: 'space-between', gap: spaces.s },
  note: { flexShrink: 1, fontSize: fontSizes.note, color: noteColor },
  grid: line,
  cell: {
    ...line,
    minHeight: 48,
    paddingVertical: spaces.xs,
    paddingHorizontal: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { width: '20%', backgroundColor: '#EAF3FF' },
  value: { width: '30%' },
  text: { fontSize: fontSizes.note, textAlign: 'center' },
  section: { gap: spaces.xs },
  title: { fontSize: fontSizes.body, fontWeight: 'bold' },
  body: { fontSize: fontSizes.body, lineHeight: 22 },
  files: { paddingHorizontal: 0 },
});
