import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useRunning } from '~/components/hooks/useRunning';
import { useSaving } from '~/components/hooks/useSaving';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { SectionTitle } from '~/screens/Diary/shared/SectionTitle';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { confirm } from '~/utils/feedback';
import { quietly } from '~/utils/quietly';
import { PositionRow } from './CountPartForm';
import { type CountLine, CountSheet } from './CountSheet';
import { CountTable } from './CountTable';
import { countKindOf } from './countKinds';
import { givenFirst, isCounted, isHalfCounted, itemOf, placedAt } from './countRules';
import { PresetHint, useChooseButton } from './PresetHint';

const all = () => true;

/** The people or machines of a diary: those of the day's headcounts, and what is counted here at one more part. */
export default observer(function WorkerProblemEdit({ route: { params } }: ScreenProps<'WorkerProblemEdit'>) {
  const root = useStores();
  const { projectId } = useFormProject(params);
  const [first] = useState(() => params.originalList?.find(({ isSynch }) => !isSynch)?.position ?? '');
  const [sheet] = useState(() => {
    const settings = { kind: countKindOf(params.viewType), projectId, merge: givenFirst };
    return new CountSheet(root, settings, { position: first, itemList: params.originalList });
  });
  const complete = () => quietly(sheet.complete(all));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(complete, []);
  useChooseButton(sheet);
  useLeaveGuard(() => sheet.isChanged && confirmLoss());

  const [, run] = useRunning();
  const drop = ({ row: dropped }: CountLine) =>
    run(async () => {
      await confirm('从“点人员点机械”同步的内容仅支持删除，不可修改，是否删除该条数据？', '提示', {
        confirm: '删除',
        isDanger: true,
      });
      sheet.drop((row) => row.isSynch === 1 && itemOf(row) === itemOf(dropped));
      complete();
    });

  const save = useSaving();
  const submit = () => {
    const { position } = sheet;
    const rows = sheet.rows.filter(isCounted);
    return save({
      check: () => (position ? (rows.some(isHalfCounted) ? '请完善输入信息' : undefined) : '请完善施工部位信息'),
      send: async () => params.confirmBack?.(placedAt(rows, position, position !== first)),
    });
  };

  return (
    <View style={styles.page}>
      <FormScrollView style={styles.page} contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <SectionTitle label="施工部位" />
          <PositionRow sheet={sheet} label="本次新增部位" />
        </View>
        <SynchronisedParts sheet={sheet} />
        <View style={styles.card}>
          <SectionTitle label={`${sheet.kind.subject}详情`} style={styles.title} />
          <CountTable sheet={sheet} isGrouped onPressSynchronised={drop} />
          <RetryLine loading={sheet.loading} onRetry={complete} />
        </View>
      </FormScrollView>
      <FooterButton text="确定" onPress={submit} />
      <PresetHint sheet={sheet} />
    </View>
  );
});

const SynchronisedParts = observer(function SynchronisedParts({ sheet }: { sheet: CountSheet }) {
  const rows = sheet.rows.filter(({ isSynch }) => isSynch === 1);
  if (!rows.length) return null;
  return (
    <View style={styles.card}>
      <SectionTitle label="已同步部位" />
      <Text style={styles.parts}>{[...new Set(rows.flatMap(({ positions }) => positions ?? []))].join('; ')}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  content: { gap: spaces.s, paddingVertical: spaces.s },
  card: { padding: spaces.edge, backgroundColor: whiteColor },
  title: { marginBottom: spaces.edge },
  parts: { marginTop: spaces.s, fontSize: fontSizes.body, lineHeight: 22 },
});
