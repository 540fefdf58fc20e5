import { StyleSheet } from 'react-native';
import { Button } from '~/components/controls/Button';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

export const AddMaterialBar = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Row style={styles.bar}>
    <Text style={styles.text}>{text}</Text>
    <Button transparent onPress={onPress}>
      新增材料
    </Button>
  </Row>
);

const styles = StyleSheet.create({
  bar: { alignItems: 'center', justifyContent: 'space-between', paddingLeft: spaces.edge },
  text: { fontSize: fontSizes.body, color: grayTextColor },
});
