import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useHere } from '~/components/hooks/useHere';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useRunning } from '~/components/hooks/useRunning';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import { FormScrollView, useInSight } from '~/components/layout/FormScrollView';
import { DateStrip } from '~/components/pickers/DateStrip';
import type { DayFlags } from '~/components/pickers/MonthCalendarPopup';
import { EmptyView } from '~/components/states/EmptyView';
import { LoadFailure } from '~/components/states/LoadFailure';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import type { DaySheet, RegisterDayRecord } from '~/services/Machinery/machinery';
import type { DayRegister, SheetEntry } from '~/stores/Machinery/DayRegister';
import { newBackgroundColor, noteColor, whiteColor } from '~/theme/colors';
import { Toast } from '~/utils/feedback';
import { quietly } from '~/utils/quietly';

export interface CardProps<Sheet extends DaySheet> {
  register: DayRegister<Sheet>;
  entry: SheetEntry<Sheet>;
  index: number;
}

interface DayScreenProps<Sheet extends DaySheet> {
  create: () => DayRegister<Sheet>;
  Card: ComponentType<CardProps<Sheet>>;
  /** What is unsent is saved on the way out, and asked about only where that fails. */
  savesDrafts?: boolean;
}

const dayCount = ({ quantity, status }: RegisterDayRecord, { isSelected }: DayFlags) => (
  <>
    <Text style={[styles.count, isSelected && styles.selected]}>{`${quantity ?? 0}单`}</Text>
    {status ? <View style={styles.dot} /> : null}
  </>
);

/** As high as a count, so that what is below stays in its place when the counts come. */
const notCounted = () => <Text style={styles.count}> </Text>;

/** A strip of days over the chosen day's sheets. */
export const DayScreen = observer(function DayScreen<Sheet extends DaySheet>({
  create,
  Card,
  savesDrafts = false,
}: DayScreenProps<Sheet>) {
  const [register] = useState(create);
  const list = useRef<ScrollView>(null);
  const { day, entries, loading } = register;
  useEffect(() => quietly(register.open(register.day)), [register]);
  const [, run] = useRunning();
  const here = useHere();
  const askIfUnsent = async (question: string) => {
    if (savesDrafts) await here(register.saveUnsent());
    if (await here(register.hasUnsentEntries())) await confirmLoss(question);
  };
  useLeaveGuard(() => askIfUnsent('填写的内容尚未提交，确定离开吗？'));
  const reload = () => quietly(register.open(register.day));
  // A sheet may have been submitted elsewhere meanwhile.
  useShownAgain(reload);
  const open = (chosen: string) =>
    run(async () => {
      if (chosen !== day) await askIfUnsent('填写的内容尚未提交，确定切换日期吗？');
      quietly(register.open(chosen));
    });
  const [asked, setAsked] = useState<{ entry: SheetEntry<Sheet> }>();
  const add = () => {
    const unsaved = register.addBlank();
    if (unsaved?.isUnsent) {
      setAsked({ entry: unsaved });
      Toast.show('这张登记单尚未提交');
    } else {
      if (unsaved) Toast.show('已有空白表单，无法继续添加');
      list.current?.scrollTo({ y: 0 });
    }
  };
  return (
    <View style={styles.page}>
      <DateStrip
        light
        value={day}
        onChange={open}
        api={register.calendar}
        dateKey="jobDate"
        refreshData={register.revision}
        renderItemStatus={dayCount}
        renderDefaultStatus={notCounted}
      />
      <View style={styles.page}>
        {entries.length ? (
          <FormScrollView ref={list}>
            <LoadFailure of={{ loading, reload }} />
            {entries.map((entry, index) => (
              <View key={entry.key}>
                <Card register={register} entry={entry} index={index} />
                <SheetEnd asked={asked?.entry === entry && asked} />
              </View>
            ))}
          </FormScrollView>
        ) : (
          <LoadState loading={loading ?? 1} onRefresh={reload}>
            {() => <EmptyView code="machine" note="暂无内容" />}
          </LoadState>
        )}
      </View>
      <FooterButton text="新增登记单" onPress={add} />
    </View>
  );
});

/** Brings the end of a sheet into sight, where its 提交 is; another value asks again. */
const SheetEnd = ({ asked }: { asked: unknown }) => (
  <View ref={useInSight(asked)} pointerEvents="none" style={styles.end} />
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  end: { position: 'absolute', bottom: 0, height: 240 },
  count: { fontSize: 10, color: noteColor },
  selected: { color: whiteColor },
  dot: { position: 'absolute', top: 2, right: 2, width: 6, height: 6, borderRadius: 3, backgroundColor: '#FF1515' },
});
