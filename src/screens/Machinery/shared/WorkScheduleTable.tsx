import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { FooterButton } from '~/components/controls/FooterButton';
import { TwoButtonBar } from '~/components/controls/TwoButtonBar';
import { HeaderWithCancelTitle } from '~/components/dialogs/HeaderWithCancelTitle';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { useRunning } from '~/components/hooks/useRunning';
import { confirmLoss, UNSAVED } from '~/components/hooks/useUnsavedWork';
import { ImageGrid } from '~/components/media/ImageGrid';
import { pickerTime } from '~/components/pickers/picker';
import { Text } from '~/components/text/Text';
import type { WorkSchedule } from '~/services/Machinery/machinery';
import { useStores } from '~/stores/useStores';
import { dangerColor, dividerColor, grayTextColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { confirm, Toast } from '~/utils/feedback';
import { SheetPhotoTextRow } from './SheetPhotoRows';
import { ClearButton, SheetGrid, SheetInputRow, SheetSelectRow } from './SheetRows';
import { hoursBetween, isGiven, leadingNumber } from './sheetRules';

const quantityTitles: Record<number, string> = { 1: '时长(小时)', 5: '台班数', 7: '里程(公里)', 6: '次数', 8: '数量' };
const ends = [
  { time: 'start', photo: 'startImageUrl', status: 'startStatus' },
  { time: 'end', photo: 'endImageUrl', status: 'endStatus' },
] as const;

let lastTempId = 0;
const newTempId = () => {
  lastTempId = Math.max(lastTempId + 1, Date.now());
  return lastTempId;
};

interface TableProps {
  periodType: number;
  value?: readonly WorkSchedule[] | null;
  isEdit?: boolean;
  onChange?: (rows: WorkSchedule[]) => void;
}

/** What a machine did during the day: periods in mode 1, quantities in the others. */
export function WorkScheduleTable({ periodType, value, isEdit, onChange }: TableProps) {
  // Kept above the editor's sheet, which begins anew after the camera.
  const [edited, setEdited] = useState<{ index: number; row: WorkSchedule; isChanged?: boolean }>();
  const [, run] = useRunning();
  const rows = (value ?? []).filter((row) => isEdit || isGiven(row.workingHours));
  const isTimed = periodType === 1;
  const names = isTimed ? ['开机', '停机'] : ['开始', '结束'];
  const quantityTitle = quantityTitles[periodType] ?? '数量';

  const change = (fields: WorkSchedule) =>
    setEdited((now) => now && { ...now, row: { ...now.row, ...fields }, isChanged: true });
  const pickTime = async (time: 'start' | 'end') => {
    const selectedValue = edited?.row[time] || dayjs().format('HH:mm');
    change({ [time]: await pickerTime({ selectedValue, pickerTitleText: '请选择时间' }) });
  };
  /** By a tap beside the sheet, or the back key. A photo can't be taken again. */
  const leave = async () => {
    if (edited?.isChanged) await confirmLoss(UNSAVED);
    setEdited(undefined);
  };
  const finish = (index: number, ...replacement: WorkSchedule[]) => {
    setEdited(undefined);
    onChange?.([...rows.slice(0, index), ...replacement, ...rows.slice(index + 1)]);
  };
  const save = (index: number, row: WorkSchedule) => {
    if (isTimed && !row.start) Toast.show('请选择开机时间');
    else if (isTimed && row.start === row.end) Toast.show('停机时间不能与开机时间相同');
    else if (!isTimed && !leadingNumber(row.workingHours, 0)) Toast.show(`请输入${quantityTitle}`);
    else
      finish(index, {
        ...row,
        tempId: row.id ?? row.tempId ?? newTempId(),
        workingHours: isTimed ? hoursBetween(row.start, row.end) : leadingNumber(row.workingHours, 0),
      });
  };

  return (
    <View style={styles.table}>
      <View style={[styles.row, styles.head]}>
        {[...names.map((name) => `${name}${isTimed ? '时间' : '照片'}`), quantityTitle].map((title) => (
          <Text key={title} style={styles.title}>
            {title}
          </Text>
        ))}
      </View>
      {rows.map((row, index) => (
        <Pressable
          key={row.id ?? row.tempId ?? index}
          style={styles.row}
          onPress={isEdit ? () => setEdited({ index, row }) : undefined}
        >
          {ends.map(({ time, photo, status }) => (
            <View key={time} style={styles.cell}>
              {(isTimed || !row[photo]) && <Text style={isEdit && styles.link}>{(isTimed && row[time]) || '--'}</Text>}
              {row[photo] ? <ImageGrid imageUrls={[row[photo]]} imageNumber={1} imageSize={40} /> : null}
              {String(row[status]) === '1' && <Text style={styles.abnormal}>照片时间异常</Text>}
            </View>
          ))}
          <View style={styles.cell}>
            <Text style={isEdit && styles.link}>{row.workingHours ?? '--'}</Text>
          </View>
        </Pressable>
      ))}
      {isEdit ? (
        <Button transparent block onPress={() => setEdited({ index: rows.length, row: {} })}>
          +添加工作内容
        </Button>
      ) : (
        !rows.length && <Text style={styles.none}>无</Text>
      )}
      {edited && (
        <SheetPopWindow isVisible avoidKeyboard notSetOnDismiss dismissCallBack={() => void run(leave)}>
          <HeaderWithCancelTitle
            title={`工作内容${edited.index + 1}`}
            isShowLeftText
            dismissCallBack={() => setEdited(undefined)}
          />
          <View style={styles.editor}>
            <SheetGrid>
              {!isTimed && (
                <SheetInputRow
                  isEdit
                  required
                  spaceBetween
                  title={quantityTitle}
                  keyboardType="numeric"
                  maxLength={10}
                  showData={edited.row.workingHours}
                  onChange={(workingHours) => change({ workingHours })}
                />
              )}
              {ends.map(({ time, photo }, i) => (
                <View key={time}>
                  {isTimed && (
                    <SheetSelectRow
                      isEdit
                      spaceBetween
                      title={`${names[i]}时间`}
                      showData={edited.row[time]}
                      onSelect={() => run(() => pickTime(time))}
                    >
                      {edited.row[time] ? (
                        <ClearButton title={`${names[i]}时间`} onPress={() => change({ [time]: undefined })} />
                      ) : null}
                    </SheetSelectRow>
                  )}
                  <SheetPhotoTextRow
                    isEdit
                    max={1}
                    title={`${names[i]}照片`}
                    imgList={[edited.row[photo] ?? '']}
                    onChangeImg={(files) => change({ [photo]: files[0]?.url })}
                  />
                </View>
              ))}
            </SheetGrid>
            {isTimed && <PhotoTimeNote />}
          </View>
          {edited.index < rows.length ? (
            <TwoButtonBar
              leftText="删除"
              rightText="保存"
              onLeft={() =>
                run(() => confirm('确认删除当前行么？', undefined, { isDanger: true }).then(() => finish(edited.index)))
              }
              onRight={() => save(edited.index, edited.row)}
            />
          ) : (
            <FooterButton text="保存" onPress={() => save(edited.index, edited.row)} />
          )}
        </SheetPopWindow>
      )}
    </View>
  );
}

const PhotoTimeNote = observer(function PhotoTimeNote() {
  const { timeRange } = useStores().machineTeamStore;
  return <Text style={styles.note}>{`请在开机、停机前后${timeRange}分钟内拍照`}</Text>;
});

const styles = StyleSheet.create({
  table: { borderBottomWidth: 1, borderColor: grayTextColor },
  row: { flexDirection: 'row', alignItems: 'center', borderTopWidth: 1, borderColor: dividerColor },
  head: { backgroundColor: '#0000000A' },
  title: { flex: 1, paddingVertical: spaces.s, textAlign: 'center', fontSize: fontSizes.note, color: grayTextColor },
  cell: { flex: 1, minHeight: touchSize, alignItems: 'center', justifyContent: 'center', paddingVertical: spaces.xs },
  link: { color: primaryColor },
  abnormal: { fontSize: fontSizes.small, color: dangerColor },
  none: { padding: spaces.edge, textAlign: 'center' },
  note: { marginTop: spaces.s, fontSize: fontSizes.note, color: grayTextColor },
  editor: { padding: spaces.edge },
});
