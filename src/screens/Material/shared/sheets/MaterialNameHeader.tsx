import { StyleSheet, View } from 'react-native';
import { Divider } from '~/components/layout/Dividers';
import { Text } from '~/components/text/Text';
import type { MaterialRow } from '~/services/Material/material';
import { grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface MaterialNameHeaderProps {
  /** The material's name. */
  value?: string;
  data: MaterialRow;
}

/** Which material the fields below are about. */
export const MaterialNameHeader = ({ value, data }: MaterialNameHeaderProps) => (
  <>
    <View style={styles.header}>
      <Text style={styles.name}>{value}</Text>
      {data.specification ? <Text style={styles.note}>型号规格：{data.specification}</Text> : null}
    </View>
    <Divider />
  </>
);

const styles = StyleSheet.create({
  header: { paddingVertical: spaces.edge, gap: spaces.xs },
  name: { fontSize: 20, fontWeight: 'bold' },
  note: { fontSize: fontSizes.note, color: grayTextColor },
});
