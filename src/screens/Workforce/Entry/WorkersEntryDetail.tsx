import Building2 from 'lucide-react-native/icons/building-2';
import HardHat from 'lucide-react-native/icons/hard-hat';
import IdCard from 'lucide-react-native/icons/id-card';
import Users from 'lucide-react-native/icons/users';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useTagRefresh } from '~/components/hooks/tagRefresh';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useHere } from '~/components/hooks/useHere';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { Avatar } from '~/components/media/Avatar';
import { LoadState } from '~/components/states/LoadState';
import { FormatStatus } from '~/components/text/FormatStatus';
import { Text } from '~/components/text/Text';
import { closeScreen, navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { IconInfoRow } from '~/screens/Workforce/shared/IconInfoRow';
import { ListSection } from '~/screens/Workforce/shared/ListSection';
import { useStores } from '~/stores/useStores';
import { dangerColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** A worker who was entered into the project. */
export default function WorkersEntryDetail({ route: { key, params } }: ScreenProps<'WorkersEntryDetail'>) {
  const { preInput } = useStores();
  const { workerId } = params;
  const here = useHere();
  const { data, isLoaded, loading, reload } = useLoaded(() => preInput.getPreWorkerInfo(workerId), workerId);
  useTagRefresh('WorkerEntryDetailTag', reload);
  useHeaderButton(data && '编辑', async () => {
    // Right after a correction the page still shows what it was before.
    const workerInfo = loading === 0 ? data : await here(preInput.getPreWorkerInfo(workerId));
    if (workerInfo) navigate('WorkersEntryEdit', { workerInfo });
  });
  if (!isLoaded || !data) return <LoadState loading={loading} onRefresh={reload} isGone />;

  const remove = async () => {
    await preInput.removePreWorker(workerId);
    closeScreen(key);
  };
  return (
    <View style={styles.page}>
      <ScrollView style={styles.page}>
        <Row style={styles.top}>
          <Avatar isAvatar src={data.headPhoto} />
          <Text style={styles.name}>{data.name || '-'}</Text>
          <FormatStatus types="approachStates" type={data.approachState} style={styles.state}>
            {data.approachStateText}
          </FormatStatus>
        </Row>
        <ListSection title="身份信息">
          <IconInfoRow title="身份证号" icon={IdCard} content={data.idCard} />
          <IconInfoRow title="技普工" icon={HardHat} content={data.workerTypeText} noBorder />
        </ListSection>
        <ListSection title="项目/班组信息">
          <IconInfoRow title="所属项目" icon={Building2} content={data.projectName} />
          <IconInfoRow title="所属班组" icon={Users} content={data.teamName} noBorder />
        </ListSection>
      </ScrollView>
      <FooterButton bordered text="移除" onPress={remove} buttonStyle={styles.remove} textStyle={styles.danger} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  top: { alignItems: 'center', padding: spaces.m, backgroundColor: whiteColor },
  name: { flex: 1, marginHorizontal: spaces.edge, fontSize: 20, fontWeight: 'bold' },
  state: { fontSize: fontSizes.note },
  remove: { borderColor: dangerColor },
  danger: { color: dangerColor },
});
