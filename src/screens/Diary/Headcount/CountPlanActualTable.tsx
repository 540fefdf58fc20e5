import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { useRunning } from '~/components/hooks/useRunning';
import { Row } from '~/components/layout/Row';
import { RetryLine } from '~/components/states/RetryLine';
import { SectionTitle } from '~/screens/Diary/shared/SectionTitle';
import { whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';
import type { CountSheet } from './CountSheet';
import { CountTable } from './CountTable';
import { PlanActualSummary } from './PlanActualSummary';
import { useItemChoice } from './useItemChoice';

/** The counts of one part with what they come to. */
export function CountPlanActualTable({ sheet }: { sheet: CountSheet }) {
  const { subject, itemName } = sheet.kind;
  const [, run] = useRunning();
  const chooseItems = useItemChoice(sheet);
  return (
    <View style={styles.card}>
      <Row style={styles.head}>
        <View style={styles.title}>
          <SectionTitle label={`${subject}详情`} />
          <Totals sheet={sheet} />
        </View>
        <Button bordered rounded textStyle={styles.choose} onPress={() => run(() => chooseItems())}>
          {`增减${itemName}`}
        </Button>
      </Row>
      <CountTable sheet={sheet} />
      <TemplateState sheet={sheet} />
    </View>
  );
}

const Totals = observer(function Totals({ sheet }: { sheet: CountSheet }) {
  return <PlanActualSummary plan={sheet.totalPlan} actual={sheet.totalActual} unit={sheet.kind.unit} />;
});

/** Says that the work types or machines still load, or lets the person ask again. */
const TemplateState = observer(function TemplateState({ sheet }: { sheet: CountSheet }) {
  return <RetryLine loading={sheet.loading} onRetry={() => quietly(sheet.complete())} />;
});

const styles = StyleSheet.create({
  card: { padding: spaces.edge, backgroundColor: whiteColor },
  head: { alignItems: 'center', justifyContent: 'space-between', gap: spaces.s, marginBottom: spaces.edge },
  title: { flexShrink: 1 },
  choose: { fontSize: fontSizes.note },
});
