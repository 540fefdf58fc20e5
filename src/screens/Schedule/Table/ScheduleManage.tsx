/*
 * Edits one project's plan in a table and stores it as a whole. The outer component loads the
 * detail into a PlanDraft, and the editor with its table, bubble and sheets works on that one
 * object; its isChanged decides whether leaving or reloading has to ask first. A save runs from
 * planFaults through mergePlan, which is given the plan the service has at that moment, to
 * saveProjectSchedule. A change of the period is stored at once by a call of its own, after which
 * the draft is dropped and a new visit loads the plan again.
 */
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import UserRound from 'lucide-react-native/icons/user-round';
import { observer } from 'mobx-react-lite';
import { type Ref, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { FooterButton } from '~/components/controls/FooterButton';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import { Row } from '~/components/layout/Row';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { dayText, dayTime, faultOfDays } from '~/screens/Schedule/shared/days';
import { NoProject } from '~/screens/Schedule/shared/NoSchedule';
import { PeriodChangeRecordSheet } from '~/screens/Schedule/shared/PeriodChangeRecordSheet';
import type { NodeRow, PlanRow } from '~/screens/Schedule/shared/planRows';
import {
  columnWidths,
  DaysCell,
  Duration,
  NameInput,
  RowTable,
  type RowTableHandle,
} from '~/screens/Schedule/shared/RowTable';
import { useLateQuestion } from '~/screens/Schedule/shared/useLateQuestion';
import { usePlanProject } from '~/screens/Schedule/shared/usePlanProject';
import type { ScheduleDelay } from '~/services/Schedule/schedule';
import { PLAN_UNREAD } from '~/stores/Schedule/ScheduleStore';
import { useStores } from '~/stores/useStores';
import { normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { confirm, Toast } from '~/utils/feedback';
import { mergePlan } from './mergePlan';
import { countedDays, type PeriodChangeForm, PeriodChangeSheet } from './PeriodChangeSheet';
import { PlanDraft, planFaults } from './PlanDraft';
import { RowActionBubble } from './RowActionBubble';
import { TableTour } from './TableTour';

/** The plan of a project as a table to edit. */
export default function ScheduleManage({ route, navigation }: ScreenProps<'ScheduleManage'>) {
  const { scheduleStore } = useStores();
  const project = usePlanProject(route.params, navigation);
  const { projectId } = project;
  // Each visit is a new load from nothing: an old copy would undo what was entered elsewhere.
  const [visit, setVisit] = useState(0);
  // Raising visit changes the dependency list, which is how the editor's onReload gets a new
  // draft. projectId is spread in last, so the id of the route counts over whatever the answer
  // holds.
  const { data, isLoaded, loading, reload } = useLoaded(
    async () => (projectId ? new PlanDraft({ ...(await scheduleStore.getDetail(projectId)), projectId }) : undefined),
    [projectId, visit],
  );

  // This has to come before the load state: without an id the loader gives undefined, and the next
  // check would keep showing a plan that could not be read.
  if (!projectId) return <NoProject />;
  if (!isLoaded || !data) return <LoadState loading={loading} message={PLAN_UNREAD} onRefresh={reload} />;
  // A new key mounts the editor anew, so its refs, open sheets and bubble go together with the old
  // draft.
  return <PlanEditor key={visit} draft={data} project={project} onReload={() => setVisit(visit + 1)} />;
}

interface PlanEditorProps {
  draft: PlanDraft;
  project: { projectId?: string; projectName?: string };
  onReload: () => void;
}

const PlanEditor = observer(function PlanEditor({ draft, project, onReload }: PlanEditorProps) {
  const { scheduleStore } = useStores();
  const { projectId } = project;
  const save = useSaving();
  const lateQuestion = useLateQuestion();
  // Set before a screen is opened that hands its result to this draft. Coming back from it must
  // not reload, or the draft just written to would be replaced.
  const isPicking = useRef(false);
  // True once a period change has been sent from this editor, whether or not an answer came.
  const hasTriedChange = useRef(false);
  const firstHead = useRef<View>(null);
  const table = useRef<RowTableHandle>(null);
  const [bubble, setBubble] = useState<Bubble>();
  // turn is the key of the sheet, so each opening starts with an empty form. Closing changes
  // isOpen alone and keeps the same sheet mounted.
  const [change, setChange] = useState({ turn: 0, isOpen: false });
  const [showsRecords, setShowsRecords] = useState(false);

  // An unchanged draft gives false here, and confirmLoss is not called at all.
  useLeaveGuard(() => draft.isChanged && confirmLoss());
  // Coming back to an untouched table loads it again, so that it shows what was stored elsewhere
  // meanwhile. The flag is cleared at every return and so covers a single one: a picker left
  // without choosing does not hold back the reload after the next screen.
  useShownAgain(() => {
    if (!isPicking.current && !draft.isChanged) onReload();
    isPicking.current = false;
  });
  useHeaderButton(
    '变更工期',
    async () => {
      // If the confirm rejects, the handler ends here and the sheet stays closed.
      if (draft.isChanged)
        await confirm('变更工期后将重新加载计划，未保存的修改会丢失，确定继续吗？', undefined, { isDanger: true });
      setChange(({ turn }) => ({ turn: turn + 1, isOpen: true }));
    },
    { color: whiteColor },
  );

  // The anchor is the pressed node when called from the bubble, and the last node when called from
  // the footer. It is undefined while the plan has no node.
  const addNode = (anchor?: NodeRow) => {
    isPicking.current = true;
    push('AddSingleNode', { projectId, addNodeBlock: (node) => draft.addNode(anchor, node) });
  };
  // The people chosen so far go along as checkedList, reduced to id and name; the answer comes
  // back through setPrincipal on the same draft.
  const pickPrincipals = () => {
    isPicking.current = true;
    push('Organization', {
      title: '请选择责任人',
      renderHeader: () => <Text style={styles.lastStep}>最后一步，请指定项目进度责任人</Text>,
      confirmText: '生成计划',
      checkedList: draft.principal.map(({ userId, userName }) => ({ userId, userName })),
      multi: true,
      goBackKey: null,
      confirm: (people) => draft.setPrincipal(people),
    });
  };
  const changePeriod = async (form: PeriodChangeForm) => {
    // The remark is trimmed before it is both sent and compared, since isSameChange wants it equal
    // to the letter.
    const body = {
      companyId: draft.loaded.companyId,
      projectId,
      remark: form.reasonsValues.trim(),
      defermentDay: countedDays(form),
      defermentStartDate: form.startDate,
      defermentFinishDate: form.finishDate,
      delayFiles: form.images.map((url) => ({ url })),
    };
    // The answer to an earlier try may have been lost. Sent again, it would extend the period twice.
    const stored = hasTriedChange.current ? (await scheduleStore.getDetail(projectId)).delayList : undefined;
    // This stands before the call, because a call that throws may still have been stored. Set
    // afterwards, the flag would stay false in just the case it is needed for.
    hasTriedChange.current = true;
    // A stored change counts as the earlier try if it equals this one and was not yet there on
    // loading. Say change 1 was loaded and a retry finds 1 and 2, both alike: 2 is the lost try,
    // and nothing is sent. If it finds 1 alone, the change is sent, as the same extension may be
    // wanted twice.
    if (!stored?.some((one) => isSameChange(one, body) && !draft.loaded.delayList?.some(({ id }) => id === one.id)))
      await scheduleStore.changeConstructionPeriod(body);
    // The person agreed to lose the edits before the sheet opened. If a call above throws, this is
    // not reached and the draft keeps them.
    draft.isChanged = false;
    onReload();
  };
  const savePlan = () => {
    // One fault is shown for 2500 ms; with three, each stays for 2500 + 1000 * 2 = 4500 ms.
    const faults = planFaults(draft);
    // Several stand below each other, and have to be read.
    for (const { text } of faults) Toast.show(text, { duration: 2500 + 1000 * (faults.length - 1) });
    // This comes before the early return, so it also runs with an empty list once nothing is
    // wrong.
    draft.markRefused(faults.map(({ row }) => row));
    // A fault may belong to no row, such as missing people. Those are dropped, and the table goes
    // to the first fault that has a row.
    const [refused] = faults.flatMap(({ row }) => row ?? []);
    if (refused) table.current?.show(refused);
    if (faults.length) return;
    return save({
      send: () =>
        scheduleStore.saveProjectSchedule(
          projectId,
          (current) => {
            // The merge runs inside the callback because it needs the plan as the service has it
            // now, not as it was loaded. The names in conflicts make up the question: a and b
            // become 「a」「b」. Without conflicts there is no question.
            const { plan, conflicts } = mergePlan(draft, current);
            const question = `「${conflicts.join('」「')}」刚被他人修改过，保存后以您的修改或删除为准，确定保存吗？`;
            return { plan: { ...plan, projectId }, question: conflicts.length ? question : undefined };
          },
          lateQuestion(),
        ),
      onSaved: () => {
        // Cleared so that the leave guard stays quiet after a save, and so that coming back from
        // the detail screen loads the stored plan.
        draft.isChanged = false;
      },
      next: () => push('ScheduleDetail', project),
    });
  };
  // Tells the table whether the days were taken. The fault is looked for with the row's node at
  // hand, as a matter has to lie within the days of its node; on a fault the row keeps its old
  // days.
  const setDays = (row: PlanRow, start: string, finish: string) => {
    const fault = faultOfDays({ startDate: start, finishDate: finish }, draft.findNodeInfoFromId(row)?.node);
    if (fault) Toast.show(fault);
    else row.setDays(dayTime(start), dayTime(finish));
    return !fault;
  };

  return (
    <View style={styles.page}>
      <Row style={styles.people}>
        <TouchableOpacity style={styles.principals} onPress={pickPrincipals} accessibilityRole="button">
          <UserRound size={18} color={primaryColor} />
          <Text numberOfLines={1} style={styles.names}>
            {`责任人：${draft.principal.map(({ userName }) => userName || '-').join('、') || '请选择'}`}
          </Text>
        </TouchableOpacity>
        <Button transparent onPress={() => setShowsRecords(true)}>
          变更记录
        </Button>
      </Row>
      <RowTable
        ref={table}
        sections={draft.sections}
        renderSectionHeader={({ node, index }, askDays) => (
          <NodeHead
            ref={index ? undefined : firstHead}
            node={node}
            index={index}
            askDays={askDays}
            onChange={() => {
              // Without this the leave guard and the reload on return would take an edited draft
              // for an untouched one.
              draft.isChanged = true;
            }}
            onMore={(event) => setBubble({ row: node, node, ...placeOf(event) })}
          />
        )}
        nameTitle="事项名称"
        sheet={daysSheet}
        onChange={() => {
          draft.isChanged = true;
        }}
        onNumber={(row, event) => setBubble({ row, ...placeOf(event) })}
        setDays={setDays}
        footer={
          <Button bordered block style={styles.add} onPress={() => addNode(draft.scheduleNodeList.at(-1))}>
            添加节点
          </Button>
        }
      />
      <FooterButton text="保存" onPress={savePlan} />
      {bubble && (
        <BubbleActions bubble={bubble} draft={draft} onAddNode={addNode} onClose={() => setBubble(undefined)} />
      )}
      <PeriodChangeSheet
        key={change.turn}
        visible={change.isOpen}
        affirmCallBack={changePeriod}
        cancelCallBack={() => setChange({ ...change, isOpen: false })}
      />
      <PeriodChangeRecordSheet
        visible={showsRecords}
        store={scheduleStore.projectScheduleDelayListStore}
        projectId={projectId}
        cancelCallBack={() => setShowsRecords(false)}
      />
      <TableTour head={firstHead} row={draft.scheduleNodeList[0]?.data[0]} />
    </View>
  );
});

const daysSheet = { title: '计划时间', startDateText: '计划开始', endDateText: '计划完成' };

interface Bubble {
  /**
   * For a node's bubble this is the node itself, so the name is read the same way in both cases.
   */
  row: PlanRow;
  /** Given when the bubble is a node's. */
  node?: NodeRow;
  /**
   * Where the press was on the page, not within the cell.
   */
  x: number;
  y: number;
}

const placeOf = ({ nativeEvent }: GestureResponderEvent) => ({ x: nativeEvent.pageX ?? 0, y: nativeEvent.pageY ?? 0 });

/**
 * Days are compared as text, so the same day counts as equal even if the form and the service
 * write it differently. The number of days and the files are not looked at.
 */
const isSameChange = (one: ScheduleDelay, other: ScheduleDelay) =>
  one.remark === other.remark &&
  dayText(one.defermentStartDate) === dayText(other.defermentStartDate) &&
  dayText(one.defermentFinishDate) === dayText(other.defermentFinishDate);

interface BubbleActionsProps {
  bubble: Bubble;
  draft: PlanDraft;
  onAddNode: (anchor: NodeRow) => void;
  onClose: () => void;
}

/**
 * One bubble serves rows and nodes: whether node is given picks the texts and the methods of the
 * draft.
 */
function BubbleActions({ bubble: { row, node, x, y }, draft, onAddNode, onClose }: BubbleActionsProps) {
  // Closes the bubble first, then acts. The action still has its row and node, since it holds them
  // from this render and not from the state that was just cleared.
  const then = (act: () => unknown) => () => {
    onClose();
    act();
  };
  // A node asks every time, a row only if something is in it. A rejected confirm skips the
  // deletion, and the caller swallows the rejection, so the draft stays as it was.
  const remove = async () => {
    const name = row.name.trim();
    if (node || !row.isBlank) {
      const question = node ? `确定删除节点「${name}」及其全部事项吗？` : `确定删除事项「${name || '未命名'}」吗？`;
      await confirm(question, '提示', { isDanger: true, confirm: '删除' });
    }
    if (node) draft.deleteNode(node);
    else draft.deleteNodeItem(row);
  };
  return (
    <RowActionBubble
      visible
      absoluteX={x}
      absoluteY={y}
      leftText={node ? '添加节点' : '添加行'}
      rightText={node ? '删除节点' : '删除行'}
      closeCallback={onClose}
      onPressAdd={then(() => (node ? onAddNode(node) : draft.addNodeItem(row)))}
      onPressDelete={then(() => remove().catch(() => {}))}
      onMove={(by) => {
        // The bubble stands where the line was pressed, and after a move that place belongs to
        // another line. The step goes to the draft unchanged: 1 puts the first node behind the
        // second, -1 puts the second in front.
        onClose();
        if (node) draft.moveNode(node, by);
        else draft.moveNodeItem(row, by);
      }}
    />
  );
}

interface NodeHeadProps {
  ref?: Ref<View>;
  node: NodeRow;
  /**
   * Counts from 0; the number shown and the spoken label add 1.
   */
  index: number;
  askDays: (row: PlanRow) => void;
  onChange: () => void;
  onMore: (event: GestureResponderEvent) => void;
}

/**
 * Takes its widths from the columns of the table, so number, days and duration line up with the
 * rows below, while the name fills the rest. TableTour works out its places from the same widths.
 */
const NodeHead = ({ ref, node, index, askDays, onChange, onMore }: NodeHeadProps) => (
  <View ref={ref} style={styles.node}>
    <TouchableOpacity
      style={styles.more}
      onPress={onMore}
      accessibilityRole="button"
      accessibilityLabel={`第${index + 1}个节点操作`}
    >
      <Text style={styles.nodeNumber}>{index + 1}</Text>
      <Ellipsis size={18} color={normalColor} />
    </TouchableOpacity>
    <View style={styles.fill}>
      <NameInput row={node} label="节点名称" onChange={onChange} />
    </View>
    <View style={styles.nodeDays}>
      <DaysCell row={node} onPress={askDays} />
    </View>
    <View style={styles.nodeTime}>
      <Duration row={node} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  people: { alignItems: 'center', paddingLeft: spaces.edge },
  principals: { flex: 1, minHeight: touchSize, flexDirection: 'row', alignItems: 'center', gap: spaces.xs },
  names: { flex: 1, fontSize: fontSizes.body },
  lastStep: { padding: spaces.edge, fontSize: 20, fontWeight: 'bold', textAlign: 'center' },
  add: { margin: spaces.edge },
  node: { flexDirection: 'row', alignItems: 'center', backgroundColor: '#F1F6FF' },
  more: { width: columnWidths.number, minHeight: 52, alignItems: 'center', justifyContent: 'center' },
  nodeNumber: { fontSize: fontSizes.body, fontWeight: 'bold' },
  fill: { flex: 1 },
  nodeDays: { width: columnWidths.days },
  nodeTime: { width: columnWidths.duration, alignItems: 'center' },
});
