import { StyleSheet } from 'react-native';
import type { Loaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { whiteColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';

interface VacantLineProps {
  label?: string;
  load: Loaded<{ vacantCount?: number | null }>;
}

/** How many logs of the month are missing. The list below doesn't wait for it. */
export const VacantLine = ({ label = '本月缺写: ', load: { data, loading, reload } }: VacantLineProps) => (
  <Row style={styles.line}>
    <Text>{label}</Text>
    {loading ? <RetryLine loading={loading} onRetry={reload} /> : <Text>{`${data?.vacantCount ?? '-'}条`}</Text>}
  </Row>
);

const styles = StyleSheet.create({
  line: {
    alignItems: 'center',
    minHeight: touchSize,
    paddingHorizontal: spaces.edge,
    backgroundColor: whiteColor,
  },
});
