import type { MaterialRow } from '~/services/Material/material';
import type {
  ContractException,
  ExcessMaterial,
  ExpiringCertificate,
  ExpiringInsurance,
  ExpiringWarranty,
  LateTender,
  PaymentException,
} from '~/services/Supervision/exception';
import { groupBy } from '~/utils/ArrayHelper';
import { sumOf } from '~/utils/amounts';
import { pending, approvals as runningApprovals, whatOf } from '../workflow';
import { approvedLines, waitingOf } from './applications';
import { contractOf, contracts, signedContracts } from './contracts';
import { daysAgo, daysSince, timeAgo } from './dates';
import { inspections } from './inspections';
import { findMaterial } from './materials';
import { openRequests, payments, type SamplePayment } from './payments';
import { people } from './people';
import { projects } from './projects';
import { receivedLines } from './receipts';
import { isOverdue, rectifications } from './rectifications';

// What is late or irregular is worked out from the records that all areas share; only a company's papers are kept here.

const personOf = (userId?: string | null) => people.find((one) => one.userId === userId);

/** They sign and change the contracts, and pay. */
const [estimator, accountant] = ['u10', 'u4'].map((id) => personOf(id));

const modified = (gmtModified?: string | null) => ({
  modifierName: estimator?.userName,
  modifierPhone: estimator?.phone,
  gmtModified,
});

const signedInHaste = ['ct7', 'ct14'];
export const unapprovedContracts = (projectId?: string): ContractException[] =>
  signedContracts(projectId)
    .filter(({ id }) => signedInHaste.includes(id))
    .map(({ id, contractName, partyBUnit, signDate }) => ({ id, contractName, partyBUnit, ...modified(signDate) }));

export const unsignedContracts = (projectId?: string): ContractException[] =>
  contracts
    .filter((one) => one.effectiveStatus === 2 && !one.isUnapproved && (!projectId || one.projectId === projectId))
    .map(({ id, contractName, partyBUnit }, index) => ({
      id,
      contractName,
      partyBUnit,
      ...modified(timeAgo(4 + index * 3, '16:20:00')),
    }));

export const overpaidContracts = (projectId?: string): ContractException[] =>
  signedContracts(projectId)
    .filter(({ category }) => category !== 6)
    .map((one) => ({ ...contractOf(one), ...modified(one.signDate) }))
    .filter(
      ({ contractPaidAmount: paid, amountTaxTotal, reconciliationSettlementAmount, contractInvoiceAmount }) =>
        paid > amountTaxTotal || paid > reconciliationSettlementAmount || paid > contractInvoiceAmount,
    );

const paymentOf = (one: SamplePayment): PaymentException => ({
  id: one.id,
  applyOrderNo: one.applyOrderNo,
  source: one.applyOrderNo ? 2 : 1,
  supplierName: one.supplierName,
  contractName: one.contractName,
  operator: accountant?.userName,
  operatorId: accountant?.userId,
  phone: accountant?.phone,
  payDate: one.payDate,
  amount: one.amount,
});

const paymentsWhere = (projectId: string | undefined, isOdd: (one: SamplePayment) => unknown) =>
  payments.filter({ projectId }).filter(isOdd).map(paymentOf);

/** Where the approval let less through than was asked for. */
const approvedAmounts: Record<string, number> = { pay9: 95_000 };

export const excessivePayments = (projectId?: string) =>
  groupBy(
    payments.filter({ projectId }).filter((one) => one.applyOrderNo),
    (one) => one.applyOrderNo ?? '',
  ).flatMap(({ data }) => {
    const [last] = data;
    const request = openRequests().find(({ id }) => id === last.applyOrderNo);
    const paymentAmount = approvedAmounts[last.applyOrderNo ?? ''] ?? Number(request?.applyAmount);
    const exceedAmount = sumOf([sumOf(data, 'amount'), -paymentAmount]);
    return exceedAmount > 0 ? [{ ...paymentOf(last), exceedAmount, paymentAmount }] : [];
  });

export const paymentsWithoutInvoice = (projectId?: string) =>
  paymentsWhere(projectId, ({ contractId }) => {
    const contract = contracts.get(contractId);
    return !contract || contract.contractPaidAmount > contract.contractInvoiceAmount;
  });
