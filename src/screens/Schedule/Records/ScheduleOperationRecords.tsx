/*
 * Lists the log entries of a project, narrowed by type, by person and by an abnormal-only switch.
 * A filter choice passes through two states: taps change `chosen`, and closing the panel copies it
 * to `applied`, which alone feeds the list's parameters. The switch skips this and takes effect at
 * once. The filter groups are loaded separately from the entries, so the list can work while they
 * are still on their way or have failed.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { DropdownTabItem } from '~/components/filter/DropdownTabItem';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { PagedListView } from '~/components/lists/PagedListView';
import { HtmlText } from '~/components/text/HtmlText';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { NoProject } from '~/screens/Schedule/shared/NoSchedule';
import type { ScheduleLogEntry } from '~/services/Schedule/schedule';
import { useStores } from '~/stores/useStores';
import { dividerColor, noteColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { type OptionId, RecordFilterPanel } from './RecordFilterPanel';
import { lookOfType, ScheduleLogTypeEnum } from './scheduleLogTypes';

const tabs = [
  { code: 'type', label: '操作类型' },
  { code: 'creator', label: '操作人' },
] as const;

/** Who has done what to a project's plan, or to one of its matters. */
export default function ScheduleOperationRecords({ route }: ScreenProps<'ScheduleOperationRecords'>) {
  const { mattersId, showRevise } = route.params;
  const { scheduleStore } = useStores();
  const { projectId } = useFormProject(route.params);
  // The initializer runs once, so the same store serves the screen through all its renders;
  // calling getRecordPageStore in the body would ask for one each time.
  const [store] = useState(() => scheduleStore.getRecordPageStore(projectId));
  // Without a project the answer is an empty list and no request is made.
  const groups = useLoaded(async () => (projectId ? scheduleStore.fetchRecordFilterList(projectId) : []), projectId);
  const [open, setOpen] = useState<number>();
  // With `showRevise` the type filter starts as [6].
  const [chosen, setChosen] = useState<{ type: readonly OptionId[]; creator: readonly OptionId[] }>({
    type: showRevise ? [ScheduleLogTypeEnum.changeClockIn] : [],
    creator: [],
  });
  // Kept apart from `chosen`, since a preselected type is not the person's own choice: it starts
  // at 0 even when `chosen.type` is [6], and the confirm button then shows no number.
  const [counts, setCounts] = useState({ type: 0, creator: 0 });
  // Starts equal to `chosen`, so the first page is already requested with the preselected type.
  const [applied, setApplied] = useState(chosen);
  const [isAbnormal, setAbnormal] = useState(false);

  // Several taps in a panel become a single change of the parameters here. Closing by the backdrop
  // or by the open tab applies them just as the confirm button does.
  const close = () => {
    setOpen(undefined);
    setApplied(chosen);
  };
  if (!projectId) return <NoProject />;
  const code = open === undefined ? undefined : tabs[open].code;
  // A tap on the other tab only switches panels: what was chosen stays in `chosen` and applies
  // with the next close. The `key` on the panel gives each group a fresh one, so nothing such as
  // the scroll position carries over. `abnormalStatus` is 0 for abnormal entries only and -1 for
  // no restriction.
  return (
    <View style={styles.page}>
      <Row style={styles.tabs}>
        {tabs.map(({ label }, index) => (
          <DropdownTabItem
            key={label}
            index={index}
            label={label}
            selected={open === index}
            onSelect={() => (open === index ? close() : setOpen(index))}
            isLine={index === 0}
          />
        ))}
      </Row>
      <View style={styles.body}>
        <TouchableOpacity
          style={styles.abnormal}
          onPress={() => setAbnormal(!isAbnormal)}
          accessibilityRole="switch"
          accessibilityState={{ checked: isAbnormal }}
        >
          <CircleCheck size={18} color={isAbnormal ? '#0289DC' : '#999999'} />
          <Text style={styles.abnormalText}>只看异常</Text>
        </TouchableOpacity>
        <View style={styles.list}>
          <PagedListView
            store={store}
            params={{
              projectId,
              typeList: applied.type,
              creatorList: applied.creator,
              abnormalStatus: isAbnormal ? 0 : -1,
              mattersId,
            }}
            renderRow={({ item }) => <LogEntry entry={item} />}
            ListFooterComponent={<View style={styles.footer} />}
          />
        </View>
        {code && (
          <RecordFilterPanel
            key={code}
            group={groups.data?.find((group) => group.code === code)}
            groups={groups}
            chosen={chosen[code]}
            count={counts[code]}
            onChange={(ids, count) => {
              // Replaces the ids of the open group and leaves the other group as it is; the count
              // below has to change along with them.
              setChosen({ ...chosen, [code]: ids });
              setCounts({ ...counts, [code]: count });
            }}
            onClose={close}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The label's color comes from the numeric type and its text from the entry itself, so a type
 * unknown here still shows its own text.
 */
function LogEntry({ entry: { type, typeText, content, gmtCreate } }: { entry: ScheduleLogEntry }) {
  const { color, backgroundColor } = lookOfType(type);
  return (
    <View style={styles.entry}>
      <View style={[styles.chip, { backgroundColor }]}>
        <Text style={[styles.chipText, { color }]}>{typeText || '-'}</Text>
      </View>
      <View style={styles.content}>
        <HtmlText html={content} tagStyles={tagStyles} />
        <Text style={styles.time}>{gmtCreate}</Text>
      </View>
    </View>
  );
}

/**
 * Keyed by the tag names in an entry's HTML; `r` is not a standard tag and gets its red only from
 * here.
 */
const tagStyles = { r: { color: '#FF1515' }, bold: { fontWeight: '700' }, p: { fontSize: 15 } } as const;

/**
 * The list's background shows through the margin of 10 above each entry and so separates them.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  tabs: { borderBottomWidth: 1, borderColor: dividerColor },
  body: { flex: 1 },
  abnormal: {
    minHeight: touchSize,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: spaces.xs,
    paddingHorizontal: spaces.edge,
  },
  abnormalText: { fontSize: fontSizes.note },
  list: { flex: 1, backgroundColor: dividerColor },
  footer: { height: 90 },
  entry: { flexDirection: 'row', gap: spaces.s, marginTop: 10, padding: spaces.edge, backgroundColor: whiteColor },
  chip: { height: 20, marginTop: 6, paddingHorizontal: 4, borderRadius: 2, justifyContent: 'center' },
  chipText: { fontSize: 13, lineHeight: 18 },
  content: { flex: 1 },
  time: { fontSize: 13, color: noteColor, textAlign: 'right' },
});
