import { StyleSheet, View } from 'react-native';
import DetailRow from '~/components/form/fields/DetailRow';
import { ThinLine } from '~/components/layout/Dividers';
import type { NotepadEntry } from '~/services/SiteCircle/notepad';
import { containerBackgroundColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { cycleOptions, dayOptions, labelOf, ReminderCycleEnum } from './reminders';

/** When a note reminds of itself; nothing while it doesn't. */
export function ReminderSummary({ initialValue }: { initialValue: Partial<NotepadEntry> }) {
  const { remindStatus, cycle, cycleValue, remindDate, remindTime } = initialValue;
  if (!remindStatus) return null;
  const kind = Number(cycle ?? ReminderCycleEnum.once);
  const day = kind === ReminderCycleEnum.once ? remindDate : labelOf(dayOptions(kind), cycleValue);
  return (
    <>
      <ThinLine />
      <View style={styles.box}>
        <DetailRow isLeft label="提醒类型" value={labelOf(cycleOptions, kind)} />
        {kind !== ReminderCycleEnum.daily && <DetailRow isLeft label="提醒日期" value={day || undefined} />}
        <DetailRow isLeft label="提醒时间" value={remindTime || undefined} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    margin: spaces.edge,
    paddingHorizontal: spaces.edge,
    borderRadius: 8,
    backgroundColor: containerBackgroundColor,
  },
});
