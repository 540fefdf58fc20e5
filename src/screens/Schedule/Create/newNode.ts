/*
 * Checks a node that somebody has typed in and turns it into the record to be added.
 */
import { outside } from '~/screens/Schedule/shared/days';
import { createEuniquenessId, type NewNode, type NodeRow, recordOf } from '~/screens/Schedule/shared/planRows';

/** What keeps a node from being added, in the order in which it is checked. */
export function faultOfNode(node: NodeRow, needsItems: boolean) {
  if (!node.name.trim()) return '请输入节点名称';
  if (!node.startDate || !node.finishDate) return '请选择节点时间';
  if (!needsItems) return undefined;
  if (!node.completeItems.length) return '至少输入一个事项';
  // The first item that lies outside the node decides the message; if there is none, `side` and so
  // the result are undefined.
  const side = node.completeItems.map((item) => outside(item, node)).find(Boolean);
  return side && { start: '事项开始时间早于节点开始时间', finish: '事项结束时间晚于节点结束时间' }[side];
}

/**
 * faultOfNode must have passed first, because String() would turn a null date into the text
 * "null".
 */
export const newNode = (node: NodeRow, projectId?: string): NewNode => ({
  customNodeId: createEuniquenessId(),
  name: node.name.trim(),
  startDate: String(node.startDate),
  finishDate: String(node.finishDate),
  projectId,
  data: node.completeItems.map((item) => ({ ...recordOf(item), projectId })),
});
