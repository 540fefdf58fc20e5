import Camera from 'lucide-react-native/icons/camera';
import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import ImagePickerField from '~/components/form/fields/ImagePickerField';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { RetryLine } from '~/components/states/RetryLine';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { ProblemStatusTag } from '~/screens/Diary/shared/ProblemStatusTag';
import type { PlanActualRow } from '~/services/Diary/diary';
import { touchSize } from '~/theme/sizes';
import { Amount, AmountCell, FIXED_COLOR } from './AmountCell';
import type { AmountField, CountLine, CountSheet } from './CountSheet';
import { hasShortage, isSettled, rectifierText, shortageText } from './machineProblemRules';

interface MachineProblemActions {
  type: (line: CountLine, field: AmountField, text: string) => void;
  leave: (line: CountLine) => void;
  askNext: (line: CountLine) => void;
  setPhotos: (line: CountLine, photos: PlanActualRow['photos']) => void;
}

interface MachineProblemTableProps {
  sheet: CountSheet;
  /** Rows that were settled before can only be read. */
  isUpdate: boolean;
  actions: MachineProblemActions;
  onRetry: () => void;
}

export const MachineProblemTable = observer(function MachineProblemTable({
  sheet,
  isUpdate,
  actions,
  onRetry,
}: MachineProblemTableProps) {
  const columns = useMemo((): TableColumn<CountLine>[] => {
    const isLocked = (line: CountLine) => isUpdate && isSettled(line.row);
    const amount = (title: string, field: AmountField): TableColumn<CountLine> => ({
      title,
      width: 64,
      align: 'center',
      render: (_, line) => (
        <AmountCell line={line} field={field} isFixed={isLocked(line)} onType={actions.type} onBlur={actions.leave} />
      ),
    });
    return [
      {
        title: '机械',
        width: 96,
        fixed: true,
        render: (_, line) => (
          <Text numberOfLines={2} style={isLocked(line) && styles.fixed}>
            {line.row.name || '-'}
          </Text>
        ),
      },
      amount('计划', 'planAmount'),
      amount('实际', 'actualAmount'),
      {
        title: '差异',
        width: 76,
        align: 'center',
        render: (_, line) => {
          if (isLocked(line)) return <Amount isGray value={line.row.diffAmount} />;
          const { text, color } = shortageText(line.row);
          return <Text style={{ color }}>{text}</Text>;
        },
      },
      {
        title: '整改人',
        width: 100,
        align: 'center',
        render: (_, line) => <RectifierCell line={line} isUpdate={isUpdate} onPress={actions.askNext} />,
      },
      {
        title: '照片',
        width: 84,
        align: 'center',
        render: (_, line) => {
          if (!isLocked(line) && !hasShortage(line.row)) return <Camera size={24} color="#CCCCCC" />;
          return (
            <ImagePickerField
              value={filesOf(line.row.photos)}
              onChange={(files) => actions.setPhotos(line, files)}
              imageMaxNum={20}
              preview={isLocked(line)}
            />
          );
        },
      },
    ];
  }, [isUpdate, actions]);

  return (
    <FormScrollView style={styles.page}>
      <DataTable
        hasEmpty={sheet.loading === 0}
        emptyTitle="暂无数据"
        columns={columns}
        dataSource={sheet.lines}
        rowKey="key"
        rowHeight={56}
        borderColor="#DDDDDD"
        headerStyle={styles.header}
      />
      <RetryLine loading={sheet.loading} onRetry={onRetry} />
    </FormScrollView>
  );
});

interface RectifierCellProps {
  line: CountLine;
  isUpdate: boolean;
  onPress: (line: CountLine) => void;
}

const RectifierCell = observer(function RectifierCell({ line, isUpdate, onPress }: RectifierCellProps) {
  const { row } = line;
  const { text, color } = rectifierText(row);
  return (
    <TouchableOpacity
      style={styles.rectifier}
      disabled={isUpdate && isSettled(row)}
      onPress={() => onPress(line)}
      accessibilityRole="button"
    >
      <Text numberOfLines={1} style={{ color }}>
        {text}
      </Text>
      {isUpdate && (row.status === 0 || isSettled(row)) && <ProblemStatusTag status={row.status} />}
    </TouchableOpacity>
  );
});

/** Pictures as the field for them reads them: by a name. */
const filesOf = (photos: PlanActualRow['photos']) =>
  photos?.map((photo, index) => ({
    name: `图片${index + 1}.png`,
    ...(typeof photo === 'string' ? { url: photo } : photo),
  }));

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { backgroundColor: '#F4F8FF' },
  fixed: { color: FIXED_COLOR },
  rectifier: { alignSelf: 'stretch', minHeight: touchSize, alignItems: 'center', justifyContent: 'center', gap: 2 },
});
