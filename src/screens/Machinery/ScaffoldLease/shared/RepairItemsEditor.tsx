import { StyleSheet, View } from 'react-native';
import { LinesSheet } from '~/components/dialogs/LinesSheet';
import { FieldRow } from '~/components/form/FieldRow';
import InputRow from '~/components/form/fields/InputRow';
import { navigate } from '~/navigation/navigate';
import type { MaterialRow } from '~/services/Material/material';
import { dangerColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

interface RepairItemsEditorProps {
  /** The rows of one leased item that have a repair already. */
  data: readonly MaterialRow[];
  affirmCallBack: (entries: MaterialRow[]) => void;
  cancelCallBack: () => void;
}

/** What was repaired on a leased item, and how many of it. The sheet is there as long as it is drawn. */
export const RepairItemsEditor = ({ data, affirmCallBack, cancelCallBack }: RepairItemsEditorProps) => (
  <LinesSheet<MaterialRow>
    title="添加维修内容"
    subTitle="维修项"
    data={data}
    isComplete={({ repairName, count }) => Boolean(repairName && count)}
    onSave={affirmCallBack}
    onCancel={cancelCallBack}
    renderLine={(entry, change, { lines, isRefused }) => {
      const look = {
        required: true,
        noBorder: false,
        isSpace: false,
        showHint: isRefused,
        labelStyle: isRefused && styles.refused,
      };
      const choose = () =>
        navigate('SelectRepairContent', {
          callBack: (repairName) => change({ repairName }),
          selectedList: JSON.stringify(lines.filter(({ repairName }) => repairName)),
        });
      return (
        <View style={styles.fields}>
          <FieldRow {...look} label="维修项" hasArrow value={entry.repairName as string | undefined} onPress={choose} />
          <InputRow
            {...look}
            label="维修数量"
            placeholder="请输入"
            keyboardType="numeric"
            isNumDot
            value={entry.count}
            onChange={(count) => change({ count })}
          />
        </View>
      );
    }}
  />
);

const styles = StyleSheet.create({ fields: { paddingHorizontal: spaces.m }, refused: { color: dangerColor } });
