import dayjs from 'dayjs';
import { useEffect, useLayoutEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { TwoButtonBar } from '~/components/controls/TwoButtonBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useRunning } from '~/components/hooks/useRunning';
import { useSaving } from '~/components/hooks/useSaving';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import { TabView } from '~/components/layout/TabView';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor } from '~/theme/colors';
import { refuse } from '~/utils/feedback';
import { quietly } from '~/utils/quietly';
import { CountPartForm } from './CountPartForm';
import { CountSheet } from './CountSheet';
import { type DraftOwner, keepDraft, readDraft } from './countDraft';
import { countKinds } from './countKinds';
import { countedPart, faultOfHeadcount } from './countRules';

const titles = ['点人员', '点机械'];

/** Counts who and what is on the site today, each at one part. */
export default function CountWorkerMachine({ navigation, route: { params } }: ScreenProps<'CountWorkerMachine'>) {
  const root = useStores();
  const { projectId, projectName } = useFormProject(params);
  // Also for who counts past midnight.
  const [day] = useState(() => dayjs());
  const date = day.format('YYYY-MM-DD');
  const [sheets] = useState(() => ({
    worker: new CountSheet(root, { kind: countKinds.worker, projectId }),
    machine: new CountSheet(root, { kind: countKinds.machine, projectId }),
  }));
  const both = Object.values(sheets);
  const [isRestored, setRestored] = useState(false);
  const [tab, setTab] = useState(0);

  const ownerOf = async (): Promise<DraftOwner> => ({ userId: await root.getUserId(), projectId, currentDate: date });
  const beginWith = (headcount?: Awaited<ReturnType<typeof readDraft>>) => {
    sheets.worker.begin(headcount?.worker);
    sheets.machine.begin(headcount?.machine);
    quietly(...both.map((sheet) => sheet.complete()));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, before anything is shown
  useEffect(() => {
    (async () => {
      beginWith(await readDraft(await ownerOf()));
      setRestored(true);
    })();
  }, []);

  useLayoutEffect(
    () => navigation.setOptions({ title: `${day.format('MM月DD日')}${titles[tab]}` }),
    [navigation, day, tab],
  );
  useHeaderButton('历史记录', () => push('CountWorkerMachineHistory', { projectId, projectName }));
  useLeaveGuard(() => both.some((sheet) => sheet.isChanged) && confirmLoss());

  const save = useSaving();
  const [, run] = useRunning();
  const headcount = () => ({ worker: sheets.worker.counted, machine: sheets.machine.counted });
  const keep = () =>
    save({
      send: async () => (await keepDraft(await ownerOf(), headcount())) || refuse('保存失败，请重试'),
      done: '保存成功',
    });
  const submit = () =>
    save({
      check: () => faultOfHeadcount(sheets.worker.counted, sheets.machine.counted),
      send: () =>
        root.diaryStore.commitCountAddRequest({
          projectId,
          date,
          workerList: countedPart(sheets.worker.counted),
          machineryList: countedPart(sheets.machine.counted),
        }),
      done: '提交成功',
      onSaved: async () => keepDraft(await ownerOf()),
      next: () => beginWith(),
    });

  return (
    <View style={styles.page}>
      <View style={styles.page}>
        {isRestored && (
          <TabView
            onChangeTab={({ i }) => {
              Keyboard.dismiss();
              setTab(i);
            }}
            pages={both.map((sheet, i) => ({
              heading: titles[i],
              content: <CountPartForm sheet={sheet} projectName={projectName} />,
            }))}
          />
        )}
      </View>
      <TwoButtonBar leftText="保存当前数据" rightText="提交" onLeft={() => run(keep)} onRight={() => run(submit)} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: newBackgroundColor } });
