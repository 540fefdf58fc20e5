import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { BorderedFrame } from '~/components/layout/Frames';
import { Text } from '~/components/text/Text';
import DiaryHeadField from '~/screens/Diary/shared/DiaryHeadField';
import { RoundedCard } from '~/screens/Diary/shared/RoundedCard';
import type { DiaryDaySummary } from '~/services/Diary/diarySummary';
import { backgroundColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** The framed sheet of a day: its head, what it says, and below who has read it. */
export function SummaryPaper({ summary, children }: { summary: DiaryDaySummary; children: ReactNode }) {
  const { height } = useScreenSize();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <RoundedCard style={styles.card}>
        <BorderedFrame style={{ minHeight: (height * 2) / 3 }}>
          <DiaryHeadField preview value={summary} projectId={summary.projectId} />
          {children}
        </BorderedFrame>
      </RoundedCard>
      <ReadStatusCard {...summary} />
    </ScrollView>
  );
}

/** Who has read the summary, and who hasn't. */
function ReadStatusCard({ readPerson, unreadPerson }: Pick<DiaryDaySummary, 'readPerson' | 'unreadPerson'>) {
  if (!readPerson?.length && !unreadPerson?.length) return null;
  const line = (people: DiaryDaySummary['readPerson'], text: string) => (
    <Text style={styles.readers}>
      {`${people?.length ?? 0}${text}${(people ?? []).map(({ userName }) => userName).join('、')}`}
    </Text>
  );
  return (
    <RoundedCard style={[styles.card, styles.readCard]}>
      {line(readPerson, '人已读：')}
      {line(unreadPerson, '人未读：')}
    </RoundedCard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor },
  content: { padding: spaces.edge, gap: spaces.edge },
  card: { padding: spaces.edge, borderRadius: 4 },
  readCard: { minHeight: 84, gap: spaces.s, justifyContent: 'center' },
  readers: { fontSize: fontSizes.body, lineHeight: 22 },
});
