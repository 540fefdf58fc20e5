import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { ConfirmDialog } from '~/components/dialogs/ConfirmDialog';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useSaving } from '~/components/hooks/useSaving';
import { useStable } from '~/components/hooks/useStable';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { PlanActualRow } from '~/services/Diary/diary';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor, primaryColor, whiteColor } from '~/theme/colors';
import { quietly } from '~/utils/quietly';
import { type AmountField, type CountLine, CountSheet } from './CountSheet';
import { countKinds } from './countKinds';
import { isCounted, toCount } from './countRules';
import { MachineProblemTable } from './MachineProblemTable';
import {
  faultOfProblems,
  hasRectifier,
  hasShortage,
  nextQuestion,
  withAmount,
  withRectifier,
  withShortage,
  withStatus,
} from './machineProblemRules';
import { PresetHint, useChooseButton } from './PresetHint';

const all = () => true;

/** The machines of a day, and how each shortage is made up for. */
export default function MachineProblemEdit({ route: { params } }: ScreenProps<'MachineProblemEdit'>) {
  const root = useStores();
  const { projectId } = useFormProject(params);
  const [sheet] = useState(
    () =>
      new CountSheet(
        root,
        { kind: countKinds.machine, projectId },
        { itemList: params.originalList?.map(withShortage) },
      ),
  );
  const [asked, setAsked] = useState<CountLine>();
  // As it was before the figure that is being typed: on its way, 12 is 1 for a moment.
  const before = useRef<PlanActualRow>(undefined);
  const complete = () => quietly(sheet.complete(all));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(complete, []);
  useChooseButton(sheet, whiteColor);
  useLeaveGuard(() => sheet.isChanged && confirmLoss());

  const change = (line: CountLine, row: PlanActualRow) => {
    before.current = undefined;
    sheet.change(line, row);
  };
  const type = useStable((line: CountLine, field: AmountField, text: string) => {
    before.current ??= line.row;
    const { planAmount, actualAmount } = line.row;
    sheet.change(line, withAmount(before.current, { planAmount, actualAmount, [field]: toCount(text) }));
  });
  const leave = useStable((line: CountLine) => {
    before.current = undefined;
    if (hasShortage(line.row)) setAsked(line);
  });
  const pickRectifier = (line: CountLine) => {
    const { rectifierId, rectifierName, rectifierSelected } = line.row;
    navigate('Organization', {
      title: '指派整改人',
      projectId,
      type: 1,
      hideNoSelect: false,
      checkedList:
        rectifierSelected === 1 && rectifierId ? [{ userId: rectifierId, userName: rectifierName }] : undefined,
      confirm: (people) => change(line, withRectifier(line.row, people)),
    });
  };
  const askNext = useStable((line: CountLine) => {
    const question = nextQuestion(line.row);
    if (question === 'status') setAsked(line);
    else if (question) pickRectifier(line);
  });
  const answer = (status: 0 | 1) => {
    if (!asked) return;
    setAsked(undefined);
    const needsRectifier = status === 0 && !hasRectifier(asked.row);
    change(asked, withStatus(asked.row, status));
    if (needsRectifier) pickRectifier(asked);
  };
  const setPhotos = useStable((line: CountLine, photos: PlanActualRow['photos']) => {
    // They may have been uploaded after the figures were put right.
    if (hasShortage(line.row)) change(line, { ...line.row, photos });
  });
  const actions = useMemo(() => ({ type, leave, askNext, setPhotos }), [type, leave, askNext, setPhotos]);

  const save = useSaving();
  const submit = () =>
    save({
      check: () => faultOfProblems(sheet.rows),
      send: async () => params.confirmBack?.(sheet.rows.filter(isCounted)),
    });

  return (
    <View style={styles.page}>
      <MachineProblemTable sheet={sheet} isUpdate={Boolean(params.update)} actions={actions} onRetry={complete} />
      <FooterButton text="确定" onPress={submit} />
      <PresetHint sheet={sheet} />
      <ConfirmDialog
        visible={Boolean(asked)}
        title="问题是否已整改"
        leftText="已整改"
        rightText="未整改"
        leftTextStyle={styles.answer}
        rightTextStyle={styles.answer}
        checkBackgroundAway={false}
        onLeftClick={() => answer(1)}
        onRightClick={() => answer(0)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  answer: { color: primaryColor, fontWeight: 'bold' },
});
