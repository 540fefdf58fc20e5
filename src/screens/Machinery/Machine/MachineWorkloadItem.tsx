import { StyleSheet } from 'react-native';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { SheetGrid, SheetInputRow, SheetLine, SheetSelectRow } from '~/screens/Machinery/shared/SheetRows';
import type { PickedMachine } from '~/services/Machinery/machinery';
import { dangerColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { periodsText, type WorkTimes } from './dayParts';

export type MachineRow = PickedMachine & { workingHours?: string; content?: string; times?: WorkTimes };

interface MachineWorkloadItemProps {
  data: MachineRow;
  index: number;
  onChange: (fields: MachineRow) => void;
  deleteMaterial: () => void;
}

/** One machine of the quick register. */
export const MachineWorkloadItem = ({ data, index, onChange, deleteMaterial }: MachineWorkloadItemProps) => (
  <SheetGrid>
    <SheetLine isEdit title={`台班${index + 1}`} titleStyle={styles.heading}>
      <Text style={styles.remove} accessibilityRole="button" onPress={deleteMaterial}>
        删除
      </Text>
    </SheetLine>
    <SheetInputRow spaceBetween title="机械名称" showData={data.materialName} />
    <SheetInputRow spaceBetween title="型号" showData={data.specification} />
    <SheetInputRow
      isEdit
      required
      spaceBetween
      title="合计时长（小时）"
      keyboardType="numeric"
      showData={data.workingHours}
      onChange={(workingHours) => onChange({ workingHours })}
    />
    <SheetSelectRow
      isEdit
      required={false}
      spaceBetween
      title="作业时间"
      showData={periodsText(data.times)}
      onSelect={() => navigate('SelectWorkingHours', { data: data.times, onSelect: (times) => onChange({ times }) })}
    />
    <SheetInputRow
      isEdit
      vertical
      title="作业内容"
      placeholder="请输入作业内容描述"
      showData={data.content}
      onChange={(content) => onChange({ content })}
    />
  </SheetGrid>
);

const styles = StyleSheet.create({
  heading: { flex: 1, fontWeight: 'bold' },
  remove: { padding: spaces.edge, color: dangerColor },
});
