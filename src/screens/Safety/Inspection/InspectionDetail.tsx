import Download from 'lucide-react-native/icons/download';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { ImageGrid } from '~/components/media/ImageGrid';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { failureOf } from '~/framework/loading';
import { saveRemotePicToLocal } from '~/native/album';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { addressesOf } from '~/screens/Safety/shared/pictures';
import type { InspectionMeasure, InspectionRecordDetail } from '~/services/Safety/inspection';
import { useStores } from '~/stores/useStores';
import {
  containerBackgroundColor,
  dividerColor,
  grayTextColor,
  primaryColor,
  successColor,
  warningColor,
  whiteColor,
} from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { PhotoCarousel } from './PhotoCarousel';
import { RectifyMeasureModal } from './RectifyMeasureModal';

const [OPEN, DONE] = [0, 1];
const statusColors = [warningColor, primaryColor, successColor];

/** One patrol; whoever is responsible tells here what was done about it. */
export default function InspectionDetail({ route }: ScreenProps<'InspectionDetail'>) {
  const { id, problemDesc, onRefresh } = route.params;
  const { inspectionStore } = useStores();
  const { data, isLoaded, loading, reload } = useLoaded(() => inspectionStore.fetchInspectionDetail({ id }), id);
  const [isOpen, setOpen] = useState(false);
  // What it was before the last change would be worked on twice.
  if (!isLoaded || !data || failureOf(loading) || isEmptyRecord(data)) {
    return <LoadState loading={loading} isGone onRefresh={reload} />;
  }

  const finish = async (measure: InspectionMeasure) => {
    await inspectionStore.fetchInspectionProcess({ id, ...measure });
    setOpen(false);
    onRefresh?.();
    await reload();
  };
  return (
    <View style={styles.page}>
      <ScrollView>
        <Photos key={id} inspection={data} />
        {problemDesc ? <Text style={styles.problem}>{problemDesc}</Text> : null}
        {data.status === DONE && (
          <View style={styles.measure}>
            <Line label="整改措施：" value={data.processCaption} />
            <ImageGrid imageUrls={addressesOf(data.processPhotos)} />
            <Line label="整改人：" value={data.processor} />
            <Line label="整改完成时间：" value={data.processTime} />
          </View>
        )}
        <View style={styles.block}>
          <Line label="巡检人：" value={data.inspector} />
          <Line label="巡检时间：" value={data.time} />
          <Line label="整改责任人：" value={data.requiredProcessor} />
          <Line label="要求整改时间：" value={data.requiredTime} />
        </View>
      </ScrollView>
      {data.status === OPEN && <FooterButton text="完成整改" disabled={loading === 1} onPress={() => setOpen(true)} />}
      <RectifyMeasureModal visible={isOpen && data.status === OPEN} onClose={() => setOpen(false)} onSave={finish} />
    </View>
  );
}

function Photos({ inspection }: { inspection: InspectionRecordDetail }) {
  const urls = addressesOf(inspection.photos);
  const [shown, setShown] = useState(0);
  const [, run] = useRunning();
  const { width } = useScreenSize();
  return (
    <>
      {urls.length > 0 && (
        <PhotoCarousel pageSize={width} onPageChanged={setShown}>
          {urls.map((url) => (
            <Image key={url} source={{ uri: url }} style={[styles.photo, { width: width - 24 }]} />
          ))}
        </PhotoCarousel>
      )}
      <View style={styles.bar}>
        {inspection.statusText ? (
          <Text style={[styles.tag, { backgroundColor: statusColors[inspection.status ?? -1] ?? grayTextColor }]}>
            {inspection.statusText}
          </Text>
        ) : null}
        {urls.length > 1 && <Text style={styles.count}>{`${shown + 1}/${urls.length}`}</Text>}
        <TouchableOpacity
          style={styles.save}
          onPress={() => void run(() => urls[shown] && saveRemotePicToLocal(urls[shown]))}
          accessibilityRole="button"
        >
          <Download size={18} color={primaryColor} />
          <Text style={styles.saveText}>保存照片</Text>
        </TouchableOpacity>
      </View>
    </>
  );
}

const Line = ({ label, value }: { label: string; value?: string | null }) => (
  <Text style={styles.line}>
    <Text style={styles.label}>{label}</Text>
    {value || '-'}
  </Text>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  photo: { height: 434, margin: spaces.edge, borderRadius: 10, backgroundColor: containerBackgroundColor },
  bar: {
    minHeight: touchSize,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    paddingHorizontal: spaces.edge,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: dividerColor,
  },
  tag: {
    paddingHorizontal: spaces.s,
    borderRadius: 4,
    fontSize: fontSizes.note,
    lineHeight: 24,
    color: whiteColor,
    overflow: 'hidden',
  },
  count: { fontSize: fontSizes.note, color: grayTextColor },
  save: { minHeight: touchSize, marginLeft: 'auto', flexDirection: 'row', alignItems: 'center', gap: spaces.xs },
  saveText: { fontSize: fontSizes.body, color: primaryColor },
  problem: { padding: spaces.edge, fontSize: fontSizes.title, lineHeight: 24, fontWeight: 'bold' },
  measure: {
    marginHorizontal: spaces.edge,
    padding: spaces.edge,
    gap: spaces.xs,
    borderWidth: 1,
    borderColor: dividerColor,
    borderRadius: 8,
  },
  block: { padding: spaces.edge, gap: spaces.xs },
  line: { fontSize: fontSizes.body, lineHeight: 24 },
  label: { fontSize: fontSizes.body, color: grayTextColor },
});
