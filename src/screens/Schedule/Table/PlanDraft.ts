import { action, computed, observableRef } from 'mobx';
import { dayTime, outside } from '~/screens/Schedule/shared/days';
import { type NewNode, NodeRow, PlanRow } from '~/screens/Schedule/shared/planRows';
import type { Principal, ProjectSchedule, ScheduleMatter, ScheduleNode } from '~/services/Schedule/schedule';

const rowOf = (matter: ScheduleMatter) => {
  const row = new PlanRow(matter);
  row.setDays(dayTime(matter.startDate), dayTime(matter.finishDate));
  return row;
};

const nodeOf = (node: ScheduleNode) => {
  const row = new NodeRow(node, (node.mattersBOS ?? []).map(rowOf));
  row.setDays(dayTime(node.startDate), dayTime(node.finishDate));
  if (!row.data.length) row.setData([new PlanRow()]);
  return row;
};

const inserted = <Row>(rows: readonly Row[], at: number, row: Row) => [...rows.slice(0, at), row, ...rows.slice(at)];

const moved = <Row>(rows: readonly Row[], row: Row, by: 1 | -1) => {
  const at = rows.indexOf(row);
  if (at < 0 || !rows[at + by]) return rows;
  const next = [...rows];
  [next[at], next[at + by]] = [next[at + by], row];
  return next;
};

/** A stored plan while it is edited as a table. */
export class PlanDraft {
  @observableRef accessor principal: readonly Principal[];
  @observableRef accessor scheduleNodeList: readonly NodeRow[];
  isChanged = false;

  constructor(readonly loaded: ProjectSchedule) {
    this.principal = loaded.principal ?? [];
    this.scheduleNodeList = (loaded.scheduleNodeList ?? []).map(nodeOf);
  }

  /** As tables take them; they change with the rows there are, not with what is typed in them. */
  @computed get sections() {
    return this.scheduleNodeList.map((node, index) => ({ key: node.key, node, index, data: node.data }));
  }

  @action setPrincipal(people: readonly Principal[]) {
    this.isChanged = true;
    this.principal = people.map(({ userId, userName }) => ({ userId, userName }));
  }

  private setNodes(nodes: readonly NodeRow[]) {
    this.isChanged = true;
    this.scheduleNodeList = nodes;
  }

  /** Puts a node after another one, or at the end when that one is gone. */
  @action addNode(anchor: NodeRow | undefined, { data, customNodeId: _, ...node }: NewNode) {
    const added = nodeOf({ ...node, mattersBOS: data });
    const at = anchor ? this.scheduleNodeList.indexOf(anchor) : -1;
    this.setNodes(inserted(this.scheduleNodeList, at < 0 ? this.scheduleNodeList.length : at + 1, added));
  }

  @action deleteNode(node: NodeRow) {
    this.setNodes(this.scheduleNodeList.filter((one) => one !== node));
  }

  @action moveNode(node: NodeRow, by: 1 | -1) {
    this.setNodes(moved(this.scheduleNodeList, node, by));
  }

  /** Marks the lines that keep the plan from being saved, and no others. */
  @action markRefused(rows: readonly (PlanRow | undefined)[]) {
    for (const row of this.scheduleNodeList.flatMap((node) => [node, ...node.data])) row.isRefused = rows.includes(row);
  }

  findNodeInfoFromId({ key }: PlanRow) {
    for (const node of this.scheduleNodeList) {
      const nodeItemIndex = node.data.findIndex((row) => row.key === key);
      if (nodeItemIndex >= 0) return { node, nodeItemIndex };
    }
    return undefined;
  }

  private change(row: PlanRow, rowsOf: (rows: readonly PlanRow[], at: number) => readonly PlanRow[]) {
    const found = this.findNodeInfoFromId(row);
    if (!found) return;
    this.isChanged = true;
    found.node.setData(rowsOf(found.node.data, found.nodeItemIndex));
  }

  /** Puts a blank row below this one. */
  addNodeItem(row: PlanRow) {
    this.change(row, (rows, at) => inserted(rows, at + 1, new PlanRow()));
  }

  /** A node always keeps a row to type in. */
  deleteNodeItem(row: PlanRow) {
    this.change(row, (rows, at) => (rows.length > 1 ? rows.filter((one) => one !== rows[at]) : [new PlanRow()]));
  }

  moveNodeItem(row: PlanRow, by: 1 | -1) {
    this.change(row, (rows) => moved(rows, row, by));
  }
}

/** Whether the person has given a row other days than the service has. */
const hasNewDays = ({ source, startDate, finishDate }: PlanRow) =>
  startDate !== dayTime(source.startDate) || finishDate !== dayTime(source.finishDate);

interface PlanFault {
  text: string;
  /** The line that lacks something. */
  row?: PlanRow;
}

/** What is missing, a fault for each node that lacks something. */
export function planFaults({ loaded, principal, scheduleNodeList }: PlanDraft): PlanFault[] {
  if (!principal.length || !scheduleNodeList.length) return [{ text: '请完善缺失内容' }];
  return scheduleNodeList.flatMap((node, nodeIndex) => {
    const place = `第${nodeIndex + 1}个节点`;
    if (!node.isComplete) return [{ text: `请完善${place}的名称和时间`, row: node }];
    // Nodes without matters come from the service, too.
    const cameEmpty =
      !(node.source as ScheduleNode).mattersBOS?.length && loaded.scheduleNodeList?.includes(node.source);
    const needsRow = node.data.length === 1 && !cameEmpty;
    const lacking = node.data.findIndex((row) => (row.isBlank ? needsRow : !row.isComplete));
    if (lacking >= 0) return [{ text: `请完善${place}第${lacking + 1}行缺失内容`, row: node.data[lacking] }];
    // What the service has had so before may stay so.
    const misplaced = node.completeItems.find((row) => (hasNewDays(row) || hasNewDays(node)) && outside(row, node));
    if (!misplaced) return [];
    return [{ text: `${place}第${node.data.indexOf(misplaced) + 1}行不在节点时间范围内`, row: misplaced }];
  });
}