export const paymentsWithoutContract = (projectId?: string) => paymentsWhere(projectId, (one) => !one.contractId);
export const paymentsWithoutRequest = (projectId?: string) => paymentsWhere(projectId, (one) => !one.applyOrderNo);

export const overduePayments = (projectId?: string) =>
  openRequests()
    .filter((one) => (!projectId || one.projectId === projectId) && [3, 4].includes(Number(one.auditStatus)))
    .filter(({ applyDate }) => String(applyDate) < daysAgo(0))
    .map(({ id, supplierName, applyDate, name }) => ({
      id,
      supplierName,
      planPaymentDate: applyDate,
      materialName: name,
    }));

const factsOf = ({ supplierMaterial, materialName, specification, unit, unitName }: MaterialRow) => ({
  supplierMaterial,
  materialName,
  specification,
  unitName: unit ?? unitName,
});

export const overduePurchases = (projectId?: string) =>
  approvedLines(projectId)
    .filter((line) => waitingOf(line) > 0 && daysSince(String(line.arrivalDate)) > 0)
    .map((line) => ({
      ...factsOf(line),
      id: line.id,
      arrivalStartDate: line.arrivalDate,
      intervalDate: daysSince(String(line.arrivalDate)),
    }));

const received = (projectId: string | undefined, isOdd: (material: MaterialRow) => unknown) =>
  receivedLines(projectId ? { projectId } : {}).flatMap(({ one, row }) => {
    const material = findMaterial(row);
    return material && isOdd(material) ? [{ one, row, material }] : [];
  });

/** By supplier, each material once. */
export const excessMaterials = (projectId?: string) =>
  groupBy(
    received(
      projectId,
      ({ contractCount, procurementCount }) => contractCount && Number(procurementCount) > Number(contractCount),
    ),
    ({ one }) => one.supplierName ?? '',
  ).map(({ data }) => {
    const [{ one }] = data;
    const materials = new Map(data.map(({ row, material }) => [row.supplierMaterial, material]));
    return {
      supplierName: one.supplierName,
      exceptionExcessItemVOList: [...materials.values()].map(
        (material): ExcessMaterial => ({
          id: `${one.supplierId}-${material.supplierMaterial}`,
          materialName: material.materialName,
          specification: material.specification,
          unit: material.unit,
          excessCount: sumOf([material.procurementCount, -Number(material.contractCount)]),
          contractCount: Number(material.contractCount),
          receivedCount: Number(material.procurementCount),
          projectId: one.projectId,
          supplierId: one.supplierId,
          materialCode: material.supplierMaterial,
        }),
      ),
    };
  });

export const excessReceipts = ({ projectId, supplierId, materialCode }: ExcessMaterial) =>
  receivedLines({ projectId, supplierId } as object)
    .filter(({ row }) => row.supplierMaterial === materialCode)
    .map(({ one, row }) => ({
      id: one.id,
      signTime: one.signTime,
      signer: one.signer,
      receiptCount: row.receiptCount,
      unit: row.unit,
    }));

export const undocumentedReceipts = (projectId?: string) =>
  groupBy(
    received(projectId, ({ contractCount }) => !contractCount),
    ({ one }) => one.supplierName ?? '',
  ).map(({ data }) => ({
    supplierName: data[0].one.supplierName,
    exceptionNoWaitingOrderItemVOList: data.map(({ one, row }) => ({
      ...factsOf(row),
      id: one.id,
      signer: one.signer,
      signTime: one.signTime,
      signerMobile: personOf(one.signerId)?.phone,
    })),
  }));

export const unplannedMaterials = (projectId?: string) => {
  const lines = received(projectId, ({ budgetCount }) => !budgetCount);
  return [...new Map(lines.map(({ material }) => [material.supplierMaterial, material])).values()].map((one) => ({
    id: one.materialId,
    supplierMaterial: one.supplierMaterial,
    name: one.materialName,
    specificationType: one.specification,
    unit: one.unit,
  }));
};

