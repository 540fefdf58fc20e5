import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { primaryColor, statusBarWhiteColor, whiteColor } from '~/theme/colors';
import { Button } from '../controls/Button';
import { FocusStatusBar } from '../headers/FocusStatusBar';
import { Text } from '../text/Text';

interface ResultPageProps {
  title?: string;
  info?: string;
  cancelText?: string;
  onCancel?: () => void;
  okText?: string;
  onOk?: () => void;
}

/** Tells that something was submitted, and offers to go on or to look at it. */
export const ResultPage = ({
  title,
  info,
  cancelText = '知道了',
  onCancel,
  okText = '查看详情',
  onOk,
}: ResultPageProps) => (
  <SafeAreaView style={styles.page}>
    <FocusStatusBar barStyle="dark-content" backgroundColor={statusBarWhiteColor} />
    <CircleCheck size={60} color={whiteColor} fill={primaryColor} style={styles.icon} />
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.info}>{info}</Text>
    <Button onPress={onCancel} style={[styles.button, styles.first]}>
      {cancelText}
    </Button>
    <Button bordered onPress={onOk} style={[styles.button, styles.second]}>
      {okText}
    </Button>
  </SafeAreaView>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: whiteColor },
  icon: { marginTop: 120 },
  title: { marginTop: 20, marginHorizontal: 16, fontSize: 20, fontWeight: '500', textAlign: 'center' },
  info: { marginTop: 10, marginHorizontal: 16, fontSize: 16, textAlign: 'center' },
  button: { width: 225, alignSelf: 'center' },
  first: { marginTop: 34 },
  second: { marginTop: 15 },
});
