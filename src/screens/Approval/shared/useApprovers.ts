import equal from 'fast-deep-equal';
import { useEffect, useRef, useState } from 'react';
import { useStable } from '~/components/hooks/useStable';
import type { LoadingFlag } from '~/framework/loading';
import type { ApprovalFlowNode, ApproverRequest } from '~/services/Approval/approval';
import { useStores } from '~/stores/useStores';
import { refuse } from '~/utils/feedback';
import { plainCopy } from '~/utils/plainCopy';
import { hasAnyLeader, isLeaderNode, isLeftEmpty, withAdded } from './flowRules';

type Nodes = readonly ApprovalFlowNode[];

interface Lookup {
  flowId?: string;
  approverList: Nodes;
  copySendMan: Nodes;
  canSubmit: boolean;
  /** Why it can't be submitted. */
  hint?: string;
  loading: LoadingFlag;
}

export interface Approvers extends Lookup {
  setApproverList: (nodes: Nodes) => void;
  setCopySendMan: (nodes: Nodes) => void;
  reload: () => Promise<void>;
  /**
   * What to send. Waits for a lookup that runs and repeats one that failed. Where the approval can't start, it tells
   * the person and fails, so that nothing is sent; so does a step that the person can fill and has left empty.
   */
  forSubmit: () => Promise<{ flowId?: string; approver: Nodes; copySendMan: Nodes }>;
  /** Those of the lists that the person has changed. For one that isn't sent the service takes its own. */
  changes: () => { approver?: Nodes; copySendMan?: Nodes };
}

/** What a form that was left had of its approvers, for when it is opened again. */
export interface KeptApprovers {
  query?: ApproverRequest;
  shown?: Lookup;
  proposed?: Pick<Lookup, 'approverList' | 'copySendMan'>;
}

const NOBODY: Lookup = { approverList: [], copySendMan: [], canSubmit: true, loading: undefined };

/**
 * This form's approvers, which no other form's lookup can change. They are looked up when the form opens and
 * whenever `query` changes by value; without a query there are none. `ApproversCard` shows them. Those whom the person
 * added stay while the flow has their step; with `earlier` also when the form is left and opened again.
 */
export function useApprovers(query: ApproverRequest | null | undefined | false, earlier?: KeptApprovers): Approvers {
  const { approvalStore, homeStore } = useStores();
  const [kept] = useState<KeptApprovers>(() => earlier ?? {});
  const [shown, setShown] = useState<Lookup>(() => (query ? { ...NOBODY, ...kept.shown, loading: 1 } : NOBODY));
  const latest = useRef(shown);
  const asked = useRef<typeof query>(undefined);
  const running = useRef<Promise<void>>(undefined);

  const change = (fields: Partial<Lookup>) => {
    latest.current = { ...latest.current, ...fields };
    kept.shown = latest.current;
    setShown(latest.current);
  };
  const start = (fields: Partial<Lookup>) => change({ ...NOBODY, flowId: undefined, hint: undefined, ...fields });

  const lookUp = useStable(() => {
    const before = asked.current || kept.query || {};
    asked.current = query;
    kept.query = query || undefined;
    running.current = undefined;
    if (!query) return start({});
    // The service may answer with the newer flow that has taken the place of the one asked for.
    const isSameFlow = query.flowId
      ? [before.flowId, latest.current.flowId].includes(query.flowId)
      : query.suitType === before.suitType;
    if (isSameFlow) change({ loading: 1 });
    else start({ loading: 1 });

    const run = approvalStore.fetchApprovalUser(query).then((answer) => {
      if (running.current !== run) return;
      running.current = undefined;
      if (answer instanceof Error) return change({ loading: answer, canSubmit: true, hint: undefined });
      const before = kept.proposed;
      const now = { approverList: answer.approverList ?? [], copySendMan: answer.copySendMan ?? [] };
      kept.proposed = now;
      const nodesOf = (list: keyof typeof now) => {
        const shown = latest.current[list];
        if (!shown.length || !before) return now[list];
        return equal(before[list], now[list]) ? shown : withAdded(now[list], shown, before[list]);
      };
      start({
        flowId: answer.flowId ?? query.flowId,
        approverList: nodesOf('approverList'),
        copySendMan: nodesOf('copySendMan'),
        canSubmit: answer.canSubmit !== false,
        hint: answer.detail ?? undefined,
        loading: 0,
      });
    });
    running.current = run;
  });

  const follow = useStable(() => {
    if (!equal(query || undefined, asked.current || undefined)) lookUp();
  });
  useEffect(() => {
    follow();
  });

  const settled = async () => {
    while (running.current) await running.current;
  };
  const reload = () => {
    lookUp();
    return settled();
  };

  const forSubmit: Approvers['forSubmit'] = async () => {
    follow();
    await (running.current || !latest.current.loading ? settled() : reload());
    const { loading, canSubmit, hint, flowId, approverList, copySendMan } = latest.current;
    if (loading) refuse('未能获取审批人，请稍后重新提交');
    if (!canSubmit) refuse(hint || '当前内容无法发起审批');
    for (const node of approverList.filter(isLeftEmpty)) {
      if (!isLeaderNode(node) || hasAnyLeader(await approvalStore.fetchLeadersFor(node))) refuse('请选择审批人');
    }
    // What starts now may wait for the person themselves.
    homeStore.setRefresh(true);
    return plainCopy({ flowId, approver: approverList, copySendMan });
  };

  const changed = (list: 'approverList' | 'copySendMan') =>
    equal(latest.current[list], kept.proposed?.[list] ?? []) ? undefined : latest.current[list];

  return {
    ...shown,
    setApproverList: (approverList) => change({ approverList }),
    setCopySendMan: (copySendMan) => change({ copySendMan }),
    reload,
    forSubmit,
    changes: () => ({ approver: changed('approverList'), copySendMan: changed('copySendMan') }),
  };
}
