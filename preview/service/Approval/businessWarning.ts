import type { MaterialRow } from '~/services/Material/material';
import { decimal } from '~/utils/amounts';
import { contracts } from '../data/contracts';
import { findMaterial } from '../data/materials';
import { figuresOf, payRequests } from '../data/payments';
import { purchaseOrders, purchasePlans } from '../data/purchaseOrders';
import type { Endpoints } from '../types';

const above = (figure: unknown, limit: unknown) => decimal(figure).minus(decimal(limit));

/** Budget and prices are those of the project's library. */
function findInMaterials(rows: readonly MaterialRow[], budget: 'budgetCount' | 'remainingBudgetCount') {
  return rows.flatMap((row) => {
    const known = findMaterial(row);
    const excess = above(row.consumption ?? row.quantity, known?.[budget]);
    const surcharge = above(row.price ?? row.unitPriceTax, known?.actualPrice);
    return [
      known?.budgetCount && excess.gt(0) ? `${row.materialName}超出预算${excess}${known.unit}` : [],
      known?.actualPrice && surcharge.gt(0) ? `${row.materialName}单价比近期均价高${surcharge}元` : [],
    ].flat();
  });
}

function findIn(id: string) {
  const request = payRequests.get(id);
  if (request) {
    const owed = figuresOf(request as Parameters<typeof figuresOf>[0], id).contractBalanceAmount;
    const isAdvance = request.type === 4 || !request.contractId;
    return !isAdvance && above(request.applyAmount, owed).gt(0)
      ? [`申请金额超出合同应付余额${above(request.applyAmount, owed)}元`]
      : [];
  }
  const bought = purchaseOrders.get(id) ?? purchasePlans.get(id);
  if (bought) return findInMaterials(bought.infoList, 'remainingBudgetCount');
  return findInMaterials(contracts.get(id)?.budgetMaterialList ?? [], 'budgetCount');
}

export const businessWarning: Endpoints = {
  'GET /workflow/approval/businessWarning': ({ businessId }) => {
    const abnormalMsg = findIn(businessId);
    const title = abnormalMsg.length ? `发现${abnormalMsg.length}项异常，请注意核对` : '未发现异常';
    return { title, success: !abnormalMsg.length, abnormalMsg };
  },
};
