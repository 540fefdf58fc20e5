import { StyleSheet, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { PictureTile } from '~/components/media/PictureTile';
import { handlePreviewImage } from '~/components/media/previews';
import { Text } from '~/components/text/Text';
import type { WorkerCredential, WorkerFootprint, WorkerHours, WorkerTraining } from '~/services/Workforce/roster';
import { dividerColor, grayTextColor } from '~/theme/colors';
import { DINProBoldFont, fontSizes, spaces } from '~/theme/sizes';
import { InfoRows } from './WorkerInfoCard';

export const HoursSummary = ({ hours }: { hours: WorkerHours }) => (
  <Row style={styles.hours}>
    <Hours value={hours.yesterdayDuration} label="昨日工时" />
    <Hours value={hours.monthAvgDuration} label="月平均工时" />
    <Hours value={hours.avgDuration} label="总平均工时" />
  </Row>
);

const Hours = ({ value, label }: { value?: number | string | null; label: string }) => (
  <View style={styles.figure}>
    <Text style={styles.number}>{value ?? '-'}</Text>
    <Text style={styles.gray}>{label}</Text>
  </View>
);

export const CredentialItem = ({ credential }: { credential: WorkerCredential }) => {
  const { effectiveBeginDate, effectiveEndDate } = credential;
  const pictures = (credential.credentialUrls ?? []).filter((url) => typeof url === 'string');
  return (
    <View style={styles.item}>
      <Text bold>{credential.name || '-'}</Text>
      <InfoRows
        rows={[
          ['操作类别', credential.opTypeText],
          ['资格证号', credential.credentialNo],
          ['发证机关', credential.issuingOffice],
          [
            '证件有效期',
            (effectiveBeginDate || effectiveEndDate) && `${effectiveBeginDate ?? ''}~${effectiveEndDate ?? ''}`,
          ],
        ]}
      />
      {pictures.length > 0 && (
        <Row style={styles.pictures}>
          <Text style={[styles.gray, styles.pictureLabel]}>证件图片</Text>
          <PictureTile
            src={pictures[0] as string}
            size={80}
            style={styles.picture}
            onPress={() => handlePreviewImage(pictures as string[], 0)}
          />
        </Row>
      )}
    </View>
  );
};

export const FootprintItem = ({ footprint, hasLine }: { footprint: WorkerFootprint; hasLine?: boolean }) => (
  <View style={[styles.item, hasLine && styles.line]}>
    <Row style={styles.apart}>
      <Text style={styles.name}>{footprint.projectName || '-'}</Text>
      <Text>{footprint.teamName}</Text>
    </Row>
    <Row style={styles.apart}>
      <Text style={styles.gray}>{`进场时间:${footprint.approachDate ?? '-'}`}</Text>
      {footprint.departureDate ? <Text style={styles.gray}>{`离场时间:${footprint.departureDate}`}</Text> : null}
    </Row>
  </View>
);

export const TrainingItem = ({ training, hasLine }: { training: WorkerTraining; hasLine?: boolean }) => (
  <View style={[styles.item, hasLine && styles.line]}>
    <Text>{training.projectName || '-'}</Text>
    <Row style={styles.apart}>
      <Text style={styles.gray}>{`培训时间：${training.dateStr ?? '-'}`}</Text>
      <Text style={styles.gray}>{`培训类型：${training.typeText ?? '-'}`}</Text>
    </Row>
  </View>
);

const styles = StyleSheet.create({
  hours: { paddingVertical: spaces.s },
  figure: { flex: 1, alignItems: 'center' },
  number: { fontFamily: DINProBoldFont, fontSize: 22, lineHeight: 28 },
  gray: { fontSize: fontSizes.note, color: grayTextColor },
  item: { paddingHorizontal: spaces.xs, paddingVertical: spaces.s },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: dividerColor },
  apart: { justifyContent: 'space-between', marginTop: 2 },
  name: { flex: 1, marginRight: spaces.edge },
  pictures: { marginTop: spaces.xs },
  pictureLabel: { width: 92 },
  picture: { width: 140, height: 80 },
});
