import dayjs from 'dayjs';
import { useMemo, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { PagedListView } from '~/components/lists/PagedListView';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { EvaluationTag } from '~/screens/Diary/shared/EvaluationTag';
import type { ConstructionLogEntry } from '~/services/Diary/constructionLog';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor, noteColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { LogDateTitle } from './LogDateTitle';
import { LogMonthBar } from './LogMonthBar';
import { VacantLine } from './VacantLine';

interface MonthLogsProps {
  projectId?: string;
  projectName?: string;
  /** Shows one recorder's logs alone. */
  recorderId?: string;
}

/** The logs of a project, month by month. */
export function MonthLogs({ projectId, projectName, recorderId }: MonthLogsProps) {
  const { diaryStore } = useStores();
  const [month, setMonth] = useState(() => dayjs().format('YYYY-MM'));
  const logs = useMemo(() => diaryStore.getConstructionLogPageStore(month, projectId), [diaryStore, month, projectId]);
  const query = { month, projectId, recorderId };
  const vacant = useLoaded(() => diaryStore.fetchVacantNumbers(query), query);

  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="light-content" backgroundColor={primaryColor} />
      <LogMonthBar month={month} onChange={setMonth} />
      <VacantLine load={vacant} />
      <PagedListView
        store={logs}
        params={{ recorderId }}
        emptyTitle="本月没有施工记录"
        emptyCode="content"
        groupOf={({ date }) => date}
        renderGroupHeader={(date) => <LogDateTitle time={date} contentManageTop={10} />}
        renderRow={({ item }) => <LogRow log={item} onPress={() => openLog(item, projectName)} />}
      />
    </View>
  );
}

function openLog({ id, pdfUrl }: ConstructionLogEntry, projectName?: string) {
  if (pdfUrl) navigate('DiaryDetailPreviewNew', { url: pdfUrl, projectName });
  else if (id) navigate('ConstructionLogDetail', { id, projectName });
}

const LogRow = ({ log, onPress }: { log: ConstructionLogEntry; onPress: () => void }) => (
  <TouchableOpacity style={styles.row} onPress={onPress} accessibilityRole="button">
    <Row style={styles.line}>
      <Avatar small isAvatar src={log.avatar} />
      <Text style={styles.name} numberOfLines={1}>
        {log.recorderName || '-'}
      </Text>
    </Row>
    <Text numberOfLines={2}>{`情况记录: ${log.caseRecord || '-'}`}</Text>
    <Row style={styles.line}>
      <Text style={styles.time}>{`填写时间: ${log.recordDate || '-'}`}</Text>
      <EvaluationTag status={log.constructionEvaluation} />
    </Row>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  row: { marginBottom: 1, padding: spaces.edge, gap: spaces.s, backgroundColor: whiteColor },
  line: { alignItems: 'center', gap: spaces.s },
  name: { flex: 1, fontSize: fontSizes.body, fontWeight: '500' },
  time: { flex: 1, fontSize: fontSizes.note, color: noteColor },
});
