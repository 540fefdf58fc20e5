import { StyleSheet } from 'react-native';
import { Divider } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { TailingRow, tailingStyles } from '~/screens/Tailings/shared/TailingRow';
import type { TransferMaterial } from '~/services/Tailings/tailing';
import { grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { TailingStateTag } from './TailingStateTag';
import { TransferTime } from './TransferOrderRow';

/** One material that was transferred, with its order. */
export const TransferMaterialRow = ({ item }: { item: TransferMaterial }) => (
  <TailingRow
    item={item}
    style={tailingStyles.gap}
    footer={
      <>
        <Divider style={styles.rule} />
        <Text style={styles.order}>{`调拨单：${item.projectName || '-'}`}</Text>
        <Row style={styles.line}>
          <TransferTime of={item} />
          <TailingStateTag typeText={item.stateText} />
        </Row>
      </>
    }
  />
);

const styles = StyleSheet.create({
  rule: { marginVertical: spaces.s },
  order: { fontSize: fontSizes.note, color: grayTextColor },
  line: { alignItems: 'center', justifyContent: 'space-between', marginTop: spaces.xs },
});
