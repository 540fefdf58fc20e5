import { ScrollView, StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Divider } from '~/components/layout/Dividers';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useUrge } from '~/screens/Safety/shared/useUrge';
import { ExceptionProjectType } from '~/screens/Supervision/shared/exceptionKinds';
import type { OverdueCheck } from '~/services/Safety/safety';
import { useStores } from '~/stores/useStores';
import { grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** A check that is late: whoever is to make it can be called or urged. */
export default function SafetyRiskCheckDetail({ route }: ScreenProps<'SafetyRiskCheckDetail'>) {
  const { id } = route.params;
  const { safetyStore } = useStores();
  const { data, loading, reload } = useLoaded(() => safetyStore.fetchSecurityCheck({ id }), id);
  return (
    <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
      {() => data && <LateCheck record={{ ...data, id }} />}
    </LoadState>
  );
}

function LateCheck({ record }: { record: OverdueCheck }) {
  const { safetyStore } = useStores();
  const { id, projectId, name, remark, todoRemark, examiner, examinerId, examinerPhone } = record;
  const [urge, urgeSheet] = useUrge({
    lookup: { outId: id, projectId, exceptionType: ExceptionProjectType.ANJCCSWJX },
    name: examiner,
    phone: examinerPhone,
    send: (flag, earlier) =>
      safetyStore.fetchUrgeCheck({
        ...flag,
        projectId,
        id: earlier?.outId || id,
        name,
        checkUserName: examiner,
        checkUserId: examinerId,
        checkUserPhone: examinerPhone,
      }),
  });
  return (
    <>
      <ScrollView>
        <View style={styles.card}>
          <View style={styles.line}>
            <Text style={styles.name}>{name || '-'}</Text>
            <Text style={styles.note}>{todoRemark}</Text>
          </View>
          <Divider />
          <Text style={styles.remark}>{remark || '暂无说明'}</Text>
        </View>
      </ScrollView>
      <FooterButton text="催办" onPress={urge} />
      {urgeSheet}
    </>
  );
}

const styles = StyleSheet.create({
  card: { margin: spaces.edge, paddingHorizontal: spaces.edge, borderRadius: 8, backgroundColor: whiteColor },
  line: { flexDirection: 'row', alignItems: 'center', gap: spaces.s, paddingVertical: spaces.edge },
  name: { flex: 1, fontSize: fontSizes.title, fontWeight: 'bold' },
  note: { fontSize: fontSizes.note, color: grayTextColor },
  remark: { paddingVertical: spaces.edge, fontSize: fontSizes.body, lineHeight: 22 },
});
