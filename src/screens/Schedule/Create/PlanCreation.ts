import { action, computed, observableRef } from 'mobx';
import type { FormProject } from '~/components/hooks/useFormProject';
import { dayOf, daysBetween, outside } from '~/screens/Schedule/shared/days';
import { blankRows, isAlike, NodeRow, PlanRow, ROW_BATCH, recordOf } from '~/screens/Schedule/shared/planRows';
import type { Principal, ProjectSchedule, ScheduleMatter, ScheduleNode } from '~/services/Schedule/schedule';
import type { PlanToSave } from '~/stores/Schedule/ScheduleStore';

/** A first plan while it is laid out: the nodes first, then the matters of each. */
export class PlanCreation {
  @observableRef accessor nodeDataList: readonly NodeRow[] = blankRows(NodeRow);

  constructor(
    readonly project: FormProject,
    /** Days by contract, if known. */
    readonly projectPeriod?: number | null,
  ) {}

  @action addNodeList() {
    this.nodeDataList = [...this.nodeDataList, ...blankRows(NodeRow)];
  }

  /** From the first day of any node to the last one, whatever gaps there are. */
  @computed get schedulePeriod() {
    const dated = this.nodeDataList.filter(({ projectTime }) => projectTime !== null);
    const days = dated.flatMap(({ startDate, finishDate }) => [dayOf(startDate), dayOf(finishDate)]);
    const sorted = days.flatMap((day) => day ?? []).sort((a, b) => a.valueOf() - b.valueOf());
    return sorted.length ? daysBetween(sorted[0], sorted[sorted.length - 1]) + 1 : 0;
  }

  /** The nodes that go into the plan. */
  get realNodeList() {
    return this.nodeDataList.filter(({ isComplete }) => isComplete);
  }
}

/** Rows to type in, however few there are. */
export function setUpShowItems(node: NodeRow) {
  const missing = ROW_BATCH - node.data.length;
  if (missing > 0) node.setData([...node.data, ...blankRows(PlanRow, missing)]);
}

/** What keeps a node's matters from going into the plan. */
export function faultOf(node: NodeRow) {
  if (!node.completeItems.length) return '至少输入一个事项';
  return node.completeItems.some((item) => outside(item, node)) ? '所选时间不在节点时间范围内' : undefined;
}

/**
 * The first plan as it is sent. Where a colleague has made one meanwhile, these nodes go after his, if wanted. What is
 * there already came with an earlier try whose answer was lost.
 */
export function firstPlan(
  { project: { projectId }, realNodeList }: PlanCreation,
  companyId: string | undefined,
  principal: readonly Principal[],
  current: ProjectSchedule,
): PlanToSave {
  const nodes = realNodeList.map((node) => ({
    ...recordOf(node),
    projectId,
    companyId,
    mattersBOS: node.completeItems.map((item) => ({ ...recordOf(item), projectId })),
  }));
  if (current.hasSchedule !== 1) return { plan: { projectId, principal, scheduleNodeList: nodes } };
  const stored = current.scheduleNodeList ?? [];
  const missing = nodes.filter((node) => !stored.some((one) => isAlike(one, node) && hasMatters(one, node)));
  const known = current.principal ?? [];
  const added = principal.filter(({ userId }) => !known.some((one) => one.userId === userId));
  if (!missing.length && !added.length) return {};
  return {
    plan: { ...current, projectId, principal: [...known, ...added], scheduleNodeList: [...stored, ...missing] },
    question: missing.length ? '该项目已有进度计划，是否把这些节点添加到计划末尾？' : undefined,
  };
}

const hasMatters = (one: ScheduleNode, { mattersBOS }: { mattersBOS: readonly ScheduleMatter[] }) =>
  mattersBOS.every((matter) => one.mattersBOS?.some((other) => isAlike(other, matter)));
