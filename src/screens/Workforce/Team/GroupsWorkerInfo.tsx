import { NavigationContainerRefContext } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useContext, useRef } from 'react';
import { RefreshControl, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { FieldRow } from '~/components/form/FieldRow';
import { useTagRefresh } from '~/components/hooks/tagRefresh';
import { useFollowing } from '~/components/hooks/useFollowing';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Chevron } from '~/components/layout/Chevron';
import { Row } from '~/components/layout/Row';
import { Avatar } from '~/components/media/Avatar';
import { ImageStrip } from '~/components/media/ImageStrip';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { FormatStatus } from '~/components/text/FormatStatus';
import { Text } from '~/components/text/Text';
import { liesBelowAnother, navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ListSection } from '~/screens/Workforce/shared/ListSection';
import type { TeamMemberDetail } from '~/services/Workforce/team';
import { useStores } from '~/stores/useStores';
import { grayTextColor, noteColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { Toast } from '~/utils/feedback';
import { GroupWorkerEdit } from '~/utils/permissions';
import { MemberSettings, PlainSettings } from './MemberSettings';
import { MemberSubitems } from './MemberSubitems';

/** One worker as a member of a team: how he is paid, for what, and to which card. */
export default observer(function GroupsWorkerInfo({ route: { params } }: ScreenProps<'GroupsWorkerInfo'>) {
  const { team } = useStores();
  const { workerId, teamId } = params;
  const { data, isLoaded, loading, reload } = useLoaded(
    () => team.getGroupWorkerInfo({ workerId, teamId }),
    [workerId, teamId],
  );
  useTagRefresh('GroupWorkerInfoTag', reload);
  useTagRefresh('ProjectSubItemsTag', reload);
  const [info, setInfo] = useFollowing(data);
  const mayEdit = useMayEdit();
  if (!isLoaded || !info || isEmptyRecord(info)) {
    return <LoadState loading={loading} onRefresh={reload} isGone />;
  }

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      refreshControl={<RefreshControl refreshing={loading === 1} onRefresh={reload} />}
    >
      <TouchableOpacity style={styles.top} onPress={() => navigate('GroupBaseInfo', params)} accessibilityRole="button">
        <Avatar isAvatar src={info.headPhoto} />
        <View style={styles.names}>
          <Row style={styles.line}>
            <Text style={styles.name}>{info.name || '-'}</Text>
            <Text style={styles.project}>{info.projectName}</Text>
          </Row>
          <Row style={styles.line}>
            <Text style={styles.team}>{info.teamName}</Text>
            <FormatStatus types="inGroupStates" type={info.inGroupState}>
              {info.inGroupStateText}
            </FormatStatus>
          </Row>
        </View>
        <Chevron />
      </TouchableOpacity>
      {mayEdit ? (
        <MemberSettings
          info={info}
          onEdit={async (changes, shown) => {
            await team.editWorker({ workerId, ...changes });
            setInfo((before) => ({ ...before, ...shown }));
            // A load that began before the change doesn't know of it.
            reload();
          }}
        />
      ) : (
        <PlainSettings info={info} />
      )}
      <WageCard info={info} workerId={workerId} />
      <MemberSubitems info={info} workerId={workerId} mayEdit={mayEdit} onChanged={reload} />
      <Entry info={info} />
      <View style={styles.agreement}>
        <FieldRow label="进场协议" value="" hasArrow onPress={() => Toast.show('暂无进场协议')} />
      </View>
      <SafeAreaView edges={['bottom']} />
    </ScrollView>
  );
});

/** While another project lies above, and while rights load, the last answer holds: a rate that is being typed stays. */
function useMayEdit() {
  const { permissionStore } = useStores();
  const showing = useContext(NavigationContainerRefContext);
  const mayEdit = useRef(false);
  const isGranted = permissionStore.checkPermission(GroupWorkerEdit);
  if (!liesBelowAnother(showing) && (isGranted || permissionStore.areRightsKnown)) mayEdit.current = isGranted;
  return mayEdit.current;
}

const WageCard = ({ info: { bankCard }, workerId }: { info: TeamMemberDetail; workerId: string }) => {
  const bankNo = bankCard?.bankCardNo ?? '';
  return (
    <ListSection title="工资卡信息">
      <Row style={styles.card}>
        <View style={styles.names}>
          {bankCard ? (
            <>
              <Text>{bankCard.openBank || '-'}</Text>
              <Text style={styles.cardNumber}>{bankNo || '-'}</Text>
            </>
          ) : (
            <Text style={styles.none}>尚未添加银行卡</Text>
          )}
        </View>
        <TouchableOpacity
          style={styles.link}
          onPress={() => navigate('WorkersBankAdd', { workerId, bankNo })}
          accessibilityRole="button"
        >
          <Text style={styles.linkText}>{bankCard ? '编辑' : '添加'}</Text>
        </TouchableOpacity>
      </Row>
    </ListSection>
  );
};

const Entry = ({ info: { approachVouches } }: { info: TeamMemberDetail }) => {
  const faces = (approachVouches?.faceList ?? []).filter((url) => typeof url === 'string' && url !== '');
  return (
    <ListSection title="进场信息">
      <Row style={styles.entry}>
        <Text style={styles.none}>进场时间</Text>
        <Text>{String(formatDate(approachVouches?.approachTime) || '-')}</Text>
      </Row>
      <ImageStrip imageUrls={faces as string[]} imageSize={72} bothSidesSpace={spaces.m * 2} style={styles.faces} />
    </ListSection>
  );
};

const styles = StyleSheet.create({
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: spaces.m,
    marginBottom: 12,
    backgroundColor: whiteColor,
  },
  names: { flex: 1, marginHorizontal: spaces.edge },
  line: { alignItems: 'center', flexWrap: 'wrap' },
  name: { marginRight: spaces.s, fontSize: 20, fontWeight: 'bold' },
  project: { flexShrink: 1, fontSize: fontSizes.note, color: grayTextColor },
  team: { marginRight: spaces.s, fontSize: fontSizes.body },
  card: { alignItems: 'center', paddingBottom: spaces.s, paddingLeft: spaces.xs },
  cardNumber: { marginTop: 2, fontSize: 16, color: noteColor },
  link: { minWidth: touchSize, minHeight: touchSize, paddingHorizontal: spaces.m, justifyContent: 'center' },
  linkText: { color: primaryColor },
  none: { color: grayTextColor },
  entry: { justifyContent: 'space-between', paddingHorizontal: spaces.m, paddingBottom: spaces.edge },
  faces: { marginTop: 0, paddingHorizontal: spaces.m, paddingBottom: spaces.m },
  agreement: { marginVertical: 12, paddingHorizontal: spaces.m, backgroundColor: whiteColor },
});
