import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { PictureViewer } from '~/components/media/PictureViewer';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { addressesOf } from '~/screens/Safety/shared/pictures';
import { useUrge } from '~/screens/Safety/shared/useUrge';
import { ExceptionProjectType } from '~/screens/Supervision/shared/exceptionKinds';
import type { OpenRectification } from '~/services/Safety/safety';
import { useStores } from '~/stores/useStores';
import { grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';

/** Something that is to be put right: whoever is to do it can be called or urged. */
export default function SafetyRiskDetail({ route }: ScreenProps<'SafetyRiskDetail'>) {
  const { id } = route.params;
  const { safetyStore } = useStores();
  const { data, loading, reload } = useLoaded(() => safetyStore.fetchRectify({ id }), id);
  return (
    <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
      {() => data && <Rectification record={{ ...data, id }} />}
    </LoadState>
  );
}

function Rectification({ record }: { record: OpenRectification }) {
  const { safetyStore } = useStores();
  const { id, projectId, remark, checkUserId, checkUserName, rectifyUserId, rectifyUserName, rectifyPhone } = record;
  const [urge, urgeSheet] = useUrge({
    lookup: { outId: id, projectId, exceptionType: ExceptionProjectType.ZGCSWWC },
    name: rectifyUserName,
    phone: rectifyPhone,
    send: (flag, earlier) =>
      safetyStore.fetchUrgeRectify({
        ...flag,
        projectId,
        id: earlier?.outId || id,
        name: remark,
        checkUserName,
        checkUserId,
        rectifyUserId,
        rectifyUserName,
        rectifyPhone,
      }),
  });
  const pictures = addressesOf(record.urls).map((url, index) => ({ url, name: `图片${index + 1}.png` }));
  return (
    <View style={styles.page}>
      <View style={styles.photos}>
        {pictures.length > 0 && <PictureViewer images={pictures} onTap={() => {}} backgroundColor={GRAY} />}
      </View>
      <View style={styles.lines}>
        {remark ? <Text style={styles.problem}>{remark}</Text> : null}
        <Line label="整改人" value={rectifyUserName} />
        <Line label="整改截止" value={formatDate(record.rectifyTime, 'YYYY/MM/DD')} />
        <Line label="检查人" value={checkUserName} />
        <Line label="检查时间" value={formatDate(record.checkTime, 'YYYY/MM/DD HH:mm')} />
      </View>
      <FooterButton text="催办" onPress={urge} />
      {urgeSheet}
    </View>
  );
}

const Line = ({ label, value }: { label: string; value: unknown }) => (
  <View style={styles.line}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value ? String(value) : '-'}</Text>
  </View>
);

const GRAY = '#E9E9E9';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  photos: { flex: 1, overflow: 'hidden', backgroundColor: GRAY },
  lines: { padding: spaces.edge, gap: spaces.s },
  problem: { fontSize: fontSizes.title, lineHeight: 24, fontWeight: 'bold' },
  line: { flexDirection: 'row', gap: spaces.m },
  label: { width: 64, fontSize: fontSizes.body, color: grayTextColor },
  value: { flex: 1, fontSize: fontSizes.body },
});
