import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useSaving } from '~/components/hooks/useSaving';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { getToday } from '~/utils/date';
import { quietly } from '~/utils/quietly';
import { CountPartForm } from './CountPartForm';
import { CountSheet } from './CountSheet';
import { countKindOf } from './countKinds';
import { countedPart, isHalfCounted } from './countRules';

/** Changes what was counted at one part. */
export default function CountDetailEdit({ route: { params } }: ScreenProps<'CountDetailEdit'>) {
  const root = useStores();
  const { projectId, projectName } = useFormProject(params);
  const [date] = useState(() => params.currentDate || getToday());
  const [sheet] = useState(
    () =>
      new CountSheet(
        root,
        { kind: countKindOf(params.listType), projectId },
        { position: params.countPosition, itemList: params.countAddList },
      ),
  );
  useEffect(() => quietly(sheet.complete()), [sheet]);
  useLeaveGuard(() => sheet.isChanged && confirmLoss());

  const save = useSaving();
  const submit = () => {
    const counted = countedPart(sheet.counted);
    const { position, itemList } = counted;
    return save({
      check: () => (!position || !itemList?.length || itemList.some(isHalfCounted) ? '请完善输入信息' : undefined),
      send: () => root.diaryStore.commitCountEditRequest({ projectId, id: params.id, date, ...counted }),
      done: '提交成功',
      onSaved: params.onRefresh,
    });
  };

  return (
    <View style={styles.page}>
      <CountPartForm sheet={sheet} projectName={projectName} />
      <FooterButton text="确定" onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
