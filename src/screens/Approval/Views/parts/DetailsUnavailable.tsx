import { StyleSheet } from 'react-native';
import { Text } from '~/components/text/Text';
import { useUnavailable } from '../shared/detailsOnTheirWay';
import { joined } from './values';

/** Stands in place of a record that is missing, or of a kind that this version has no view for. */
export function DetailsUnavailable({ label }: { label?: string }) {
  useUnavailable();
  return (
    <Text gray style={styles.line}>
      {joined([label, '暂时无法显示该审批的明细'], '：')}
    </Text>
  );
}

const styles = StyleSheet.create({
  line: { paddingHorizontal: 16, paddingVertical: 16, fontSize: 15 },
});
