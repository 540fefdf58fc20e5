import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { Text } from '~/components/text/Text';
import { onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { whiteColor } from '~/theme/colors';

/** Confirms that an application was sent. */
export default function SubmittedPage({ navigation }: ScreenProps<'ContractResult'>) {
  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <CircleCheck size={50} color={whiteColor} fill="#0289DC" />
      <Text style={styles.title}>提交成功</Text>
      <Text style={styles.info}>请关注你的申请审批情况！</Text>
      <Button rounded onPress={() => onBack(navigation)} style={styles.button}>
        知道了
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: whiteColor },
  title: { marginTop: 20, fontSize: 20, fontWeight: '500' },
  info: { marginTop: 8, fontSize: 16 },
  button: { marginTop: 15, minWidth: 120, alignSelf: 'center' },
});
