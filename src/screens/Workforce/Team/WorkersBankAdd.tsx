import Camera from 'lucide-react-native/icons/camera';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { Button } from '~/components/controls/Button';
import { useFollowing } from '~/components/hooks/useFollowing';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useRunning } from '~/components/hooks/useRunning';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { identityBankCard } from '~/native/NativeBridge';
import { closeScreen, navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { BankCardRecord } from '~/services/Workforce/bank';
import { useStores } from '~/stores/useStores';
import { placeholderTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

/** The card to which a worker's wages go: typed, photographed, or one he has had before. */
export default function WorkersBankAdd({ route: { key, params } }: ScreenProps<'WorkersBankAdd'>) {
  const { bankStore } = useStores();
  const { workerId, bankNo } = params;
  const [number, setNumber] = useFollowing({ workerId, bankNo }, (shown) => shown.bankNo ?? '');
  const [, run] = useRunning();
  const save = useSaving();
  const markChanged = useUnsavedWork();

  const saveTyped = () =>
    save({
      // An emptied field takes the card away from who has one.
      check: () => (number.trim() || bankNo ? undefined : '请输入银行卡号'),
      send: () => bankStore.updateBank({ workerId, bankCardNo: number }),
    });
  const saveEarlier = ({ id }: BankCardRecord, historyKey: string) =>
    save({
      send: () => bankStore.updateBank({ workerId, bankCardId: id }),
      next: () => closeScreen(historyKey, key),
    });
  useHeaderButton('确定', saveTyped);

  const change = (text: string) => {
    markChanged();
    setNumber(text);
  };
  const photograph = async () => {
    const { card } = await identityBankCard().catch(() => ({ card: undefined }));
    if (card) change(card.replace(/\W/g, ''));
  };

  return (
    <View>
      <Row style={styles.row}>
        <Text style={styles.label}>银行卡号</Text>
        <AppTextInput
          style={styles.input}
          value={number}
          onChangeText={change}
          onSubmitEditing={() => void run(saveTyped)}
          placeholder="请输入银行卡号"
          placeholderTextColor={placeholderTextColor}
          keyboardType="numeric"
          returnKeyType="done"
          accessibilityLabel="银行卡号"
        />
        <TouchableOpacity
          style={styles.camera}
          onPress={() => void run(photograph)}
          accessibilityRole="button"
          accessibilityLabel="拍照识别"
        >
          <Camera size={22} color={primaryColor} />
        </TouchableOpacity>
      </Row>
      <Button
        transparent
        style={styles.history}
        onPress={() => navigate('WorkersBankHistory', { workerId, confirm: saveEarlier })}
      >
        历史工资卡
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    minHeight: 56,
    marginTop: spaces.edge,
    paddingLeft: spaces.m,
    backgroundColor: whiteColor,
  },
  label: { fontSize: fontSizes.body, fontWeight: 'bold' },
  input: { flex: 1, minHeight: touchSize, marginLeft: spaces.m, fontSize: 16 },
  camera: { width: 54, height: touchSize, alignItems: 'center', justifyContent: 'center' },
  history: { alignSelf: 'flex-end' },
});
