import NotebookPen from 'lucide-react-native/icons/notebook-pen';
import PenLine from 'lucide-react-native/icons/pen-line';
import type { ReactNode } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import machine from '~/assets/empty/pic_default_machine.png';
import { Button } from '~/components/controls/Button';
import type { Loaded } from '~/components/hooks/useLoaded';
import { Chevron } from '~/components/layout/Chevron';
import { Row } from '~/components/layout/Row';
import { Avatar } from '~/components/media/Avatar';
import { EmptyView } from '~/components/states/EmptyView';
import { LoadFailure } from '~/components/states/LoadFailure';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { EmptyHint } from '~/screens/Diary/shared/EmptyHint';
import { ProblemCounts } from '~/screens/Diary/shared/ProblemCounts';
import { RoundedCard } from '~/screens/Diary/shared/RoundedCard';
import type { DiaryDayOverview, SubmittedDiary } from '~/services/Diary/diary';
import { noteColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

interface DayDiariesProps {
  day: Loaded<DiaryDayOverview>;
  onWrite: () => void;
  onRead: (diary: SubmittedDiary) => void;
}

/** The diaries of a day: the summary of all, the one to write, and those that are there. */
export function DayDiaries({ day: { data, loading, reload }, onWrite, onRead }: DayDiariesProps) {
  const { isShow, isWrite, summary, recorderList } = data ?? {};
  const diaries = recorderList ?? [];
  const refreshing = { refreshing: loading === 1, onRefresh: reload };
  if (!diaries.length && isShow !== 1) {
    return (
      <EmptyView
        source={machine}
        imgStyle={styles.empty}
        note={`今日所有汇报人均未提交日志${isWrite === 1 ? '\n快去第一个写~' : ''}`}
        action={isWrite === 1 && <WriteButton onPress={onWrite} />}
        {...refreshing}
      />
    );
  }
  return (
    <ScrollView contentContainerStyle={styles.list} refreshControl={<RefreshControl {...refreshing} />}>
      <LoadFailure of={{ loading, reload }} />
      {isShow === 1 && <SummaryRow summary={summary} hasSummary={diaries.length > 0} />}
      {isWrite === 1 && (
        <RoundedCard style={styles.write}>
          <WriteButton onPress={onWrite} />
          <Text style={styles.note}>今日还未提交施工日志，快去完成吧～</Text>
        </RoundedCard>
      )}
      {diaries.map((diary) => (
        <DiaryRow key={diary.id} diary={diary} onRead={() => onRead(diary)} />
      ))}
    </ScrollView>
  );
}

const WriteButton = ({ onPress }: { onPress: () => void }) => (
  <Button primary rounded style={styles.writeButton} onPress={onPress}>
    <Row style={styles.writeText}>
      <PenLine size={18} color={whiteColor} />
      <Text style={styles.writeLabel}>写日志</Text>
    </Row>
  </Button>
);

/** Month, day, hour and minute of a time. */
const momentOf = (time?: string | null) => time?.slice(5, 16) || '-';

function SummaryRow({ summary, hasSummary }: Pick<DiaryDayOverview, 'summary'> & { hasSummary: boolean }) {
  const id = summary?.id;
  return (
    <RoundedCard style={styles.card}>
      <Head
        icon={<NotebookPen size={24} color={primaryColor} />}
        title="今日汇总日志"
        onRead={hasSummary && id ? () => navigate('DiaryDetail', { id }) : undefined}
      />
      {hasSummary ? (
        <>
          <ProblemCounts counts={summary} />
          {summary?.gmtCreate ? <Text style={styles.note}>于{momentOf(summary.gmtCreate)}生成</Text> : null}
        </>
      ) : (
        <EmptyHint content={'今日该项目所有汇报人均未提交日志\n暂无法生成汇总日志'} />
      )}
    </RoundedCard>
  );
}

function DiaryRow({ diary, onRead }: { diary: SubmittedDiary; onRead: () => void }) {
  const { avatar, isMine, recorderName, gmtCreate, gmtModified } = diary;
  return (
    <RoundedCard style={styles.card}>
      <Head
        icon={
          <View>
            <Avatar isAvatar src={avatar} style={styles.avatar} />
            {isMine && <Text style={styles.mine}>我</Text>}
          </View>
        }
        title={`${recorderName || '-'}的日志`}
        onRead={onRead}
      />
      <ProblemCounts counts={diary} />
      <Text style={styles.note}>
        于{momentOf(gmtCreate)}提交
        {gmtModified && gmtModified.length > 16 ? (
          <>
            ，后于<Text style={styles.changed}>{momentOf(gmtModified)}修改</Text>
          </>
        ) : null}
      </Text>
    </RoundedCard>
  );
}

const Head = ({ icon, title, onRead }: { icon: ReactNode; title: string; onRead?: () => void }) => (
  <Row style={styles.head}>
    {icon}
    <Text numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    {onRead && (
      <Button transparent style={styles.read} onPress={onRead}>
        <Row style={styles.readText}>
          <Text style={styles.link}>查看</Text>
          <Chevron color={primaryColor} />
        </Row>
      </Button>
    )}
  </Row>
);

const styles = StyleSheet.create({
  empty: { width: 186, height: 186 },
  list: { padding: spaces.edge, paddingTop: 0, gap: spaces.edge },
  card: { padding: spaces.edge, gap: spaces.xs },
  head: { minHeight: touchSize, alignItems: 'center', gap: spaces.s },
  title: { flex: 1, fontSize: fontSizes.title, fontWeight: 'bold' },
  read: { paddingHorizontal: spaces.xs },
  readText: { alignItems: 'center', gap: spaces.xs },
  link: { fontSize: fontSizes.body, color: primaryColor },
  note: { fontSize: fontSizes.note, color: noteColor },
  changed: { fontSize: fontSizes.note, color: '#FF1515' },
  avatar: { width: 36, height: 36, borderRadius: 4 },
  mine: {
    position: 'absolute',
    top: -4,
    left: -4,
    paddingHorizontal: 3,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: '#FF7D2A',
    fontSize: 10,
    color: whiteColor,
  },
  write: { alignItems: 'center', padding: spaces.m, gap: spaces.s },
  writeButton: { alignSelf: 'center' },
  writeText: { alignItems: 'center', gap: spaces.s },
  writeLabel: { fontSize: fontSizes.body, color: whiteColor },
});
