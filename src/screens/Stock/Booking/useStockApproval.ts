import { useState } from 'react';
import type { FormValues } from '~/components/form/types';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useApprovers } from '~/screens/Approval/shared/useApprovers';
import type { StockKind } from '~/screens/Stock/shared/kinds';
import { useStores } from '~/stores/useStores';

const suitType = 'STOCK';

interface Need {
  isApproval: unknown;
}

const isNeeded = (need?: Need) => String(need?.isApproval) === '1';

/** Whether this project's documents need approval, and who is to give it. */
export function useStockApproval(
  { way, type }: StockKind,
  project: { projectId?: string; projectName?: string },
  values?: FormValues,
) {
  const store = useStores()[way.store];
  const { projectId } = project;
  const { data } = useLoaded<Need>(() => store.fetchIsApproval(projectId), projectId);
  const [askedAgain, setAskedAgain] = useState<{ projectId?: string; need: Need }>();
  const need = data ?? (askedAgain?.projectId === projectId ? askedAgain?.need : undefined);
  const approvers = useApprovers(
    isNeeded(need) && {
      suitType,
      inputData: {
        suitType,
        stock: { optType: way.opType, [way.typeKey]: type },
        payApply: { suitType, ...values, ...project },
      },
    },
  );

  return {
    isNeeded: isNeeded(need),
    approvers,
    /** Without this project's answer a document might escape its approval. */
    async ask() {
      if (need) return need;
      const answer: Need = await store.fetchIsApproval(projectId);
      setAskedAgain({ projectId, need: answer });
      return answer;
    },
    approverFor: async (answer: Need) => (isNeeded(answer) ? (await approvers.forSubmit()).approver : undefined),
  };
}
