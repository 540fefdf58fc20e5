import HardHat from 'lucide-react-native/icons/hard-hat';
import IdCard from 'lucide-react-native/icons/id-card';
import Phone from 'lucide-react-native/icons/phone';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ActionBar } from '~/components/controls/ActionBar';
import { Button } from '~/components/controls/Button';
import { useFollowing } from '~/components/hooks/useFollowing';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { Avatar } from '~/components/media/Avatar';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { IconInfoRow } from '~/screens/Workforce/shared/IconInfoRow';
import { ListSection } from '~/screens/Workforce/shared/ListSection';
import { StarMark } from '~/screens/Workforce/shared/WorkerRow';
import { BLACKLISTED, STARRED } from '~/services/Workforce/worker';
import { useStores } from '~/stores/useStores';
import { dangerColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { dial } from '~/utils/dial';
import { Toast } from '~/utils/feedback';

/** A worker of the library or the blacklist: who he is, how to reach him, and whether to employ him again. */
export default function WorkersDetail({ route: { key, params } }: ScreenProps<'WorkersDetail'>) {
  const { workers } = useStores();
  const { baseId } = params;
  const [known] = useFollowing(baseId, () =>
    [params.info, workers.selectedWorkerItem].find((one) => one?.baseId === baseId),
  );
  const { data, isLoaded, loading, reload } = useLoaded(() => workers.getWorkerInfo(baseId), baseId);
  const [type, setType] = useFollowing([baseId, data?.type ?? known?.type] as const, ([, given]) => given);
  if (!isLoaded || !data || isEmptyRecord(data)) return <LoadState loading={loading} onRefresh={reload} isGone />;

  /** The store acts on whom it has selected: since this page opened that may have become somebody else. */
  const on = (action: () => Promise<unknown>, typeAfter?: number) => async () => {
    workers.selectWorker({ ...data, baseId, type });
    await action();
    setType(typeAfter);
  };
  const star = {
    text: type === STARRED ? '移除星标' : '标记星标',
    onPress: on(() => workers.changeStar(), type ? 0 : STARRED),
  };
  const remove = {
    text: '删除',
    isDanger: true,
    onPress: on(async () => {
      await workers.deleteWorker();
      Toast.show(`已经删除${data.name ?? ''}`);
      closeScreen(key);
    }, type ?? undefined),
  };
  const actions =
    type === BLACKLISTED
      ? [remove, { text: '移出黑名单', onPress: on(() => workers.removeBlack(), 0) }]
      : [remove, { text: '移入黑名单', onPress: on(() => workers.addBlack(), BLACKLISTED) }, star];

  return (
    <View style={styles.page}>
      <ScrollView style={styles.page}>
        <Row style={styles.top}>
          <Avatar isAvatar src={data.headPhoto} />
          <View style={styles.who}>
            <Row style={styles.names}>
              <Text style={styles.name}>{data.name || '-'}</Text>
              {type === STARRED && <StarMark />}
            </Row>
            {type === BLACKLISTED && <Text style={styles.black}>已在黑名单中</Text>}
          </View>
          <Button bordered onPress={() => void dial(data.phone)} style={styles.call}>
            拨打电话
          </Button>
        </Row>
        <ListSection title="实名信息">
          <IconInfoRow title="身份证号" icon={IdCard} content={data.idCard} />
          <IconInfoRow title="手机号" icon={Phone} content={data.phone} />
          <IconInfoRow title="技普工" icon={HardHat} content={data.workerTypeText} noBorder />
        </ListSection>
      </ScrollView>
      <ActionBar actions={actions} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  top: { alignItems: 'center', padding: spaces.m, backgroundColor: whiteColor },
  who: { flex: 1, marginHorizontal: spaces.edge },
  names: { alignItems: 'center' },
  name: { flexShrink: 1, marginRight: spaces.s, fontSize: 20, fontWeight: 'bold' },
  black: { marginTop: 2, color: dangerColor },
  call: { alignSelf: 'center' },
});
