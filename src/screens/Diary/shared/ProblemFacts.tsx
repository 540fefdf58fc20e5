import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import MapPin from 'lucide-react-native/icons/map-pin';
import User from 'lucide-react-native/icons/user';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { SiteProblem } from '~/services/Diary/diary';
import { noteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';

interface ProblemFactsProps {
  problem: SiteProblem;
  /** Before the day by which it is to be put right. */
  deadline?: string;
  /** Ends the line of who puts it right. */
  children?: ReactNode;
}

/** Where a problem is, who puts it right and by when. */
export const ProblemFacts = ({ problem, deadline = '整改截止时间', children }: ProblemFactsProps) => (
  <>
    {problem.position ? (
      <Fact Icon={MapPin}>
        <Text style={styles.text}>{problem.position}</Text>
      </Fact>
    ) : null}
    <Fact Icon={User}>
      <Text style={styles.text}>
        已指派: <Text style={styles.name}>{problem.rectifierName || '暂无此人'}</Text> 整改
      </Text>
      {children}
    </Fact>
    {problem.expiryDate ? (
      <Fact Icon={CalendarClock}>
        <Text style={styles.text}>{`${deadline}: ${formatDate(problem.expiryDate)}`}</Text>
      </Fact>
    ) : null}
  </>
);

const Fact = ({ Icon, children }: { Icon: typeof User; children: ReactNode }) => (
  <Row style={styles.fact}>
    <Icon size={16} color={noteColor} />
    {children}
  </Row>
);

const styles = StyleSheet.create({
  fact: { alignItems: 'center', gap: spaces.xs },
  text: { flexShrink: 1, fontSize: fontSizes.note, color: noteColor },
  name: { fontSize: fontSizes.note, fontWeight: 'bold' },
});