const processor = (userId?: string | null, expiryDate?: string | null) => ({
  requiredProcessorName: personOf(userId)?.userName,
  phone: personOf(userId)?.phone,
  requiredTime: expiryDate,
  exceedDays: daysSince(String(expiryDate)),
});

export const lateRectifications = (projectId?: string) => [
  ...inspections
    .filter({ projectId, status: 0 })
    .filter(({ sourceId, expiryDate }) => !sourceId && String(expiryDate) < daysAgo(0))
    .map(({ id, problemDesc, rectifierId, expiryDate }) => ({
      id,
      reason: problemDesc,
      ...processor(rectifierId, expiryDate),
    })),
  ...rectifications
    .filter({ projectId })
    .filter(isOverdue)
    .map(({ id, problemDesc, rectifierId, expiryDate }) => ({
      id: `late-${id}`,
      sourceId: id,
      reason: problemDesc,
      ...processor(rectifierId, String(expiryDate)),
    })),
];

/** Who still owes the diary of which day. */
const owedDiaries: [days: number, userIds: string[]][] = [
  [1, ['u3', 'u5', 'u8']],
  [2, ['u3']],
];

export const missingDiaries = (projectId?: string) =>
  projectId && projectId !== 'p1'
    ? []
    : owedDiaries.map(([days, userIds]) => ({
        date: daysAgo(days),
        unsubmitUserList: userIds.map((userId) => ({
          id: `diary-${days}-${userId}`,
          userName: personOf(userId)?.userName,
          phone: personOf(userId)?.phone,
        })),
      }));

export const lateApprovals = (projectId?: string) =>
  runningApprovals.filter({ projectId, status: 0 }).flatMap((approval) => {
    const days = daysSince(approval.time);
    const waiting = pending(approval);
    const next = personOf(waiting[0]?.userId);
    if (!next || days < 1) return [];
    return [
      {
        id: approval.processId,
        processId: approval.processId,
        title: whatOf(approval),
        nextApprover: waiting.map(({ orgName }) => orgName).join('、'),
        nextApproverId: next.userId,
        nextApproverName: next.userName,
        nextApproverMobile: next.phone,
        waitTime: `${days}天`,
      },
    ];
  });

// The company's papers.

const holder = (id: string, userId: string, nameText: string, days: number): ExpiringCertificate => ({
  id,
  name: personOf(userId)?.userName,
  nameText,
  effectiveEndDate: daysAgo(days),
});

export const certificates = [
  holder('certificate-1', 'u5', '安全生产考核合格证（C类）', 6),
  holder('certificate-2', 'u8', '质量员岗位证书', 41),
  holder('certificate-3', 'u1', '二级建造师注册证书', -12),
];

export const insurances: ExpiringInsurance[] = [
  { id: 'insurance-1', name: '施工人员团体意外伤害险', endTime: timeAgo(2, '23:59:59') },
  { id: 'insurance-2', name: '建筑工程一切险', endTime: timeAgo(-9, '23:59:59') },
];

const warranty = (number: number, warrantyName: string, project: number, days: number): ExpiringWarranty => ({
  id: `warranty-${number}`,
  warrantyName,
  projectName: projects[project].name,
  warrantyExpireDate: timeAgo(days, '00:00:00'),
});

export const warranties: ExpiringWarranty[] = [
  {
    ...warranty(1, '地下室防水卷材', 0, 5),
    supplierMaterial: 'sm-membrane',
    materialName: 'SBS 改性沥青防水卷材',
    specification: '4mm',
    unitName: '㎡',
  },
  warranty(2, '屋面及外墙渗漏保修', 3, 1),
  warranty(3, '机电安装保修', 3, 18),
];

const tender = (number: number, taskName: string, userId: string, name: string, days: number): LateTender => ({
  id: `tender-${number}`,
  taskId: `tender-task-${number}`,
  taskName,
  assigneeName: personOf(userId)?.userName,
  assigneeMobile: personOf(userId)?.phone,
  deadline: timeAgo(days, '17:00:00'),
  commonProcess: { name },
});

export const lateTenders = [
  tender(1, '编制技术标', 'u10', '未来科技城第三幼儿园新建工程', 2),
  tender(2, '缴纳投标保证金', 'u4', '余杭区老旧小区改造二期', 1),
];
