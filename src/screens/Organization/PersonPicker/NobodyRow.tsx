import { StyleSheet, View } from 'react-native';
import { CheckBox } from '~/components/controls/CheckBox';
import { TouchableContainer } from '~/components/controls/TouchableContainer';
import { Text } from '~/components/text/Text';
import { warningColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** Answers that nobody of the people offered is meant. */
export const NobodyRow = ({ checked, onPress }: { checked: boolean; onPress: () => void }) => (
  <TouchableContainer onPress={onPress} touchStyles={styles.row}>
    <CheckBox checked={checked} />
    <View style={styles.texts}>
      <Text style={styles.title}>暂无此人</Text>
      <Text style={styles.hint}>人员不在组织内，需要通知管理员添加</Text>
    </View>
  </TouchableContainer>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.edge, padding: spaces.edge },
  texts: { flex: 1, gap: spaces.xs },
  title: { fontSize: fontSizes.body, fontWeight: 'bold' },
  hint: { fontSize: fontSizes.note, color: warningColor },
});
