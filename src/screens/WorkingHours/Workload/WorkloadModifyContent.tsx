import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import TextareaField from '~/components/form/fields/TextareaField';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { Row } from '~/components/layout/Row';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { dangerColor, dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { type DayChange, totalOf, toUpdateList } from './changes';
import { WorkerAvatarStrip } from './WorkerAvatarStrip';

/** The last look at changed hours before they go to be approved. */
export default function WorkloadModifyContent({ route: { params } }: ScreenProps<'WorkloadModifyContent'>) {
  const { workload } = useStores();
  const { updateDict, workerList, teamId, unit = '', isBatch, confirm } = params;
  const [remark, setRemark] = useState('');
  const markChanged = useUnsavedWork();
  const save = useSaving();
  const submit = () =>
    save({
      send: () =>
        workload.submitWorkloadModifyList({
          teamId,
          baseIds: workerList.map(({ baseId }) => baseId),
          remark,
          updateList: toUpdateList(updateDict),
        }),
      done: '提交成功',
      onSaved: confirm,
    });

  return (
    <View style={styles.page}>
      <FormScrollView>
        {isBatch ? (
          <WorkerAvatarStrip
            data={workerList}
            onConfirm={() => navigate('WorkloadModifyWorkers', { workers: workerList, teamId })}
          />
        ) : (
          <Row style={styles.worker}>
            <Avatar small isAvatar src={workerList[0]?.headPhoto} />
            <Text style={styles.name}>{workerList[0]?.name || '-'}</Text>
          </Row>
        )}
        <View style={styles.rows}>
          {Object.values(updateDict).map((day) => (
            <ChangeRow key={day.date} day={day} unit={unit} />
          ))}
        </View>
        <View style={styles.remark}>
          <TextareaField
            label="备注"
            placeholder="请输入具体申报内容，如外墙，架子等"
            value={remark}
            onChange={(text) => {
              markChanged();
              setRemark(text ?? '');
            }}
          />
        </View>
      </FormScrollView>
      <FooterButton text="提交审批" onPress={submit} />
    </View>
  );
}

const ChangeRow = ({ day, unit }: { day: DayChange; unit: string }) => {
  const [year, month, date] = day.date.split('-');
  return (
    <Row style={styles.row}>
      <Text style={styles.date}>{`${month}月${date}日`}</Text>
      <Text style={styles.year}>{`${year}年`}</Text>
      <Text>修改为 </Text>
      <Text style={styles.hours}>{`${totalOf(day)}${unit}`}</Text>
    </Row>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  worker: { alignItems: 'center', padding: spaces.m, backgroundColor: whiteColor },
  name: { marginLeft: spaces.edge, fontSize: fontSizes.title, fontWeight: 'bold' },
  rows: { marginTop: spaces.edge, backgroundColor: whiteColor },
  row: {
    alignItems: 'baseline',
    marginLeft: spaces.m,
    paddingRight: spaces.m,
    paddingVertical: spaces.edge,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  date: { fontSize: 16 },
  year: { flex: 1, marginLeft: spaces.s, fontSize: fontSizes.small, color: grayTextColor },
  hours: { fontSize: 16, color: dangerColor },
  remark: { marginTop: spaces.edge, paddingHorizontal: spaces.m, backgroundColor: whiteColor },
});
