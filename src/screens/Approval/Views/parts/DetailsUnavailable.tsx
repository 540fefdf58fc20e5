import { StyleSheet } from 'react-native';
import type { FormFieldSchema } from '~/components/form/types';
import { Text } from '~/components/text/Text';
import { grayTextColor } from '~/theme/colors';
import { useUnavailable } from '../shared/detailsOnTheirWay';
import { ListItemDetail } from '../shared/ListItemDetail';

/** Stands in place of a record that is missing, or of a kind that this version has no view for. */
export function DetailsUnavailable({ field }: { field?: FormFieldSchema }) {
  useUnavailable();
  if (field) return <ListItemDetail data={field} value={NOTE} valueStyle={styles.value} />;
  return (
    <Text gray style={styles.line}>
      {NOTE}
    </Text>
  );
}

const NOTE = '暂时无法显示该审批的明细';

const styles = StyleSheet.create({
  value: { fontSize: 15, color: grayTextColor },
  line: { paddingHorizontal: 16, paddingVertical: 16, fontSize: 15 },
});
