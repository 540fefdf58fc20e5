import Camera from 'lucide-react-native/icons/camera';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { FieldRow } from '~/components/form/FieldRow';
import InputRow from '~/components/form/fields/InputRow';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useRunning } from '~/components/hooks/useRunning';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { Row } from '~/components/layout/Row';
import { pickerType } from '~/components/pickers/picker';
import { Text } from '~/components/text/Text';
import { identityIdCard } from '~/native/NativeBridge';
import { TeamPicker } from '~/screens/Workforce/shared/TeamPicker';
import type { TeamRecord } from '~/services/Workforce/team';
import type { EnteredWorker, PreInputWorker } from '~/services/Workforce/worker';
import { useStores } from '~/stores/useStores';
import { grayTextColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { alert } from '~/utils/feedback';
import { isSameId } from '~/utils/ids';
import { findLabel, workerTypes } from '~/utils/labels';

interface WorkerEntryFormProps {
  /** Who is corrected; missing for a new worker. */
  worker?: PreInputWorker;
  onSubmit: (worker: EnteredWorker) => Promise<unknown>;
}

/** Who a worker is and where he belongs, typed or read from his ID card. */
export function WorkerEntryForm({ worker, onSubmit }: WorkerEntryFormProps) {
  const { team } = useStores();
  const { projectId } = useFormProject(worker);
  const [name, setName] = useState(worker?.name ?? '');
  const [idCard, setIdCard] = useState(worker?.idCard ?? '');
  const [workerType, setWorkerType] = useState(worker?.workerType ?? undefined);
  const [home, setHome] = useState<TeamRecord | undefined>(worker);
  const [, run] = useRunning();
  const markChanged = useUnsavedWork();
  const save = useSaving();

  useEffect(() => {
    const chooseFirst = (teams: readonly TeamRecord[]) => {
      // Another project's team is the person's own choice, and so is one for a worker who has none.
      const first = worker ? undefined : teams.find((one) => !one.projectId || isSameId(one.projectId, projectId));
      if (first) setHome((chosen) => (chosen?.teamId ? chosen : first));
    };
    team.getAllTeamList().then(chooseFirst, () => {});
  }, [team, worker, projectId]);

  const scan = async () => {
    const card = await identityIdCard().catch(() => undefined);
    if (!card) return;
    if (!card.id) return alert('身份证识别错误');
    markChanged();
    setName(card.name ?? '');
    setIdCard(card.id);
  };
  useHeaderButton('识别身份证', scan, { icon: Camera });

  const chooseType = async () => {
    const type = await pickerType({
      pickerData: workerTypes,
      selectedValue: findLabel(workerTypes, workerType)?.label,
    });
    markChanged();
    setWorkerType(type?.value);
  };

  const submit = () =>
    save({
      check: () => {
        if (!name.trim()) return '请输入姓名';
        if (!idCard.trim()) return '请输入身份证号';
      },
      send: () =>
        onSubmit({
          // A keyboard adds blanks and types a small x, with which nobody would be found on the blacklist.
          name: name.trim(),
          idCard: idCard.trim().toUpperCase(),
          workerType,
          departmentId: home?.departmentId,
          teamId: home?.teamId,
          // The teams on offer belong to all projects.
          projectId: home?.projectId || projectId,
        }),
    });

  const type = (set: (text: string) => void) => (text: string | number | null) => {
    markChanged();
    set(String(text ?? ''));
  };
  return (
    <View style={styles.page}>
      <FormScrollView>
        <Text style={styles.divider}>身份信息</Text>
        <View style={styles.rows}>
          <InputRow
            label="姓名"
            placeholder="真实姓名"
            value={name}
            onChange={type(setName)}
            noBorder={false}
            isSpace={false}
          />
          <InputRow
            label="身份证号"
            placeholder="请输入身份证号"
            value={idCard}
            onChange={type(setIdCard)}
            noBorder={false}
            isSpace={false}
          />
          <FieldRow
            label="技普工"
            value={findLabel(workerTypes, workerType)?.label}
            placeholder="未选择"
            hasArrow
            onPress={() => void run(chooseType)}
          />
        </View>
        <Text style={styles.divider}>项目/班组信息</Text>
        <View style={styles.rows}>
          <FieldRow label="所属项目" value={home?.projectName || '-'} noBorder={false} isSpace={false} />
          <FieldRow label="所属班组">
            <Row style={styles.team}>
              <Text style={styles.teamName}>{home?.teamName || home?.name || '-'}</Text>
              <TeamPicker
                all
                defaultValue={home?.teamId}
                onSelect={(chosen) => {
                  markChanged();
                  setHome(chosen);
                }}
              >
                <Text style={styles.change}>修改</Text>
              </TeamPicker>
            </Row>
          </FieldRow>
        </View>
      </FormScrollView>
      <FooterButton text="提交" onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  divider: { paddingHorizontal: spaces.m, paddingVertical: spaces.s, fontSize: fontSizes.note, color: grayTextColor },
  rows: { paddingHorizontal: spaces.m, backgroundColor: whiteColor },
  team: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  teamName: { flexShrink: 1, fontSize: fontSizes.title, color: normalColor, textAlign: 'right' },
  change: { marginVertical: -12, paddingVertical: 12, paddingLeft: spaces.edge, fontSize: 16, color: primaryColor },
});
